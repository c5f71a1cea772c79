import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { SearchPage } from '#/features/sales/blocks/search/SearchPage';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { findCommunities } from '../lists';
import { CommunityCard } from '../shared/CommunityCard';
import type { Community } from '../shared/records';

/** Finds communities for a manager. */
export default class CommunitySearchPage extends PageBase {
  private readonly search = new KeywordSearch<Community>({
    scope: undefined,
    emptyToast: '搜索关键词不能为空',
    end: 'first answer',
    load: ({ isAsked }, { keyword }) => findCommunities(keyword, isAsked),
  });

  override render() {
    return (
      <SearchPage
        search={this.search}
        autoFocus
        hintText="请输入想搜索的关键字"
        ItemSeparatorComponent={null}
        onLeave={this.goBack}
        renderItem={({ item }) => (
          <CommunityCard
            community={item}
            onPress={() =>
              nativeBridge.jumpToModule('C-CRM-SALER', 'AssociationDetail', {
                community_id: item.community_id,
              })
            }
          />
        )}
      />
    );
  }
}
