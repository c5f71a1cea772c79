import { Animated, Easing } from 'react-native';

const animate =
  (toValue: 0 | 1) =>
  (value: Animated.Value, duration = 300) =>
    Animated.timing(value, { toValue, duration, easing: Easing.out(Easing.cubic), useNativeDriver: true });

/** Each drives the value to 1 or 0; the completion callback also runs when another animation takes over. */
export const fadeIn = animate(1);
export const fadeOut = animate(0);
export const slideIn = fadeIn;
export const slideOut = fadeOut;
