import { StyleSheet, Text, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { colors } from '#/ui/common/theme/colors';
import { CommonGood } from '#/ui/sales/cards/SalesOrder/GoodCards';
import type { GoodsLine } from '#/ui/sales/cards/SalesOrder/goodsLine';
import { StoreInfo, type StoreInfoProps } from '#/ui/sales/cards/SalesOrder/StoreInfo';

interface Props {
  merchant: StoreInfoProps;
  orderId?: Id;
  goods: GoodsLine;
  /** Shows what was ordered in place of what has come. */
  asOrdered?: boolean;
  /** Bought on credit. */
  isWhiteBar?: boolean;
}

/** The goods that a case is about, and who has ordered them. */
export const OrderedGoods = ({ merchant, orderId = '', goods, asOrdered, isWhiteBar }: Props) => (
  <View style={styles.card}>
    <StoreInfo {...merchant} />
    <View style={styles.order}>
      <Text style={styles.number}>{`订单编号:${orderId}`}</Text>
      <CommonGood item={goods} showReserve={asOrdered} order={!asOrdered} showImg isWhiteBar={isWhiteBar} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { paddingBottom: 16, backgroundColor: colors.white },
  order: { marginHorizontal: 16, borderRadius: 6, backgroundColor: colors.ground },
  number: {
    marginHorizontal: 12,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
    fontSize: 12,
    color: colors.grey,
  },
});
