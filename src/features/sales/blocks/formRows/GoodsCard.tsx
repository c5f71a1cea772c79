import { StyleSheet, View } from 'react-native';
import { Good } from '#/ui/common/cards/Good/Good';
import { colors } from '#/ui/common/theme/colors';
import { AfterSale } from '#/ui/sales/cards/AfterSale';
import { type GoodsLine, lineTags } from '#/ui/sales/cards/SalesOrder/goodsLine';

const whiteBar = { name: '白条', style: { bg_color: colors.vermilion, font_color: colors.white } };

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
    <Good
      data={{
        image: goods.pic,
        title: goods.name,
        mainTag: [...lineTags(goods), ...(isWhiteBar ? [whiteBar] : [])],
        desc: goods.format,
      }}
    />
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
