import type { StyleProp } from 'react-native';
import { CStyleSheet, Text, View } from '../primitives';
import type { TextStyle, ViewStyle } from '../theme/resolve';

interface TipProps {
  title: string;
  /** Any colour of the theme by its short name: "primary" stands for `$primary_color`. */
  type?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A notice in the colour of its kind. */
export function Tip({ title, type = 'warning', style, textStyle }: TipProps) {
  const color = `$${type}_color` as const;
  return (
    <View style={[styles.banner, { backgroundColor: `${color} | 33` }, style]}>
      <Text style={[styles.title, { color }, textStyle]}>{title}</Text>
    </View>
  );
}

const styles = CStyleSheet.create({
  banner: { paddingHorizontal: 16, paddingVertical: 12, justifyContent: 'center' },
  title: { fontWeight: 'bold', fontSize: '$font_size_hint' },
});
