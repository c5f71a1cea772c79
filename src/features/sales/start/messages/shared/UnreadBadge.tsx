import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  /** How many there are; true for a dot that doesn't tell. */
  badge?: number | boolean;
  /** Dots stand for more than this. */
  maxBadge?: number;
  /** Lies over the upper right corner of what it stands in. */
  rightTop?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** How many messages are unread. Nothing shows for none. */
export function UnreadBadge({ badge = 0, maxBadge = 99, rightTop = true, style }: Props) {
  if (badge === true) return <View style={[styles.dot, rightTop && styles.dotCorner, style]} />;
  if (badge === false || badge <= 0) return null;
  return (
    <View style={[styles.pill, rightTop && styles.corner, style]}>
      <Text style={styles.text}>{badge > maxBadge ? ' ··· ' : badge}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: colors.red,
  },
  corner: { position: 'absolute', top: -8, right: -8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.red },
  dotCorner: { position: 'absolute', top: -4, right: -4 },
  text: { fontSize: 10, lineHeight: 16, fontWeight: 'bold', color: colors.white },
});
