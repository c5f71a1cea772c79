/*
 * Searches communities or clues by keyword within one page. KeywordSearch holds the keyword, the
 * scope and the loading, SearchKind changes the scope, and the frame draws the rows through
 * renderFound.
 */
import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { SearchPage as SearchFrame } from '#/features/sales/blocks/search/SearchPage';
import { PageBase } from '#/shell/sales/PageBase';
import { clueId, findClues, findCommunities } from '../lists';
import { ClueCard } from '../shared/ClueCard';
import { CommunityCard } from '../shared/CommunityCard';
import type { Clue, Community } from '../shared/records';
import { SearchKind } from '../shared/SearchKind';

/**
 * The first entry is the scope at the start, and load compares its value '0' as text.
 */
const kinds = [
  { value: '0', title: '社群' },
  { value: '1', title: '线索' },
] as const;
type Kind = (typeof kinds)[number];

/** Finds communities, or the clues to new ones. */
export default class SearchPage extends PageBase {
  private readonly search = new KeywordSearch<Community & Clue, Kind>({
    scope: kinds[0],
    // A row is either a community or a clue, and only the former has a community_id. Clues fall
    // back to clueId.
    idOf: row => row.community_id ?? clueId(row),
    emptyToast: '搜索关键词不能为空',
    end: 'first answer',
    load: ({ isAsked }, { keyword, scope }) =>
      scope.value === '0' ? findCommunities(keyword, isAsked) : findClues(keyword, isAsked),
  });

  /**
   * The row itself decides the card, not the scope. With a blank keyword the scope can change
   * without a new search, and rows already found still get the right card.
   */
  private readonly renderFound = ({ item }: { item: Community & Clue }) =>
    item.community_id === undefined ? (
      <ClueCard clue={item} kind="KP+POI" onPress={() => this.goPage('ViewKpPoiClue', { itemInfo: item })} />
    ) : (
      <CommunityCard
        community={item}
        onPress={() => this.goPage('AssociationDetail', { community_id: item.community_id })}
      />
    );

  override render() {
    return (
      <SearchFrame
        search={this.search}
        autoFocus
        hintText="请输入想搜索的关键字"
        ItemSeparatorComponent={null}
        before={<SearchKind kinds={kinds} search={this.search} />}
        onLeave={this.goBack}
        renderItem={this.renderFound}
      />
    );
  }
}
