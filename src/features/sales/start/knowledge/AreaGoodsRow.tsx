import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StoredPicture } from '#/ui/sales/StoredPicture';
import type { AreaGoods } from './records';

interface Props {
  goods: AreaGoods;
  /** Opens what is written about it. */
  onPress: () => void;
}

/** Goods that salespeople should know. */
export const AreaGoodsRow = ({ goods, onPress }: Props) => (
  <View style={styles.row}>
    <View style={styles.goods}>
      <StoredPicture name={goods.pic} size={72} style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {goods.sku_name}
        </Text>
        {goods.purchase_recommend === 1 && <Text style={[styles.pill, styles.tag]}>采购优选</Text>}
      </View>
    </View>
    {Number(goods.knowledge_id) > 0 && (
      <Text accessibilityRole="button" style={[styles.pill, styles.button]} onPress={onPress}>
        商品亮点
      </Text>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { gap: 8, padding: 16, backgroundColor: colors.white },
  goods: { flexDirection: 'row', gap: 12 },
  picture: { borderRadius: 4 },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: colors.ink },
  pill: { borderRadius: 12, overflow: 'hidden', color: colors.white, backgroundColor: colors.blue },
  tag: { alignSelf: 'flex-start', paddingHorizontal: 8, fontSize: 10, lineHeight: 16 },
  button: { alignSelf: 'flex-end', paddingHorizontal: 12, fontSize: 12, lineHeight: 24 },
});
