/*
 * Draws a small coloured bar followed by the seller in bold and the deliverer in brackets, on one
 * row.
 */
import type { StyleProp } from 'react-native';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { ViewStyle } from '#/ui/common/theme/resolve';

interface ManageInfoProps {
  managementDesc?: string;
  distributionDesc?: string;
  style?: StyleProp<ViewStyle>;
}

/** Who sells something, and who brings it. */
export function ManageInfo({ managementDesc, distributionDesc, style }: ManageInfoProps) {
  // One of the two is enough to show the row. With "A" and "B" it reads "A (B)", with "A" alone
  // just "A", and with neither the row and its margins vanish.
  if (!managementDesc && !distributionDesc) return null;
  return (
    <View style={[styles.row, style]}>
      <View style={styles.mark} />
      <Text style={styles.text}>
        <Text style={{ fontWeight: 'bold' }}>{managementDesc}</Text>
        {distributionDesc && ` (${distributionDesc})`}
      </Text>
    </View>
  );
}

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  mark: { width: 3, height: 12, marginRight: 4, backgroundColor: '$primary_color' },
  text: { flexShrink: 1, fontSize: '$font_size_hint', color: '$text_color' },
});
