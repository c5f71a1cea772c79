/*
 * Draws a label with a small triangle beside it, both of which turn blue when selected. The parent
 * owns the selected state and handles presses; without a text just the triangle is drawn.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colors } from '../../common/theme/colors';

interface ArrowProps {
  text?: string;
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The name of something that folds out, with a triangle that points up once it has. */
export const Arrow = ({ text, selected = false, style }: ArrowProps) => (
  <View style={[styles.row, style]}>
    {Boolean(text) && (
      <Text numberOfLines={1} style={[styles.text, selected && styles.selectedText]}>
        {text}
      </Text>
    )}
    <View style={[styles.triangle, selected ? styles.up : styles.down]} />
  </View>
);

/**
 * A box without size shows nothing but its borders: two clear sides of 4 and one coloured edge
 * make a triangle 8 wide and 4 high. The text may shrink, so a long one is cut off before it
 * pushes the triangle out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, marginRight: 5, fontSize: 12, color: colors.ink },
  selectedText: { color: colors.blue },
  triangle: {
    width: 0,
    height: 0,
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  down: { top: 2, borderTopWidth: 4, borderTopColor: colors.lightGrey },
  up: { top: -2, borderBottomWidth: 4, borderBottomColor: colors.blue },
});
