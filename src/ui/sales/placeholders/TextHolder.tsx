import type { StyleProp } from 'react-native';
import { CStyleSheet, Text, View } from '../../common/primitives';
import type { TextStyle, ViewStyle } from '../../common/theme/resolve';

interface TextHolderProps {
  title?: string;
  /** In the middle of the free space. */
  fillParent?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Tells that a list ends here or is empty. */
export const TextHolder = ({ title, fillParent = false, style, textStyle }: TextHolderProps) => (
  <View style={[styles.row, fillParent && styles.filling, style]}>
    <Text style={[styles.text, textStyle]}>{title}</Text>
  </View>
);

const styles = CStyleSheet.create({
  row: { paddingTop: 30, paddingBottom: 10, alignItems: 'center' },
  filling: { flex: 1, justifyContent: 'center' },
  text: { fontSize: '$font_size', color: '$text_color_sub' },
});
