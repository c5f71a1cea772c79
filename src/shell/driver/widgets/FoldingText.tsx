import { type ReactNode, useState } from 'react';
import { type StyleProp, useWindowDimensions } from 'react-native';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import type { TextStyle } from '#/ui/common/theme/resolve';

interface FoldingTextProps {
  children: ReactNode;
  style?: StyleProp<TextStyle>;
  moreViewStyle?: StyleProp<TextStyle>;
}

/** A text folded to one line, which the driver can open when it is longer. */
export function FoldingText({ children, style, moreViewStyle }: FoldingTextProps) {
  const [isLong, setLong] = useState(false);
  const [isOpen, setOpen] = useState(false);
  const { fontScale } = useWindowDimensions();
  const textStyle = CStyleSheet.flatten([styles.text, style]);
  const moreThanOneLine = (Number(textStyle.lineHeight) + 5) * fontScale;
  const link = [styles.link, moreViewStyle];

  return (
    <View>
      <View style={styles.measured} aria-hidden>
        <Text
          style={[textStyle, styles.whole]}
          onLayout={({ nativeEvent }) => setLong(nativeEvent.layout.height > moreThanOneLine)}
        >
          {children}
        </Text>
      </View>
      {isLong && isOpen ? (
        <Text style={textStyle}>
          {children}
          <Text style={link} onPress={() => setOpen(false)}>
            {' 收起'}
          </Text>
        </Text>
      ) : (
        <View style={styles.row}>
          <Text style={[textStyle, styles.folded]} numberOfLines={1}>
            {children}
          </Text>
          {isLong && (
            <TouchableOpacity hitSlop={12} onPress={() => setOpen(true)}>
              <Text style={[textStyle, link]}>更多</Text>
            </TouchableOpacity>
          )}
        </View>
      )}
    </View>
  );
}

const styles = CStyleSheet.create({
  // One line is too low for Chinese characters, whose edges a folded text would cut off.
  text: { fontSize: 16, lineHeight: 16, paddingVertical: 2, color: '$text_color' },
  measured: { height: 0, overflow: 'hidden' },
  // Phones measure a text with the height that there is, unless it stands outside of the flow.
  whole: { position: 'absolute', left: 0, right: 0 },
  row: { flexDirection: 'row' },
  folded: { flexShrink: 1 },
  link: { color: '$primary_color' },
});
