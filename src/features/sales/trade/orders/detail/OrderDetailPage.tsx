import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { AnswerView } from '#/shell/common/AnswerView';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { ScrollView } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { Tag } from '#/ui/sales/cards/storeFields/Tag';
import { orderOperations } from '../operations';
import { loadOrder } from '../shared/loadOrder';
import type { OrderInfo } from '../shared/records';
import { OrderAmounts, OrderFacts } from './OrderFacts';
import { OrderGoods } from './OrderGoods';
import { VerificationStep } from './VerificationStep';

const { checkOrderCanAfterSale } = callsOf(orderOperations);
const clicks = salesClickIds.ViewOrderDetail;

/** From this state on an order is on its way. */
const SENT = 3;
const UNCONFIRMED = 1;
/** Merchants who confirm their orders in another way. */
const UNVERIFIED_TYPE = 3;

interface Params {
  companyId: Id;
  orderId: Id;
  com_type?: string | number;
  /** 1 where a message has opened the page. */
  fromAPNS?: string | number;
  fromMsgDetail?: string | number;
}

/** An order of a merchant, and the ways to what can be done about it. */
export default class OrderDetailPage extends PageBase<Params> {
  private readonly isKnown = this.checkParams(['companyId', 'orderId']);
  private readonly companyId = this.getParam('companyId');
  private readonly orderId = this.getParam('orderId');
  private readonly isFromMessage = this.getParam(['fromAPNS', 'fromMsgDetail']).some(
    mark => Number(mark) === 1,
  );

  private readonly open = (page: 'ViewSupplierList' | 'ViewApply' | 'ViewOrderPath') =>
    this.goPage(page, { orderId: this.orderId, companyId: this.companyId });

  private readonly leave = () => {
    this.clickTrace(clicks.back, { comp_id: this.companyId });
    this.goBack();
  };

  private readonly apply = submitOnce(async () => {
    this.clickTrace(clicks.afterSale, { comp_id: this.companyId });
    const check = await checkOrderCanAfterSale({ order_id: this.orderId, company_id: this.companyId });
    if (same(check.code, 0)) nativeBridge.showToast(check.msg ?? '');
    else if (this.props.navigation.isFocused()) this.open('ViewApply');
  });

  private readonly followGoods = () => {
    this.clickTrace(clicks.logistics, { comp_id: this.companyId, order_number: this.orderId });
    this.open('ViewOrderPath');
  };

  private readonly renderOrder = (order: OrderInfo) => {
    const isSent = Number(order.order_status) >= SENT;
    const isReplenishable =
      Number(order.is_replenish_open) === 1 && Number(order.is_order_receive_goods) === 1;
    const hasSuppliers = Boolean(Number(order.show_supplier));
    const isToBeVerified =
      Number(order.order_status) === UNCONFIRMED &&
      !sessionInfo.app.isManager &&
      Number(this.getParam('com_type')) !== UNVERIFIED_TYPE;
    return (
      <>
        <ScrollView>
          <Text style={styles.state}>{order.crm_order_status?.show_name}</Text>
          <View style={styles.cards}>
            <DetailCard>
              <View style={styles.number}>
                <Text style={styles.text}>{`订单编号: ${order.order_id ?? ''}`}</Text>
                {Number(order.is_lock_goods) === 1 && <Tag text="保价购" style={styles.locked} />}
              </View>
              <View>
                <OrderGoods lines={order.order_item} />
              </View>
            </DetailCard>
            <OrderAmounts order={order} />
            <OrderFacts order={order} isFromMessage={this.isFromMessage} />
            {isToBeVerified && <VerificationStep companyId={this.companyId} orderId={this.orderId} />}
          </View>
        </ScrollView>
        {(hasSuppliers || isSent || isReplenishable) && (
          <View style={styles.footer}>
            {hasSuppliers && <FooterButton text="查看供应商" onPress={() => this.open('ViewSupplierList')} />}
            <FooterButton text="申请售后" onPress={this.apply} />
            {isSent && <FooterButton text="查看物流" onPress={this.followGoods} />}
          </View>
        )}
      </>
    );
  };

  private readonly load = () => loadOrder(this.orderId, this.companyId);

  override render() {
    return (
      <SalesPage title="订单详情" style={{ backgroundColor: colors.white }} onBack={this.leave}>
        {this.isKnown && <AnswerView load={this.load}>{this.renderOrder}</AnswerView>}
      </SalesPage>
    );
  }
}

const FooterButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" hitSlop={8} style={styles.button} onPress={onPress}>
    <Text style={styles.buttonText}>{text}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  state: {
    minHeight: 44,
    paddingVertical: 12,
    paddingHorizontal: 16,
    fontSize: 16,
    fontWeight: 'bold',
    color: colors.white,
    backgroundColor: colors.blue,
  },
  cards: { gap: 12, padding: 12 },
  number: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1, fontSize: 14, color: colors.ink },
  locked: { backgroundColor: colors.green },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    height: 50 + bottomHeight,
    paddingHorizontal: 16,
    paddingBottom: bottomHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.silver,
    backgroundColor: colors.white,
  },
  button: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 16,
    borderColor: colors.blue,
  },
  buttonText: { fontSize: 14, color: colors.blue },
});
