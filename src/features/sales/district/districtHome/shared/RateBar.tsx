import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { clamp } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  percent?: number;
  /** Shows the track, too. */
  unfilled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of the filled part. */
  barStyle?: StyleProp<ViewStyle>;
}

/** How much of a hundred percent is reached, from the left. */
export const RateBar = ({ percent = 0, unfilled = true, style, barStyle }: Props) => (
  <View style={[styles.track, unfilled && styles.unfilled, style]}>
    <View style={[styles.bar, { width: `${clamp(percent || 0, 0, 100)}%` }, barStyle]} />
  </View>
);

const styles = StyleSheet.create({
  track: { borderRadius: 4, overflow: 'hidden' },
  unfilled: { backgroundColor: '#E6EEFE' },
  bar: { height: 8, borderRadius: 4, backgroundColor: colors.red },
});
