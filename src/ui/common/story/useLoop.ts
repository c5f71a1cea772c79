import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** Goes from 0 to 1 again and again, from the start whenever the round changes; without a round it rests at 0. */
export function useLoop(duration: number, round: unknown = 1) {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    value.setValue(0);
    if (!round) return undefined;
    const loop = Animated.loop(
      Animated.timing(value, { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true }),
    );
    loop.start();
    return () => loop.stop();
  }, [value, duration, round]);
  return value;
}

/** The style of what turns once in each loop. */
export const turned = (loop: Animated.Value) => ({
  transform: [{ rotate: loop.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) }],
});
