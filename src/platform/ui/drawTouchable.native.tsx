import { Pressable, type TouchableOpacityProps } from 'react-native';

/**
 * The framework's own touchable keeps an animation ready for each press to come, which costs more than all else in a
 * list's rows.
 */
export function drawTouchable({ activeOpacity = 0.2, delayPressIn, style, ...props }: TouchableOpacityProps) {
  const { disabled, focusable, onPress } = props;
  const dims = activeOpacity !== 1 && !disabled;
  return (
    <Pressable
      {...props}
      focusable={focusable !== false && !!onPress && !disabled}
      unstable_pressDelay={delayPressIn}
      style={dims ? ({ pressed }) => (pressed ? [style, { opacity: activeOpacity }] : style) : style}
    />
  );
}
