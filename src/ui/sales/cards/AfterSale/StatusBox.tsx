import type { StyleProp } from 'react-native';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { StyleOverrides } from '#/ui/common/theme/mergeStyles';
import { useStyles } from '#/ui/common/theme/Provider';
import type { ViewStyle } from '#/ui/common/theme/resolve';

interface StatusBoxProps {
  left?: string;
  right?: string;
  /** "#" and six digits; the box is tinted with it. */
  color?: string;
  /** These win over the tint. */
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<typeof defaults>;
}

/** How a case stands, and why. */
export function StatusBox({ left, right, color, style, styles: overrides }: StatusBoxProps) {
  const styles = useStyles(defaults, overrides);
  const tinted = color ? { color } : undefined;
  return (
    <View style={[{ backgroundColor: color ? `${color}26` : '$page_bg_color' }, styles.contentBottom, style]}>
      <Text style={[styles.currentStatus, tinted]}>{left}</Text>
      <Text style={[styles.reason, tinted]}>{right}</Text>
    </View>
  );
}

const defaults = CStyleSheet.create({
  contentBottom: { flexDirection: 'row', padding: 16, borderRadius: 6 },
  currentStatus: { fontSize: '$font_size_hint', fontWeight: 'bold', color: '$text_color' },
  reason: { flexShrink: 1, marginLeft: 16, fontSize: '$font_size_hint', color: '$text_color' },
});
