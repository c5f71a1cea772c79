import { StyleSheet } from 'react-native';
import type { Answers } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { deviceWidth } from '#/ui/common/theme/palette';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { KeywordSearch } from '../../blocks/search/KeywordSearch';
import { SearchPage } from '../../blocks/search/SearchPage';
import { FoundRowView } from './FoundRowView';
import { searchPoint } from './searchPoint';
import { type FoundRow, foundKey, Group, type GroupNumber, searchGroup } from './shared/searchGroups';

const hints: Record<GroupNumber, string> = {
  [Group.own]: '搜索商户',
  [Group.places]: '搜索待拓展商户',
  [Group.colleagues]: '搜索他人商户',
  [Group.team]: '搜索商户',
  [Group.salespeople]: '搜索销售',
  [Group.deliveries]: '搜索配送商户',
  [Group.public]: '搜公海展商户',
};

interface Params extends Answers<StoreCardData> {
  searchType?: string;
}

/** Finds merchants, or salespeople, of one group, to look at or for another page to choose. */
export default class SearchSinglePage extends PageBase<Params> {
  private readonly choose = this.isChooser ? this.handBack : undefined;
  private readonly group = Number(this.params?.searchType ?? Group.own) as GroupNumber;
  private readonly position = searchPoint();

  private readonly search = new KeywordSearch<FoundRow>({
    scope: undefined,
    idOf: foundKey,
    load: async ({ offset, pageSize }, { keyword }) => {
      const { point } = this.position;
      const query = { keywords: keyword, point, offset, limit: pageSize, comp_type: 1 };
      return (await searchGroup(this.group, query)).rows;
    },
  });

  override render() {
    return (
      <SearchPage
        search={this.search}
        showLeft
        hintText={hints[this.group]}
        maxWidth={deviceWidth - 115}
        onLeave={() => this.goBack()}
        loadAllText="没有更多内容了"
        renderItem={({ item }) => <FoundRowView row={item} choose={this.choose} />}
        contentContainerStyle={styles.list}
      />
    );
  }
}

const styles = StyleSheet.create({ list: { paddingBottom: 34 } });
