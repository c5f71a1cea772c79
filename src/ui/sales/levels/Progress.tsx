import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { clamp } from '#/platform/numbers';
import { colors } from '../../common/theme/colors';

interface ProgressProps {
  percent?: number;
  /** Draws the ground of the bar. */
  unfilled?: boolean;
  height?: number;
  style?: StyleProp<ViewStyle>;
  /** Of the filled part. */
  barStyle?: StyleProp<ViewStyle>;
}

/** A bar that is filled up to a percentage. */
export function Progress({ percent = 0, unfilled = true, height = 12, style, barStyle }: ProgressProps) {
  const filled = Number.isFinite(percent) ? clamp(percent, 0, 100) : 0;
  const shape = { height, borderRadius: height / 2 };
  return (
    <View style={[styles.bar, shape, unfilled && styles.unfilled, style]}>
      <View style={[styles.filled, shape, barStyle, { width: `${filled}%` }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { overflow: 'hidden' },
  unfilled: { backgroundColor: '#81A9FA' },
  filled: { backgroundColor: colors.red },
});
