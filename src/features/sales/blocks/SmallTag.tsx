import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  text?: string;
  color?: string;
  ground: string;
  style?: StyleProp<TextStyle>;
}

/** A word or two on a coloured ground, such as the state of what stands beside it. */
export const SmallTag = ({ text, color = colors.white, ground, style }: Props) => (
  <Text numberOfLines={1} style={[styles.tag, { color, backgroundColor: ground }, style]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  tag: { paddingHorizontal: 5, borderRadius: 2, overflow: 'hidden', fontSize: 10, lineHeight: 16 },
});
