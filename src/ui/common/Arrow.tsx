/*
 * Draws an arrow head from a single view with only its top and right borders, and makes it
 * pressable on request. Colours come from the theme, then the `styles` overrides, then `color`,
 * and `style` comes last, so a `transform` there replaces the rotation.
 */
import {
  type ColorValue,
  type StyleProp,
  StyleSheet,
  type TouchableWithoutFeedbackProps,
  View,
  type ViewStyle,
} from 'react-native';
import { TouchableWithoutFeedback } from '../base/core/touchables';
import { type StyleOverrides, type Theme, useStyles } from './theme/plainStyles';

/**
 * The bordered corner starts out pointing up and to the right, so 45 degrees clockwise makes it
 * point right and 135 makes it point down.
 */
const turns = { right: '45deg', top: '-45deg', bottom: '135deg', left: '-135deg' };

interface ArrowProps extends Omit<TouchableWithoutFeedbackProps, 'style' | 'onPress'> {
  /** Of the square whose corner it is. */
  size: number;
  direction?: keyof typeof turns;
  /** Of its lines. */
  weight?: number;
  color?: ColorValue;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** A chevron: two sides of a square, turned. */
export function Arrow({ size, direction = 'right', weight = 1, color, onPress, ...props }: ArrowProps) {
  const { style, styles: overrides, ...touchable } = props;
  const styles = useStyles(createStyles, overrides);
  const arrow = (
    <View
      style={[
        { width: size, height: size, borderTopWidth: weight, borderRightWidth: weight },
        { transform: [{ rotate: turns[direction] }] },
        direction === 'bottom' && { marginTop: -size / 2 },
        styles.arrow,
        color !== undefined && { borderTopColor: color, borderRightColor: color },
        style,
      ]}
    />
  );
  // Without a handler the bare view is returned, and the other touchable props are dropped.
  if (!onPress) return arrow;
  return (
    <TouchableWithoutFeedback accessibilityRole="button" {...touchable} onPress={onPress}>
      {arrow}
    </TouchableWithoutFeedback>
  );
}

const createStyles = (theme: Theme) =>
  StyleSheet.create({
    arrow: { borderTopColor: theme.$global_base, borderRightColor: theme.$global_base },
  });
