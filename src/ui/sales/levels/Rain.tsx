import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

interface RainProps {
  /** The pictures that fall. */
  imgs: readonly ImageSourcePropType[];
  /** How many pieces fall. */
  count: number;
  /** In ms, until the last piece has fallen. */
  duration: number;
  /** Of the area they fall through. */
  style?: StyleProp<ViewStyle>;
  onAnimationEnd?: () => void;
}

const size = 24;
const between = (low: number, high: number) => low + Math.random() * (high - low);

/** Pieces fall one after the other, each in a little more than half of the time. */
function newPiece(_: unknown, index: number, { length }: ArrayLike<unknown>) {
  const start = (index / length) * 0.45;
  return {
    time: [start, start + between(0.4, 0.55)],
    left: between(0, 1),
    sway: between(-60, 60),
    turns: between(-3, 3),
  };
}

/** Lets pictures rain down once. */
export function Rain({ imgs, count, duration, style, onAnimationEnd }: RainProps) {
  const [progress] = useState(() => new Animated.Value(0));
  const [pieces] = useState(() => Array.from({ length: count }).map(newPiece));
  const [area, setArea] = useState({ width: 0, height: 0 });
  const isLaidOut = area.height > 0;

  const end = useRef(onAnimationEnd);
  end.current = onAnimationEnd;
  useEffect(() => {
    if (!isLaidOut) return;
    const fall = Animated.timing(progress, {
      toValue: 1,
      duration,
      easing: Easing.linear,
      useNativeDriver: true,
    });
    fall.start(({ finished }) => finished && end.current?.());
    return () => fall.stop();
  }, [progress, duration, isLaidOut]);

  return (
    <View style={[styles.area, style]} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
      {isLaidOut &&
        pieces.map(({ time, left, sway, turns }, index) => {
          const during = <Value extends number | string>(from: Value, to: Value) =>
            progress.interpolate({
              inputRange: time,
              outputRange: [from, to] as string[],
              extrapolate: 'clamp',
            });
          return (
            <Animated.Image
              // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
              key={index}
              source={imgs[index % imgs.length]}
              resizeMode="contain"
              style={[
                styles.piece,
                {
                  left: left * (area.width - size),
                  transform: [
                    { translateY: during(-size, area.height) },
                    { translateX: during(0, sway) },
                    { rotate: during('0deg', `${turns * 360}deg`) },
                  ],
                },
              ]}
            />
          );
        })}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', top: 0, width: size, height: size },
});
