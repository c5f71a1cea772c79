import { useEffect } from 'react';
import { Animated, Easing } from 'react-native';
import { useAnimatedValue } from '../theme/hooks';

interface Marquee {
  /** Of what runs. Nothing moves while it is 0. */
  length: number;
  /** Of the strip that it runs through. */
  width: number;
  /** In points per second. If it isn't above 0, every pass takes `duration`. */
  speed: number;
  duration?: number;
  /** Before the first pass. */
  delay?: number;
  rightwards?: boolean;
}

/** How far a line has run: out of its strip at one end, then in again at the other, over and over. */
export function useMarquee({ length, width, speed, duration = 0, delay = 0, rightwards = false }: Marquee) {
  const offset = useAnimatedValue().current;
  useEffect(() => {
    if (!length || !width) return;
    const [start, end] = rightwards ? [-length, width] : [width, -length];
    const run = (from: number, wait: number) => {
      offset.setValue(from);
      Animated.timing(offset, {
        toValue: end,
        delay: wait,
        duration: speed > 0 ? (Math.abs(end - from) / speed) * 1000 : duration,
        easing: Easing.linear,
        isInteraction: false,
        useNativeDriver: true,
      }).start(({ finished }) => finished && run(start, 0));
    };
    run(0, delay);
    return () => offset.setValue(0);
  }, [offset, length, width, speed, duration, delay, rightwards]);
  return offset;
}
