import { StyleSheet, Text, View } from 'react-native';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { isEmpty } from '#/platform/functions';
import { handleFloat } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import { Tag } from '#/ui/sales/cards/storeFields/Tag';
import type { OrderInfo } from '../shared/records';

type Row = readonly [label: string, field: keyof OrderInfo];

const receiver: Row[] = [
  ['收货人:', 'showName'],
  ['收货地址:', 'address'],
];
const merchant: Row[] = [
  ['支付状态:', 'status'],
  ['商户名称:', 'company_name'],
  ['商户ID:', 'company_id'],
  ...receiver,
];
const payment: Row = ['支付方式:', 'payment_type'];
const times: Row[] = [
  ['下单时间:', 'c_t'],
  ['付款时间:', 'pay_time'],
];

const standard: Row[] = [...receiver, payment, ...times, ['预计送达:', 'delivery_time']];
/** A message about an order tells more of one that was cancelled or only paid, by its state. */
const inMessages: Record<string, Row[] | undefined> = {
  0: [...merchant, payment, ...times, ['取消时间:', 'u_t']],
  2: [...merchant, ...times],
};

/** Who gets an order, and when what happened to it. */
export function OrderFacts({ order, isFromMessage }: { order: OrderInfo; isFromMessage: boolean }) {
  const rows = (isFromMessage && inMessages[String(order.order_status)]) || standard;
  return (
    <DetailCard>
      {rows
        .filter(([, field]) => !isEmpty(order[field]))
        .map(([label, field]) => (
          <LabelledRow key={field} label={label}>
            <View style={styles.value}>
              <Text style={styles.text}>{String(order[field])}</Text>
              {field === 'c_t' && !isEmpty(order.delivery_type_name) && (
                <Tag text="隔日达" style={styles.tag} />
              )}
            </View>
          </LabelledRow>
        ))}
    </DetailCard>
  );
}

const Amount = ({ label, amount, color }: { label: string; amount: string; color?: string }) => (
  <View style={styles.sides}>
    <Text style={styles.text}>{label}</Text>
    <Text style={[styles.amount, color && { color }]}>{amount}</Text>
  </View>
);

/** Two decimals, and from 100000 on in ten thousands. */
export const yuan = (amount: unknown) => `¥${handleFloat(amount, 2, true)}`;

/** What an order costs, and how it was paid. */
export const OrderAmounts = ({ order }: { order: OrderInfo }) => (
  <>
    <DetailCard>
      {Boolean(Number(order.goods_amount)) && (
        <>
          <Amount label="下单商品金额" amount={yuan(order.goods_amount)} />
          <View style={styles.line} />
        </>
      )}
      <Amount label="总计" amount={yuan(order.order_total_price)} color={colors.red} />
    </DetailCard>
    {order.pay_info && (
      <DetailCard title="支付信息">
        {order.pay_info.map(({ pay_channel_name = '', pay_amount }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a channel may have been used twice
          <Amount key={index} label={pay_channel_name} amount={handleFloat(pay_amount, 2, true)} />
        ))}
      </DetailCard>
    )}
  </>
);

const styles = StyleSheet.create({
  value: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: colors.ink },
  tag: { backgroundColor: colors.blue },
  line: { height: StyleSheet.hairlineWidth, backgroundColor: colors.silver },
  sides: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  amount: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: colors.ink },
});
