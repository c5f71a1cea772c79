/*
 * Shows a small button on a line of goods that leads to its return, or nothing at all. `kindOf`
 * works out from the line's flags which of the two kinds applies, and that kind picks the label
 * and is handed to `onPress`.
 */
import { StyleSheet, Text } from 'react-native';
import { same } from '#/platform/functions';
import { TouchableOpacity } from '#/ui/common/primitives';
import { colors } from '../../../common/theme/colors';
import type { GoodsLine } from './goodsLine';

/** To look at a return, or to ask for one. */
export type AfterSaleKind = 'watch' | 'applay';

/**
 * Typed as a Record over the kinds, so a new kind does not compile without a label.
 */
const labels: Record<AfterSaleKind, string> = { watch: '查看售后', applay: '申请售后' };

function kindOf(line: GoodsLine): AfterSaleKind | undefined {
  // Both flags must be 1 before anything else counts.
  if (!same(line.is_open_after_sale, 1) || !same(line.is_order_receive_goods, 1)) return undefined;
  // 2 allows both watching and applying, 1 only watching; any other value ends on the next line.
  const mayApply = same(line.is_has_power, 2);
  if (!mayApply && !same(line.is_has_power, 1)) return undefined;
  if (same(line.is_has_after_sale, 1)) return 'watch';
  // With power 2 and no return yet (0) the result is "applay"; with power 1 and 0 there is nothing
  // to watch and nothing to offer. A return that exists (1) has already given "watch" for both
  // powers.
  return mayApply && same(line.is_has_after_sale, 0) ? 'applay' : undefined;
}

interface AfterSaleEntryProps {
  item: GoodsLine;
  onPress: (kind: AfterSaleKind) => void;
}

/** The way from delivered goods to their return, for those who may go it. */
export function AfterSaleEntry({ item, onPress }: AfterSaleEntryProps) {
  const kind = kindOf(item);
  if (!kind) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={10}
      style={styles.box}
      onPress={() => onPress(kind)}
    >
      <Text style={styles.text}>{labels[kind]}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'flex-end',
    marginTop: 4,
    height: 16,
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 1,
    borderRadius: 2,
    borderColor: colors.green,
  },
  text: { fontSize: 10, lineHeight: 14, color: colors.green },
});
