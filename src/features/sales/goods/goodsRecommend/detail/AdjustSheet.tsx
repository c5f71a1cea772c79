import { StyleSheet, Text, View } from 'react-native';
import { GoodsLine } from '#/features/sales/blocks/goods/GoodsLine';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import type { DetailUnit, GoodsDetail } from '../records';
import { Sheet } from './Sheet';

interface Props {
  goods: GoodsDetail;
  isOpen: boolean;
  onClose: () => void;
  onChoose: (unit: DetailUnit) => void;
}

/** Asks which sale unit shall get another price. */
export const AdjustSheet = ({ goods, isOpen, onClose, onChoose }: Props) => (
  <Sheet title="商品调价" isOpen={isOpen} onClose={onClose}>
    <Text style={styles.hint}>请选择需要调价的商品规格</Text>
    <View style={styles.line} />
    {goods.sku_img && <GoodsLine image={goods.sku_img} name={goods.sku_name} />}
    {goods.ssu_list?.map(unit => (
      <View key={unit.ssu_id} style={styles.unit}>
        <View style={styles.prices}>
          <Text style={styles.hint}>{unit.total_price_desc}</Text>
          <Text style={styles.price}>{unit.original_price_desc}</Text>
        </View>
        <Button
          size="small"
          style={styles.button}
          textStyle={styles.buttonText}
          onPress={() => onChoose(unit)}
        >
          去调价
        </Button>
      </View>
    ))}
  </Sheet>
);

const styles = StyleSheet.create({
  hint: { fontSize: 12, color: colors.grey },
  line: { height: StyleSheet.hairlineWidth, marginVertical: 12, backgroundColor: colors.silver },
  unit: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  prices: { flex: 1, gap: 4 },
  price: { fontSize: 14, fontWeight: 'bold', color: colors.red },
  button: { paddingHorizontal: 12, borderWidth: 1, borderColor: colors.blue },
  buttonText: { color: colors.blue },
});
