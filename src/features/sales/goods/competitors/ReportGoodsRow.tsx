/*
 * Draws one line of goods with picture, name and unit, and on request a button to add or remove
 * it. The merchant's kind selects between a plain form and one with brand and quantity. The row
 * holds no state: whether it is chosen comes in and presses go out, so the same row serves for
 * picking and for mere display.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { GoodsLine } from '#/features/sales/blocks/goods/GoodsLine';
import type { Id } from '#/platform/navigation';
import { known } from '#/shell/common/text';
import { colors } from '#/ui/common/theme/colors';
import type { ReportedGoodsRecord } from './records';

interface Props {
  goods: ReportedGoodsRecord;
  /** Of the merchant's kind: goods of others than 1 show brand and quantity. */
  companyType?: Id;
  /**
   * Changes only the look and text of the button, so it has no effect without `onToggle`.
   */
  isChosen?: boolean;
  /** With it there is a button. */
  onToggle?: () => void;
}

/** Goods that a merchant buys from a competitor. */
export function ReportGoodsRow({ goods, companyType = 1, isChosen, onToggle }: Props) {
  // Name and brand fall back to empty text, since joining them would otherwise print "undefined".
  const { sku_name = '', sku_brand = '', sku_img, sku_unit, total } = goods;
  // Converted, so that "1" and 1 are the same kind. Left out, the kind is 1 and the row is plain.
  // For kind 2, brand "A" and name "B" show as "AB", and the unit is followed by X and the total.
  const isPlain = Number(companyType) === 1;
  return (
    <GoodsLine
      image={sku_img}
      name={isPlain ? sku_name : sku_brand + sku_name}
      style={styles.card}
      right={
        onToggle && (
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
        )
      }
    >
      <Text style={styles.unit}>{isPlain ? sku_unit : known`${sku_unit}X${total}`}</Text>
    </GoodsLine>
  );
}

/**
 * The button's radius of 13 is half its height of 26, which rounds its ends fully; change both
 * together.
 */
const styles = StyleSheet.create({
  card: {
    height: 90,
    alignItems: 'center',
    paddingHorizontal: 12,
    backgroundColor: colors.white,
  },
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
