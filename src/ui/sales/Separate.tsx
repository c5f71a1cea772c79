import { CStyleSheet, type StyleProp, View, type ViewStyle } from '../common/primitives';

interface SeparateProps {
  /** Left free at both ends. */
  spacing?: number;
  style?: StyleProp<ViewStyle>;
}

/** The thinnest line the screen draws. */
export const Separate = ({ spacing = 0, style }: SeparateProps) => (
  <View style={[styles.line, { marginHorizontal: spacing }, style]} />
);

const styles = CStyleSheet.create({
  line: { height: CStyleSheet.hairlineWidth, backgroundColor: '$border_color' },
});
