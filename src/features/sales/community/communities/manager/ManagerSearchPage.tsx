import { KeywordSearch } from '#/features/sales/blocks/search/KeywordSearch';
import { SearchPage } from '#/features/sales/blocks/search/SearchPage';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { findCommunities } from '../lists';
import { communityOperations } from '../operations';
import { CommunityCard } from '../shared/CommunityCard';
import type { Community } from '../shared/records';
import { SearchKind } from '../shared/SearchKind';
import { MemberCard } from './MemberCard';
import type { Member } from './records';
import { salespersonParams } from './salespersonParams';

const { getSalerList } = callsOf(communityOperations);

const kinds = [
  { value: '0', title: '销售' },
  { value: '1', title: '社群' },
] as const;

/** Finds a manager's salespeople, or their communities. */
export default class ManagerSearchPage extends PageBase {
  private readonly search = new KeywordSearch<Member & Community, (typeof kinds)[number]>({
    scope: kinds[0],
    emptyToast: '搜索关键词不能为空',
    end: 'first answer',
    load: async ({ isAsked }, { keyword: name, scope }) => {
      if (scope.value === '0') {
        const filter = { key: 'all_c_money', value: 2, name };
        return (await getSalerList({ date_type: 0, filter })).list;
      }
      return findCommunities(name, isAsked);
    },
  });

  private readonly openCommunity = ({ community_id, bd_id, position_id }: Community) =>
    nativeBridge.jumpToModule('C-CRM-SALER', 'AssociationDetail', {
      community_id,
      mock_bd_id: bd_id,
      mock_position_id: position_id,
    });

  override render() {
    return (
      <SearchPage
        search={this.search}
        autoFocus
        hintText="请输入想搜索的关键字"
        ItemSeparatorComponent={null}
        before={<SearchKind kinds={kinds} search={this.search} />}
        onLeave={this.goBack}
        renderItem={({ item, index }) =>
          item.community_id === undefined ? (
            <MemberCard
              member={item}
              isSalesperson
              index={index}
              onPress={() => this.goPage('CSaleDetail', salespersonParams(item))}
            />
          ) : (
            <CommunityCard community={item} onPress={() => this.openCommunity(item)} />
          )
        }
      />
    );
  }
}
