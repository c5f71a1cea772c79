import { useState } from 'react';
import { Animated, StyleSheet, Text, type TextProps } from 'react-native';
import { useMarquee } from '../../base/core/useMarquee';
import { useThemeNew } from '../../base/theme/hooks';

interface MarqueeProps {
  /** How the text is drawn. */
  text: TextProps;
  /** The room it has. */
  width: number;
  scrollable?: boolean;
  speed: number;
  children: string;
}

/** A line that runs from right to left, over and over, when it is too long for its room. */
export function Marquee({ text, width, scrollable, speed, children }: MarqueeProps) {
  const { font_size_sm, font_size_sm_line_height: lineHeight } = useThemeNew();
  const [measured, setMeasured] = useState(0);

  // Each character is taken to be as wide as it is high, which spares measuring text that doesn't show.
  const estimate = font_size_sm * children.length;
  const overflows = width > 0 && estimate >= width;
  const distance = overflows ? estimate + 10 : measured;
  const moves = width > 0 && distance > 0 && (scrollable ?? overflows);
  const offset = useMarquee({ length: moves ? distance : 0, width, speed });

  return (
    <Animated.View style={moves && { width: estimate + 10, transform: [{ translateX: offset }] }}>
      <Text
        {...text}
        style={[text.style, styles.text, { lineHeight }]}
        onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}
      >
        {children}
      </Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ text: { alignSelf: 'flex-start' } });
