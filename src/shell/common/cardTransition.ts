import type { StackCardStyleInterpolator, StackNavigationOptions } from '@react-navigation/stack';
import { Animated, Platform } from 'react-native';

/** Android: the new card slides in from the right edge, the one beneath moves left and fades at the end. */
const slideAndFade: StackCardStyleInterpolator = ({ current, next, inverted, layouts }) => {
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

/** How an app's pages come and go; the colour shows behind a page that hasn't been drawn yet. */
export const cardOptions = (backgroundColor: string): StackNavigationOptions => ({
  gestureDirection: 'horizontal',
  gestureEnabled: true,
  // Further in, strips that lie at the left edge are pulled back.
  gestureResponseDistance: 20,
  cardStyle: { backgroundColor },
  ...(Platform.OS === 'android'
    ? { cardStyleInterpolator: slideAndFade }
    : { animation: 'slide_from_right' }),
});
