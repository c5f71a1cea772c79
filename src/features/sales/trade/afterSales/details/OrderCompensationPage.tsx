import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { Facts } from '#/features/sales/blocks/facts/Facts';
import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { isEmpty } from '#/platform/functions';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { OrderPictures } from '../shared/OrderPictures';
import { CompensationRows } from './CompensationRows';
import { CompensationSection } from './CompensationSection';
import { type CaseParams, caseKeysOf } from './caseKeys';
import { BY_COUPON } from './Payment';
import type { OrderCompensation } from './records';
import { joined } from './texts';

interface Params extends CaseParams {
  item: NonNullable<CaseParams['item']>;
}

/** What a merchant got for a whole order. */
export default class OrderCompensationPage extends PageBase<Params> {
  private readonly keys = caseKeysOf(this.params);
  private readonly isKnown = this.checkParams(['item']);

  private readonly openOrder = () =>
    this.goPage('ViewOrderDetail', { orderId: this.keys.order_id, companyId: this.keys.company_id });

  private readonly renderRow = (row: OrderCompensation) => {
    const { order_info: order = {}, type_name, coupon_info } = row;
    const isByCoupon = type_name === BY_COUPON;
    return (
      <CompensationSection
        compensation={row}
        title={row.status_text}
        note={row.status_msg}
        paid={row.total_compensate_real_amount}
        // Without the coupons themselves the word tells nothing.
        method={isByCoupon && isEmpty(coupon_info) ? undefined : type_name}
        coupons={isByCoupon ? coupon_info : undefined}
        quantity={joined(order.real_compensate_num, order.sku_price_unit)}
        amount={order.total_compensate_real_amount}
      >
        <DetailCard title="商品信息">
          <OrderPictures pictures={order.pics} />
          <TouchableOpacity accessibilityRole="button" style={styles.order} onPress={this.openOrder}>
            <View style={styles.time}>
              <View style={styles.fact}>
                <LabelledRow label="下单时间:" value={order.c_t_str} />
              </View>
              <Text style={styles.more}>详情</Text>
              <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_small" />
            </View>
            <Facts facts={[['订单编号:', order.id]]} />
          </TouchableOpacity>
        </DetailCard>
      </CompensationSection>
    );
  };

  override render() {
    return (
      <SalesPage title="赔偿详情">
        {this.isKnown && <CompensationRows of={this.keys} renderRow={this.renderRow} />}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  order: { gap: 12 },
  time: { flexDirection: 'row', alignItems: 'center' },
  fact: { flex: 1 },
  more: { fontSize: 14, color: colors.grey },
});
