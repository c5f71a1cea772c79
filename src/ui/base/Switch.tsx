/*
 * Draws a switch whose knob position and colours all derive from one animated value between 0 and
 * 1. A press or a new `status` starts a slide, and a ref keeps the side the knob is heading for,
 * while the `on` state follows only on arrival. Presses report through `onChange` at that point;
 * moves that come from `status` report nothing. An owner that passes `onPress` gets the press
 * instead and moves the switch by `status`.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchableWithoutFeedback } from './core/touchables';
import type { ThemeNew } from './theme';
import { useAnimatedValue, useStyleNew, useThemeNew } from './theme/hooks';
import type { StyleOverrides } from './theme/mergeStyles';

const createStyles = (theme: ThemeNew) => ({
  switchWrapper: {
    flexDirection: 'row',
    alignItems: 'center',
    position: 'relative',
    borderWidth: 1,
    padding: theme.switch_padding,
  } satisfies ViewStyle,
  switchBtn: { backgroundColor: theme.text_color_revert, opacity: 1 },
  maskStyle: {
    position: 'absolute',
    top: 0,
    left: 0,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  } satisfies ViewStyle,
});

/** Colours can't be left to the native driver. */
const animate = (toValue: 0 | 1) => (value: Animated.Value) =>
  Animated.timing(value, {
    toValue,
    duration: 225,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: false,
  });

/**
 * Both return an animation that hasn't started; the caller starts it and learns of its end there.
 */
export const openAnimated = animate(1);
export const closeAnimated = animate(0);

export interface SwitchProps {
  /** The switch follows its changes; it also moves by itself when it is pressed. */
  status?: boolean;
  /** Told when the knob has arrived. */
  onChange?: (on: boolean) => void;
  /** Takes the press: only a new `status` moves the switch then. */
  onPress?: () => void;
  /**
   * Stops presses and lays a half-white mask over the switch. A new `status` still moves it.
   */
  disabled?: boolean;
  /** Of the knob. */
  size?: number;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

export function Switch({ status = false, disabled = false, size = 28, ...props }: SwitchProps) {
  const theme = useThemeNew();
  const styles = useStyleNew(createStyles, props.styles);
  // Feeds `aria-checked`, so the switch counts as checked only once the knob is there.
  const [on, setOn] = useState(status);
  // Starts at the end that fits `status`, so nothing moves at first.
  const value = useAnimatedValue(Number(status)).current;
  /** Where the knob is or is on its way to. */
  const heading = useRef(status);
  // A report comes 225 ms after its press. Through the ref it reaches the callback of the latest
  // render, not the one of the press.
  const latest = useRef(props.onChange);
  latest.current = props.onChange;

  // `heading` must be set before the start: starting stops a running animation on the same value,
  // whose callback then runs and has to see that it was overtaken. Both callers pass the opposite
  // of `heading`, so a stopped move can't take itself for the new one.
  const slide = (to: boolean, arrived?: () => void) => {
    heading.current = to;
    (to ? openAnimated : closeAnimated)(value).start(() => {
      // Sent back half-way, the knob has arrived nowhere.
      if (heading.current !== to) return;
      setOn(to);
      arrived?.();
    });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a press moves the switch away from its status
  useEffect(() => {
    // When an owner answers a report of true with `status` true, the knob already heads there and
    // must not slide again.
    if (status !== heading.current) slide(status);
  }, [status]);
  const press = () => {
    // Taken from `heading`, not from `on`, which lags behind during a slide; so a press half-way
    // turns the knob round.
    const to = !heading.current;
    if (props.onPress) props.onPress();
    else slide(to, () => latest.current?.(to));
  };

  const height = size + 4;
  // The theme's width belongs to a height of 32 and scales with it. With 52 and a size of 12, the
  // height is 16, the width 26 and the knob's way 26 - 12 - 5 = 9.
  const width = (theme.switch_width / 32) * height;
  const ground = value.interpolate({
    inputRange: [0, 1],
    outputRange: [theme.page_bg_color, theme.primary_color],
  });
  const translateX = value.interpolate({ inputRange: [0, 1], outputRange: [0, width - size - 5] });
  return (
    <View style={{ position: 'relative' }}>
      <TouchableWithoutFeedback
        accessibilityRole="switch"
        aria-checked={on}
        disabled={disabled}
        testID={props.testID}
        onPress={press}
      >
        <Animated.View
          style={[
            styles.switchWrapper,
            { height, width, borderRadius: width },
            { backgroundColor: ground, borderColor: ground },
            props.style,
          ]}
        >
          <Animated.View
            style={[
              styles.switchBtn,
              { width: size, height: size, borderRadius: size, transform: [{ translateX }] },
              { boxShadow: '0px 2px 2px rgba(0, 0, 0, 0.1)' },
            ]}
          />
        </Animated.View>
      </TouchableWithoutFeedback>
      {disabled && (
        <View style={[styles.maskStyle, { width: width + 1, height: height + 1, borderRadius: width + 1 }]} />
      )}
    </View>
  );
}
