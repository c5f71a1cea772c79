import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { Facts } from '#/features/sales/blocks/facts/Facts';
import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { StatusBanner } from '#/features/sales/blocks/facts/StatusBanner';
import { PhotoGrid } from '#/features/sales/blocks/photos/PhotoGrid';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { bottomHeight } from '#/platform/screen';
import { AnswerView } from '#/shell/common/AnswerView';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { openCashier } from '../afterSales/shared/collectPayment';
import { AmountRow } from './AmountRow';
import { ERRAND_FEE } from './claim';
import { GoodsRow } from './GoodsRow';
import { LineCard } from './LineCard';
import { type ReplenishDetail, type ReplenishedLine, replenishRecordOperations } from './operations';

const { fetchReplenishDetail, getReplenishCashierScan } = callsOf(replenishRecordOperations);

const PAID = 1;
const UNPAID = 0;

const Line = ({ line }: { line: ReplenishedLine }) => (
  <LineCard>
    <GoodsRow image={line.item_pic} name={line.sku_name} units={[line]} />
    <View style={styles.sides}>
      <Text style={styles.text}>{`补货量：${line.replenish_info?.replenishment_weight ?? ''}`}</Text>
      <AmountRow label="应收金额：" amount={line.replenish_info?.customer_pay_total} />
    </View>
  </LineCard>
);

interface Params {
  companyId: Id;
  orderId: Id;
  replenishOrderNo: Id;
}

/** Goods that a salesperson has bought for a merchant, and whether he has paid for them. */
export default class RecordDetailPage extends PageBase<Params> {
  private readonly isKnown = this.checkParams(['companyId', 'orderId', 'replenishOrderNo']);
  private readonly companyId = this.getParam('companyId');

  private readonly load = () =>
    fetchReplenishDetail({
      company_id: this.companyId,
      order_id: this.getParam('orderId'),
      replenish_order_no: this.getParam('replenishOrderNo'),
    });

  private readonly collect = submitOnce(async ({ replenish_order = {} }: ReplenishDetail) => {
    const { replenish_order_no, customer_pay_total } = replenish_order;
    const { url } = await getReplenishCashierScan({
      replenish_order_id: replenish_order_no,
      company_id: this.companyId,
      pay_amount: customer_pay_total,
      order_amount: customer_pay_total,
    });
    if (this.props.navigation.isFocused()) await openCashier(this, url);
  });

  private readonly renderRecord = (detail: ReplenishDetail) => {
    const { company_name, order_id, order_items = [], replenish_order: order = {} } = detail;
    const isPaid = order.pay_status === PAID;
    const paid = Number(order.seller_pay_total) || 0;
    const photos = order.replenish_images?.split(',').filter(Boolean);
    return (
      <>
        <ScrollView contentContainerStyle={styles.cards}>
          <StatusBanner
            title={isPaid ? '已收款' : '未收款'}
            note={isPaid ? '商户已提交补货款，请随时留意您的报销情况' : '尽快联系商户，支付补货款'}
          />
          <DetailCard>
            <AmountRow isTotal label="应收总计：" amount={order.customer_pay_total} />
          </DetailCard>
          <DetailCard>
            <View style={styles.merchant}>
              <StaticIcon icon="icon/icon_shop_b" />
              <Text style={styles.name}>
                {company_name}
                <Text style={styles.id}>{`  ${this.companyId}`}</Text>
              </Text>
            </View>
          </DetailCard>
          <View>
            {order_items.map(line => (
              <Line key={line.oi_id} line={line} />
            ))}
          </View>
          <DetailCard>
            <Facts
              hidesEmpty
              facts={[
                ['订单编号：', order_id],
                ['补货单号：', order.replenish_order_no],
                ['申请时间：', order.accept_time_str],
                ['报销方式：', order.bank_info],
                ['补货原因：', order.remark],
              ]}
            />
            {!isEmpty(photos) && (
              <LabelledRow label="购买凭证：">
                <PhotoGrid images={photos} size={48} />
              </LabelledRow>
            )}
          </DetailCard>
          <DetailCard>
            <AmountRow label="购买金额" amount={order.seller_pay_total} />
            <AmountRow label="跑腿费" amount={ERRAND_FEE} />
            <AmountRow isTotal label="报销总计" amount={paid + ERRAND_FEE} />
          </DetailCard>
        </ScrollView>
        {!sessionInfo.app.isManager && order.pay_status === UNPAID && (
          <View style={styles.bar}>
            <Button type="primary" width={100} height={40} onPress={() => this.collect(detail)}>
              去收款
            </Button>
          </View>
        )}
      </>
    );
  };

  override render() {
    if (!this.isKnown) return null;
    return (
      <SalesPage title="补货详情">
        <AnswerView load={this.load}>{this.renderRecord}</AnswerView>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  cards: { gap: 12, paddingBottom: 12 },
  sides: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  text: { flexShrink: 1, fontSize: 14, color: colors.ink },
  merchant: { flexDirection: 'row', gap: 4 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: 'bold', lineHeight: 20, color: colors.ink },
  id: { fontSize: 12, fontWeight: 'normal', color: colors.grey },
  bar: {
    alignItems: 'flex-end',
    paddingTop: 8,
    paddingHorizontal: 16,
    paddingBottom: 8 + bottomHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.silver,
    backgroundColor: colors.white,
  },
});
