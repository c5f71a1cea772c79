import { StyleSheet, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { AfterSale } from '#/ui/sales/cards/AfterSale';
import { CommonGood } from '#/ui/sales/cards/SalesOrder/GoodCards';
import type { GoodsLine } from '#/ui/sales/cards/SalesOrder/goodsLine';

interface Props {
  goods: GoodsLine;
  /** Bought on credit. */
  isWhiteBar?: boolean;
  /** How a case about them stands, and why. */
  status?: { text: string; reason?: string; color: string };
}

/** The goods that a form is about. */
export const GoodsCard = ({ goods, isWhiteBar, status }: Props) => (
  <View style={styles.card}>
    <CommonGood item={goods} order isWhiteBar={isWhiteBar} />
    {status && (
      <AfterSale.StatusBox
        left={status.text}
        right={status.reason}
        color={status.color}
        style={styles.status}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  card: { backgroundColor: colors.white },
  status: { marginHorizontal: 16, marginBottom: 16 },
});
