import { type ReactNode, useEffect } from 'react';
import { Animated, Easing, type StyleProp } from 'react-native';
import { useAnimatedValue } from '#/ui/base/theme/hooks';
import { type Labelled, labelOf } from '../labelOf';
import { CStyleSheet, Text, TouchableOpacity, View } from '../primitives';
import type { TextStyle, ViewStyle } from '../theme/resolve';

export interface VerticalRunningLampProps<Item extends Labelled> {
  data?: readonly Item[];
  /** Of the strip and of each row. */
  height?: number;
  /** How long each item stands, in ms. */
  delay?: number;
  /** How long each move takes, in ms. */
  duration?: number;
  /** "down" shows the items from the last to the first. */
  direction?: 'up' | 'down';
  /** Whether a single item rolls too. */
  scrollEnableWhenSingleData?: boolean;
  /** Otherwise the strip is as wide as its longest text. */
  fullWidth?: boolean;
  numberOfLines?: number;
  /** Drawn before the item at the same place. */
  headers?: readonly ReactNode[];
  /** Drawn after each text. */
  renderEnd?: (item: Item, index: number) => ReactNode;
  onClick?: (item: Item, index: number) => void;
  style?: StyleProp<ViewStyle>;
  itemWrap?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Items that roll by one after the other. */
export function VerticalRunningLamp<Item extends Labelled>({
  data = [],
  height = 12,
  delay = 3000,
  duration = 500,
  direction = 'up',
  scrollEnableWhenSingleData = true,
  fullWidth = true,
  numberOfLines = 1,
  headers,
  renderEnd,
  onClick,
  ...styled
}: VerticalRunningLampProps<Item>) {
  const count = data.length;
  const upwards = direction === 'up';
  const moves = count > 1 || (count === 1 && scrollEnableWhenSingleData);
  const offset = useAnimatedValue().current;

  useEffect(() => {
    if (!moves) return;
    const roll = (rows: number) =>
      Animated.timing(offset, {
        toValue: (upwards ? -rows : rows) * height,
        delay,
        duration,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: true,
      }).start(({ finished }) => {
        if (!finished) return;
        if (rows === count) offset.setValue(0);
        roll((rows % count) + 1);
      });
    roll(1);
    return () => offset.setValue(0);
  }, [offset, moves, upwards, count, height, delay, duration]);

  const places = data.map((_, index) => index);
  // After the last item follows a copy of the first, from which the strip jumps back unseen.
  const rows = [...places.slice(-1), ...places, ...places.slice(0, 1)];
  const firstRow = upwards ? 1 : count;

  return (
    <View style={[styles.strip, fullWidth && styles.wide, { height }, styled.style]}>
      <Animated.View style={{ marginTop: -firstRow * height, transform: [{ translateY: offset }] }}>
        {rows.map((index, row) => (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: an item may have several rows
            key={row}
            activeOpacity={1}
            style={styled.itemWrap}
            onPress={() => onClick?.(data[index], index)}
          >
            <View style={[styles.row, { height }, styled.itemStyle]}>
              {headers?.[index]}
              <Text
                style={[styles.text, fullWidth && styles.filling, styled.textStyle]}
                numberOfLines={numberOfLines}
              >
                {labelOf(data[index])}
              </Text>
              {renderEnd?.(data[index], index)}
            </View>
          </TouchableOpacity>
        ))}
      </Animated.View>
    </View>
  );
}

const styles = CStyleSheet.create({
  strip: { overflow: 'hidden' },
  wide: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1, fontSize: '$font_size_hint', color: '$warning_color' },
  // Phones pass over a caller's `flexBasis` beside `flex`.
  filling: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
});
