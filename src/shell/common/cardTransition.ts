import type { StackCardStyleInterpolator } from '@react-navigation/stack';
import { Animated } from 'react-native';

/** Android: the new card slides in from the right edge, the one beneath moves left and fades at the end. */
export const slideAndFade: StackCardStyleInterpolator = ({ current, next, inverted, layouts }) => {
  const { width } = layouts.screen;
  const clamped = { inputRange: [0, 1], extrapolate: 'clamp' as const };
  const own = current.progress.interpolate({ ...clamped, outputRange: [0, 1] });
  const above = next?.progress.interpolate({ ...clamped, outputRange: [0, 1] });
  const slideIn = current.progress.interpolate({ ...clamped, outputRange: [width, 0] });
  const makeRoom = next?.progress.interpolate({ ...clamped, outputRange: [0, -0.3 * width] });
  const opacity = above
    ? Animated.add(own, above).interpolate({
        inputRange: [0, 0.1, 0.8, 1.1, 1.9, 2],
        outputRange: [0, 1, 1, 1, 1, 0],
      })
    : 1;
  return {
    cardStyle: {
      opacity,
      transform: [
        { translateX: Animated.multiply(slideIn, inverted) },
        { translateX: makeRoom ? Animated.multiply(makeRoom, inverted) : 0 },
      ],
    },
  };
};
