/*
 * Draws the button that leads to the next page, near the foot of the picture.
 */
import { Animated } from 'react-native';
import { CStyleSheet, TouchableOpacity } from '#/ui/common/primitives';
import { PICTURE_HEIGHT, picture } from './PicturePage';
import { useLoop } from './useLoop';

/** Two arrows that blink in turn. */
export function NextArrows({ onPress }: { onPress: () => void }) {
  const loop = useLoop(1000);
  // Both arrows read one loop with mirrored ranges, so they can't drift apart: halfway the first
  // is at 0.3 and the second at 1.
  const blink = (outputRange: number[]) => ({
    opacity: loop.interpolate({ inputRange: [0, 0.5, 1], outputRange }),
  });
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="下一页"
      style={styles.arrows}
      onPress={onPress}
    >
      <Animated.Image source={picture('next_arrow')} style={[arrow, blink([1, 0.3, 1])]} />
      <Animated.Image source={picture('next_arrow')} style={[arrow, blink([0.3, 1, 0.3])]} />
    </TouchableOpacity>
  );
}

const arrow = { width: 33, height: 19 };
/**
 * Widens the touch area above and below the arrows. `bottom` takes it off again, so the arrows
 * themselves stay at 12% of the picture's height.
 */
const REACH = 40;

const styles = CStyleSheet.create({
  arrows: {
    position: 'absolute',
    alignSelf: 'center',
    bottom: 0.12 * PICTURE_HEIGHT - REACH,
    paddingVertical: REACH,
    paddingHorizontal: 20,
  },
});
