/*
 * Lays figures out as a wrapping grid of cells, each with a value over its label, on a box in the
 * primary colour. The cells follow the order of `data`, and a press hands back the item of that
 * cell.
 */
import { fontNamed } from '#/platform/ui/fontNamed';
import { CStyleSheet, FittingText, Text, TouchableOpacity, View } from '#/ui/common/primitives';

interface TaskQuotaItem {
  label?: string;
  value?: string | number;
}

interface TaskQuotaProps<Item extends TaskQuotaItem> {
  /**
   * Cells are keyed by index, so after a reorder a cell stays in its place and takes on another
   * item.
   */
  data: readonly Item[];
  onPress?: (item: Item) => void;
  /** How many stand in a row. */
  lineNumber?: number;
}

/** Figures on the primary colour. */
export function TaskQuota<Item extends TaskQuotaItem>({
  data,
  onPress,
  lineNumber = 3,
}: TaskQuotaProps<Item>) {
  // The cell width is 100 divided by `lineNumber`: 4 gives 25%. With the default of 3, five items
  // make a row of three and a row of two.
  return (
    <View style={styles.box}>
      {data.map((item, index) => (
        <TouchableOpacity
          // biome-ignore lint/suspicious/noArrayIndexKey: a figure is its place
          key={index}
          style={[styles.cell, { width: `${100 / lineNumber}%` }]}
          onPress={() => onPress?.(item)}
        >
          <FittingText style={styles.value}>{item.value}</FittingText>
          <Text style={styles.label} numberOfLines={2}>
            {item.label}
          </Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/**
 * The box has no bottom padding, because each cell brings 24 below itself. That also makes the gap
 * between rows.
 */
const styles = CStyleSheet.create({
  box: {
    paddingTop: 24,
    paddingHorizontal: 16,
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderRadius: '$borderRadius_xl',
    backgroundColor: '$primary_color',
  },
  cell: { alignItems: 'center', paddingBottom: 24 },
  value: { fontFamily: fontNamed('DIN-Medium'), fontSize: '$font_size_xl', color: '$text_color_revert' },
  label: { marginTop: 6, textAlign: 'center', fontSize: '$font_size_hint', color: '$text_color_revert' },
});
