import type { StyleProp } from 'react-native';
import { CStyleSheet, Text, View } from '../primitives';
import type { TextStyle, ViewStyle } from '../theme/resolve';

interface CountMarkProps {
  count: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** How many are chosen. */
export function CountMark({ count, style, textStyle }: CountMarkProps) {
  return (
    <View style={[styles.box, style]}>
      <Text style={[styles.count, textStyle]}>{count}</Text>
    </View>
  );
}

const styles = CStyleSheet.create({
  box: {
    minWidth: 12,
    height: 12,
    paddingHorizontal: 3,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$primary_color | 0.1',
  },
  count: { fontSize: '$font_size_tag', lineHeight: 12, color: '$primary_color' },
});
