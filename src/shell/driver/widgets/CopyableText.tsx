import type { StyleProp } from 'react-native';
import { Clipboard, CStyleSheet, Text } from '#/ui/common/primitives';
import type { TextStyle } from '#/ui/common/theme/resolve';
import { nativeBridge } from '../nativeBridge';

interface CopyableTextProps {
  text: string;
  /** Stands behind the text and says that a press copies it. */
  hint?: string;
  hintStyle?: StyleProp<TextStyle>;
  style?: StyleProp<TextStyle>;
}

/** A text, such as an address, that a press copies. */
export function CopyableText({ text, hint = '（点击复制）', hintStyle, style }: CopyableTextProps) {
  const copy = () => {
    Clipboard.setString(text);
    nativeBridge.showToast('已复制到剪贴板');
  };
  return (
    <Text style={[styles.text, style]} onPress={copy}>
      {text}
      <Text style={[styles.hint, hintStyle]}>{hint}</Text>
    </Text>
  );
}

const styles = CStyleSheet.create({
  // Padding, for the thumb.
  text: {
    marginBottom: -4,
    paddingVertical: 4,
    fontSize: '$font_size_hint',
    lineHeight: 18,
    color: '$text_color_secondary',
  },
  hint: { color: '$waiting_color' },
});
