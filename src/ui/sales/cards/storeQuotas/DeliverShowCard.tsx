/*
 * Shows a delivery's amount, orders and SKUs as three cells with dividers, using the cells and
 * money format of the merchant's figures. Absent counts read as 0.
 */
import { CStyleSheet, View } from '#/ui/common/primitives';
import { CellDivider, SingleTab } from './SingleTab';
import { moneyText } from './StoreQuotaRow';

interface DeliverShowCardProps {
  info: {
    total_amount?: number | string;
    order_count?: number | string;
    sku_count?: number | string;
  };
}

/** What a delivery holds, in figures. */
export function DeliverShowCard({ info: { total_amount, order_count, sku_count } }: DeliverShowCardProps) {
  // "0" also stands for a missing or unreadable amount and goes without a currency sign: 30 gives
  // ¥30.00, 0 gives 0.
  const amount = moneyText(total_amount);
  return (
    <View style={styles.row}>
      <SingleTab text={amount === '0' ? amount : `¥${amount}`} title="应收金额" />
      <CellDivider />
      <SingleTab text={order_count || '0'} title="配送订单" />
      <CellDivider />
      <SingleTab text={sku_count || '0'} title="SKU" />
    </View>
  );
}

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
