import { CountLine } from '#/features/sales/blocks/CountLine';
import { FILTER_TYPES, MerchantFilterBar } from '#/features/sales/blocks/merchantFilter/MerchantFilterBar';
import type { Id } from '#/platform/navigation';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { communityList } from '../lists';
import { PerformanceCard } from '../mine/PerformanceCard';
import { CommunityCard } from '../shared/CommunityCard';
import type { Community } from '../shared/records';

interface Params {
  saleId?: Id;
  saleName?: string;
  positionId?: Id;
}

const menus = [FILTER_TYPES.common_use_filter, FILTER_TYPES.sort];

/** A community salesperson as his manager sees him: his figures and his communities. */
export default class SalespersonPage extends PageBase<Params> {
  private readonly person = {
    mock_bd_id: this.getParam('saleId'),
    mock_position_id: this.getParam('positionId'),
  };
  private readonly communities = communityList();

  override componentDidMount() {
    const { mock_bd_id, mock_position_id } = this.person;
    this.untilUnmount(updateMockBdIdIfNeeded(mock_bd_id, mock_position_id));
    this.communities.open();
  }

  private readonly open = ({ community_id }: Community) =>
    this.goPage('AssociationDetail', { community_id, ...this.person });

  override render() {
    return (
      <SalesPage title={this.getParam('saleName')}>
        <SalesList
          list={this.communities.list}
          emptyText="暂无社群"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => <CommunityCard community={item} onPress={() => this.open(item)} />}
          ListHeaderComponent={
            <>
              <PerformanceCard kind="member" />
              <MerchantFilterBar look="dark" source={this.communities} menus={menus} />
              <CountLine showsNone source={this.communities} name="当前社群数" />
            </>
          }
        />
      </SalesPage>
    );
  }
}
