import { Animated, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';
import { PressWeight } from '#/platform/takingPresses';
import { CStyleSheet, TouchableOpacity } from '../primitives';
import { useLoop } from './useLoop';

interface Props {
  arrow: ImageSourcePropType;
  /** Without it they only show that the story goes on. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** So much beyond them a press still counts. */
export const REACH = 40;

/** Two arrows that blink in turn. */
export function NextArrows({ arrow, onPress, style }: Props) {
  const loop = useLoop(1000);
  const blink = (outputRange: number[]) => ({
    opacity: loop.interpolate({ inputRange: [0, 0.5, 1], outputRange }),
  });
  return (
    // Each page has arrows of its own, where those before it were pressed.
    <PressWeight value="light">
      <TouchableOpacity
        // In a browser nothing can be swiped that begins on a disabled button.
        accessibilityRole={onPress && 'button'}
        accessibilityLabel={onPress && '下一页'}
        disabled={!onPress}
        style={[styles.arrows, style]}
        onPress={onPress}
      >
        <Animated.Image source={arrow} style={[size, blink([1, 0.3, 1])]} />
        <Animated.Image source={arrow} style={[size, blink([0.3, 1, 0.3])]} />
      </TouchableOpacity>
    </PressWeight>
  );
}

const size = { width: 33, height: 19 };

const styles = CStyleSheet.create({
  arrows: { alignSelf: 'center', paddingVertical: REACH, paddingHorizontal: 20 },
});
