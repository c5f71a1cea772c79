/*
 * Draws one row of small text that tells what was done with an item and, beside it, what that
 * means for the business. Both parts are optional, and with both empty there is no row at all. The
 * two texts spread the same `text` object into their styles, so they keep one size and line height
 * and differ in colour and flex.
 */
import type { StyleProp } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { CStyleSheet, Text, View } from '../../primitives';
import type { ViewStyle } from '../../theme/resolve';

export interface BehaviorRecord {
  /** What was done with the item, and what that means for the business. */
  behavior?: { name?: string; style?: { font_color?: string } };
  business?: { name?: string };
}

export function GoodBehavior({ data, style }: { data: BehaviorRecord; style?: StyleProp<ViewStyle> }) {
  const { behavior, business } = data;
  // A record with just one of the two still gets a row, hence the `?.` on each read below.
  if (isEmpty(behavior) && isEmpty(business)) return null;
  const color = behavior?.style?.font_color;
  return (
    <View style={[styles.row, style]}>
      <Text style={[styles.behavior, color && { color }]}>{behavior?.name}</Text>
      {!isEmpty(business?.name) && <Text style={styles.business}>{business?.name}</Text>}
    </View>
  );
}

const text = { fontSize: '$font_size_hint', lineHeight: 16 } as const;

const styles = CStyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  behavior: { ...text, flexShrink: 1, color: '$text_color' },
  business: { ...text, flex: 1, color: '$text_color_sub' },
});
