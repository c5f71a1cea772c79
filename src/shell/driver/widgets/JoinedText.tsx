import type { StyleProp } from 'react-native';
import { CStyleSheet, Text } from '#/ui/common/primitives';
import type { TextStyle } from '#/ui/common/theme/resolve';

interface JoinedTextProps {
  texts: readonly string[];
  style?: StyleProp<TextStyle>;
  separatorStyle?: StyleProp<TextStyle>;
}

/** Short facts after each other, with bars between them. */
export function JoinedText({ texts, style, separatorStyle }: JoinedTextProps) {
  return (
    <Text style={[styles.text, style]}>
      {texts.map((text, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: texts may be equal
        <Text key={index}>
          {index > 0 && <Text style={[styles.separator, separatorStyle]}>{' | '}</Text>}
          {text}
        </Text>
      ))}
    </Text>
  );
}

const styles = CStyleSheet.create({
  text: { fontSize: '$font_size_hint', color: '$text_color_secondary' },
  separator: { color: '$text_color_hint' },
});
