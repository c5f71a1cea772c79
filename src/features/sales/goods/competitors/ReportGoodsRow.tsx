import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { Id } from '#/platform/navigation';
import { FastImage } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import type { ReportedGoodsRecord } from './records';

interface Props {
  goods: ReportedGoodsRecord;
  /** Of the merchant's kind: goods of others than 1 show brand and quantity. */
  companyType?: Id;
  isChosen?: boolean;
  /** With it there is a button. */
  onToggle?: () => void;
}

/** Goods that a merchant buys from a competitor. */
export function ReportGoodsRow({ goods, companyType = 1, isChosen, onToggle }: Props) {
  const { sku_name = '', sku_brand = '', sku_img, sku_unit = '', total = '' } = goods;
  const isPlain = Number(companyType) === 1;
  return (
    <View style={styles.card}>
      <FastImage source={{ uri: sku_img }} resizeMode="stretch" style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {isPlain ? sku_name : sku_brand + sku_name}
        </Text>
        <Text style={styles.unit}>{isPlain ? sku_unit : `${sku_unit}X${total}`}</Text>
      </View>
      {onToggle && (
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={10}
          style={[styles.button, isChosen && styles.chosen]}
          onPress={onToggle}
        >
          <Text style={[styles.buttonText, isChosen && styles.chosenText]}>
            {isChosen ? '已添加' : '添加'}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: 90,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    backgroundColor: colors.white,
  },
  picture: { width: 72, height: 72 },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: 14, lineHeight: 20, color: colors.ink },
  unit: { fontSize: 12, color: colors.grey },
  button: {
    minWidth: 60,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 13,
    borderColor: colors.green,
  },
  chosen: { backgroundColor: colors.green },
  buttonText: { fontSize: 12, color: colors.green },
  chosenText: { color: colors.white },
});
