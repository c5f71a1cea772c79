import { useState } from 'react';
import { Animated, type StyleProp } from 'react-native';
import { useMarquee } from '#/ui/base/core/useMarquee';
import { type Labelled, labelOf } from '../labelOf';
import { CStyleSheet, Text, TouchableOpacity, View } from '../primitives';
import type { TextStyle, ViewStyle } from '../theme/resolve';

export interface HorizontalRunningLampProps<Item extends Labelled> {
  data?: readonly Item[];
  width?: number;
  height?: number;
  /** In points per second. If it isn't above 0, every pass takes `duration`. */
  speed?: number;
  duration?: number;
  /** Before the first pass, in ms. */
  delay?: number;
  direction?: 'left' | 'right';
  /** Between two items. */
  separator?: number;
  /** Draws each text backwards. */
  reverse?: boolean;
  onClick?: (item: Item, index: number) => void;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

const backwards = (text: unknown) => [...String(text ?? '')].reverse().join('');

/** All items in one line that runs through the strip. */
export function HorizontalRunningLamp<Item extends Labelled>({
  data = [],
  width = 375,
  height = 12,
  speed = 70,
  duration = 10000,
  delay = 3000,
  direction = 'left',
  separator = 20,
  reverse,
  onClick,
  ...styled
}: HorizontalRunningLampProps<Item>) {
  const [length, setLength] = useState(0);
  const rightwards = direction === 'right';
  const offset = useMarquee({ length, width, speed, duration, delay, rightwards });

  return (
    <TouchableOpacity
      activeOpacity={1}
      disabled={data.length !== 1}
      style={[styles.strip, { width, height }, styled.style]}
      onPress={() => onClick?.(data[0], 0)}
    >
      <View style={styles.track}>
        <Animated.View
          style={{ flexDirection: 'row', columnGap: separator, transform: [{ translateX: offset }] }}
          onLayout={({ nativeEvent }) => setLength(nativeEvent.layout.width)}
        >
          {data.map((item, index) => (
            <TouchableOpacity
              // biome-ignore lint/suspicious/noArrayIndexKey: texts may repeat
              key={index}
              activeOpacity={1}
              style={styled.itemStyle}
              onPress={() => onClick?.(item, index)}
            >
              <Text style={[styles.text, styled.textStyle]} numberOfLines={1}>
                {reverse ? backwards(labelOf(item)) : labelOf(item)}
              </Text>
            </TouchableOpacity>
          ))}
        </Animated.View>
      </View>
    </TouchableOpacity>
  );
}

const styles = CStyleSheet.create({
  strip: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    backgroundColor: '$container_bg_color',
  },
  /** Longer than any line: a phone would cut the texts at the width around them. */
  track: { width: 100_000, flexDirection: 'row' },
  text: { fontSize: '$font_size_hint', color: '$warning_color' },
});
