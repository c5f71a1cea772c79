/*
 * Shows a merchant's orders and his after-sale requests under two tabs, and opens the pages that
 * belong to a row. Each tab has its own paged list, which lives as long as the page does; the
 * tab's index picks the list to load and the one to draw. A list is asked for when its tab is
 * shown, the first time from componentDidMount and later from changeTab. Presses are reported with
 * the order and the merchant before the page moves on.
 */
import { merchantOf } from '#/features/sales/merchants/merchantDetail/shared/merchants';
import { OrderItem } from '#/features/sales/merchants/merchantDetail/shared/OrderItem';
import type { OrderSummary } from '#/features/sales/merchants/merchantDetail/shared/orderRecords';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import { Tabs } from '#/ui/sales/Tabs';
import {
  type AfterSaleEntry,
  type AfterSaleListRow,
  isWholeOrder,
} from '../../afterSales/shared/historyRecords';
import { openPastCase } from '../../afterSales/shared/openCase';
import { orderOperations } from '../operations';
import { AfterSaleRow, unitPrice } from './AfterSaleRow';

const { afterSaleList } = callsOf(orderOperations);
const clicks = salesClickIds.ViewOrderList;

/**
 * The position counts: 0 is orders and 1 is after-sales in the lists, in the state and in the
 * tabPosition parameter.
 */
const tabs = ['订单', '售后'] as const;

interface Params {
  companyId: Id;
  tabPosition?: string | number;
  companyName?: string;
}

/** All orders of a merchant, and what he has asked for after them. */
export default class OrderListPage extends PageBase<Params, { tab: number }> {
  /**
   * The merchant below is made from this value while the fields are being set, so it has to come
   * first.
   */
  private readonly companyId = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.companyId);
  private readonly afterSales = new PagedList<AfterSaleListRow>({
    load: async ({ pageNum, pageSize }) =>
      (await afterSaleList({ page: pageNum, company_id: this.companyId, per_page: pageSize })).rows,
  });
  /**
   * In the order of the tabs. Both lists must exist by now, so this stays below them.
   */
  private readonly lists = [this.merchant.orderList, this.afterSales];

  /**
   * The parameter may be text: '1' opens the after-sales, while 0, 5 or a missing value, which
   * becomes NaN, opens the orders.
   */
  override state = { tab: Number(this.getParam('tabPosition')) === 1 ? 1 : 0 };

  override componentDidMount() {
    // Loads the tab in view alone; the other one waits until it is chosen.
    this.checkParams(['companyId'], () => this.lists[this.state.tab].refresh());
  }

  private readonly changeTab = (_: string, tab: number) => {
    this.clickTrace(clicks.tabClick, { button_name: tabs[tab] });
    this.setState({ tab });
    // Uses the new index from the argument, since this.state may still hold the old one right
    // after setState. Coming back to a tab loads its list anew.
    this.lists[tab].refresh();
  };

  private report(id: number, order_number: OrderSummary['order_id']) {
    this.clickTrace(id, { order_number, comp_id: this.companyId });
  }

  private open(page: 'ViewOrderDetail' | 'ViewOrderPath' | 'ViewApply', { order_id }: OrderSummary) {
    this.goPage(page, { companyId: this.companyId, orderId: order_id });
  }

  /**
   * The order is checked before the page opens, and submitOnce covers the wait, so that impatient
   * presses don't start the check again.
   */
  private readonly apply = submitOnce(async (order: OrderSummary) => {
    this.report(clicks.applyAfterSale, order.order_id);
    const canApply = await this.merchant.afsCheck(order);
    // The user may have left while the check ran. Without the focus test the application page
    // would open on top of wherever he is now.
    if (canApply && this.props.navigation.isFocused()) this.open('ViewApply', order);
  });

  private readonly openCase = (entry: AfterSaleEntry, row: AfterSaleListRow) => {
    // Cases about goods are reported here; those about a whole order aren't.
    if (!isWholeOrder(row)) this.report(clicks.logistics, row.order_id);
    // With || an empty name in the route gives way to the merchant's own, as a missing one does.
    const company_name = this.getParam('companyName') || this.merchant.name;
    openPastCase(this, { company_id: this.companyId, company_name }, { row, entry, format: unitPrice(row) });
  };

  /**
   * A field and not a method, so that the list gets the same function at each render and this
   * stays bound.
   */
  private readonly renderOrder = ({ item }: { item: OrderSummary }) => (
    <OrderItem
      item={item}
      style={{ paddingHorizontal: 16, backgroundColor: colors.white }}
      onPress={() => {
        this.report(clicks.order, item.order_id);
        this.open('ViewOrderDetail', item);
      }}
      onLookDiliver={() => this.open('ViewOrderPath', item)}
      onAfterSale={() => this.apply(item)}
    />
  );

  override render() {
    const { tab } = this.state;
    return (
      <SalesPage
        title="全部订单"
        right={
          <IconButton
            label="订单日历"
            icon="icon/icon_calendar"
            onPress={() => this.goPage('ViewOrderCalender', { companyId: this.companyId })}
          />
        }
      >
        <Tabs tabs={tabs} activeTab={tab} onChange={this.changeTab} />
        {tab === 0 ? (
          <SalesList
            key="orders"
            list={this.merchant.orderList}
            emptyText="暂无订单信息"
            renderItem={this.renderOrder}
          />
        ) : (
          <SalesList
            key="afterSales"
            list={this.afterSales}
            emptyText="暂无售后信息"
            styles={{ itemSeparator: { height: 11 } }}
            renderItem={({ item }) => <AfterSaleRow row={item} onPress={this.openCase} />}
          />
        )}
      </SalesPage>
    );
  }
}
