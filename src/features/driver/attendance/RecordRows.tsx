/*
 * Lays out rows of a title and a value, with chips after the value when there are some. A missing
 * list of rows counts as an empty one. Rows wrap, so chips that don't fit beside the value move to
 * the next line, and a value without a colour of its own keeps the stylesheet's.
 */
import { isEmpty } from '#/platform/functions';
import { Labels } from '#/shell/driver/widgets/Labels';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { RecordRow } from './records';

/** Facts below each other, each with its name and perhaps some chips. */
export function RecordRows({ rows = [] }: { rows?: RecordRow[] }) {
  return (
    <View style={styles.rows}>
      {rows.map(({ title, value, valueColor, valueLabels }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: titles may be equal
        <View key={place} style={styles.row}>
          <Text style={styles.title}>{title}:</Text>
          <Text style={[styles.value, !isEmpty(valueColor) && { color: valueColor }]}>{value}</Text>
          {!isEmpty(valueLabels) && <Labels labelsData={valueLabels} />}
        </View>
      ))}
    </View>
  );
}

const styles = CStyleSheet.create({
  rows: { gap: 10 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  title: { fontSize: 16, color: '$text_color_secondary' },
  value: { flexShrink: 1, fontSize: 16, color: '$text_color' },
});
