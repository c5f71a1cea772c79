import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { Counts } from './records';

interface RowProps {
  left: string;
  right: string[];
}

/** How far the driver has come, above his list. */
export function CountsRow({ left, right }: RowProps) {
  return (
    <View style={styles.row}>
      <Text style={[styles.text, styles.left]}>{left}</Text>
      {right.map(count => (
        <Text key={count} style={styles.text}>
          {count}
        </Text>
      ))}
    </View>
  );
}

export function MainCheckCounts({ counts }: { counts: Counts }) {
  const { totalPackage = '-', checkCounts = '-', unCheckCounts = '-' } = counts;
  return (
    <CountsRow
      left={`总包裹数：${totalPackage}`}
      right={[`已核：${checkCounts}`, `未核：${unCheckCounts}`]}
    />
  );
}

const styles = CStyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: '$container_bg_color',
  },
  left: { flexGrow: 1 },
  text: { fontSize: '$font_size_sm', lineHeight: 20, color: '$text_color_secondary' },
});
