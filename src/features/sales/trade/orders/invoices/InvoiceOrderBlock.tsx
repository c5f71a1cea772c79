import { StyleSheet, Text, View } from 'react-native';
import { money } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import type { InvoiceOrder } from './records';

interface Props {
  order: InvoiceOrder;
  isExpanded: boolean;
  onExpand: () => void;
}

/** An order with as many lines offers to unfold, and shows no more until then. */
const FOLDED_LINES = 3;

/** An order of an application: its day and amount, then its goods. A long one unfolds. */
export function InvoiceOrderBlock({ order, isExpanded, onExpand }: Props) {
  const lines = [
    [order.delivery_date_string, '', `¥${money(order.money_double)}`],
    ...(order.order_details ?? []).map(goods => [
      goods.product_name,
      `¥${money(goods.price_double)}/${goods.product_format ?? ''}*${goods.amount ?? ''}`,
      `¥${money(goods.total_money_double)}`,
    ]),
  ];
  const isFolded = lines.length >= FOLDED_LINES && !isExpanded;
  return (
    <View style={styles.block}>
      {(isFolded ? lines.slice(0, FOLDED_LINES) : lines).map(([name, price, sum = ''], index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place in the order
        <View key={index} style={styles.line}>
          <Text numberOfLines={1} style={[styles.name, index === 0 && styles.head]}>
            {name}
          </Text>
          <Text numberOfLines={1} style={styles.price}>
            {price}
          </Text>
          <Text
            numberOfLines={1}
            style={[styles.sum, index === 0 && styles.head, sum[1] === '-' && styles.negative]}
          >
            {sum}
          </Text>
        </View>
      ))}
      {isFolded && (
        <View style={styles.more}>
          <Text style={styles.price}>...</Text>
          <IconButton
            label="展开"
            icon="icon/iOS-arrow/arrow_down_grey_middle"
            size={20}
            onPress={onExpand}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, paddingVertical: 12, paddingHorizontal: 16, backgroundColor: colors.white },
  line: { flexDirection: 'row', gap: 8 },
  name: { flex: 3, fontSize: 14, color: colors.darkGrey },
  price: { flex: 4, fontSize: 12, lineHeight: 18, color: colors.grey },
  sum: { flex: 2.5, fontSize: 14, textAlign: 'right', color: colors.darkGrey },
  head: { fontWeight: 'bold', color: colors.ink },
  negative: { color: '#C72C20' },
  more: { flexDirection: 'row', alignItems: 'center' },
});
