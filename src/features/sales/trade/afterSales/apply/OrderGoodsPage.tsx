/*
 * Lists the goods of an order and sends the chosen one on to the page that asks what should be
 * done about it. On mounting it looks up in the phone's storage whether this salesperson has
 * confirmed the rules, and if not lays `NoticeAlert` over the list. Loading the order runs
 * independently of that lookup. Once an application has been filed further on, this page closes
 * too.
 */
import { FlatList, StyleSheet } from 'react-native';
import type { Id } from '#/platform/navigation';
import { getRecord, setRecord } from '#/platform/storage';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { endAboveEdge } from '#/ui/common/layout/measures';
import { Saleitems } from '#/ui/sales/cards/SalesOrder/GoodCards';
import { loadOrder } from '../../orders/shared/loadOrder';
import type { OrderInfo, OrderLine } from '../../orders/shared/records';
import { goodsOf } from '../goods';
import { NoticeAlert } from '../NoticeAlert';
import { applicationRules } from './rules';

const clicks = salesClickIds.ViewApply;
/**
 * Stored as text and meaning that the rules needn't be shown again, which is why the word is
 * 'false'.
 */
const READ = 'false';

interface Params {
  companyId: Id;
  orderId: Id;
}

/** The goods of an order, of which one is chosen to ask for something after the sale. */
export default class OrderGoodsPage extends PageBase<Params, { hasRules: boolean }> {
  /**
   * Starts without the rules, so somebody who has read them doesn't see them flash up before
   * storage has answered.
   */
  override state = { hasRules: false };

  private readonly companyId = this.getParam('companyId');
  private readonly orderId = this.getParam('orderId');
  /** Who has read the rules on this phone is kept under his number. */
  private readonly reader = String(sessionInfo.app.sales_id);

  override async componentDidMount() {
    const answer = await getRecord(this.reader);
    // `String` makes a stored boolean false and the text 'false' equal. With no record the result
    // is another word, so the rules appear.
    this.setState({ hasRules: String(answer) !== READ });
  }

  private readonly load = () => loadOrder(this.orderId, this.companyId);

  /**
   * Serves both the page's back button and the notice's, so refusing the rules leaves the page
   * rather than uncovering the goods.
   */
  private readonly leave = () => {
    this.clickTrace(clicks.back, { comp_id: this.companyId });
    this.goBack();
  };

  private readonly confirmRules = () => {
    // The notice closes at once, without waiting for the record to be written.
    this.setState({ hasRules: false });
    setRecord(this.reader, READ);
  };

  private async choose(line: OrderLine, { company_name, payment_type_status }: OrderInfo) {
    this.clickTrace(clicks.applyAfterSale, { comp_id: this.companyId });
    // The order of the keys matters. An `order_id` in the line overrides the page's, while company
    // and payment type are set after the spread and win. `return_id` is cleared last, so a line
    // that already has a case still starts a new one.
    const goodContent = {
      order_id: this.orderId,
      ...line,
      company_id: this.companyId,
      company_name,
      payment_type: payment_type_status,
      return_id: undefined,
    };
    // Coming back without having filed anything gives no positive answer, so the list stays open
    // for another choice.
    if (await this.askPage('ViewApplyType', { goodContent, from: 'ViewOrderDetail' })) this.finishPage();
  }

  override render() {
    return (
      <SalesPage title="选择售后商品" onBack={this.leave}>
        <AnswerView load={this.load}>
          {order => (
            <FlatList
              data={order.order_item ?? []}
              keyExtractor={(_, index) => String(index)}
              contentContainerStyle={[styles.rows, endAboveEdge]}
              renderItem={({ item }) => (
                <Saleitems
                  item={{ ...goodsOf(item), ssu: item.ssu }}
                  showBottom
                  onPress={() => this.choose(item, order)}
                />
              )}
            />
          )}
        </AnswerView>
        {this.state.hasRules && (
          <NoticeAlert
            title="Sorwin售后提示"
            text={applicationRules}
            seconds={10}
            onConfirm={this.confirmRules}
            onBack={this.leave}
          />
        )}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({ rows: { gap: 12, paddingVertical: 12 } });
