/*
 * Shows a number as text and runs an animation whose listener rewrites that text at each step. It
 * starts on mount or through the handle; a new `finalValue` alone starts nothing.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type StyleProp } from 'react-native';
import { useMount, useUnmount } from '#/ui/base/theme/hooks';
import { Text } from '../primitives';
import type { TextStyle } from '../theme/resolve';

export interface CountUpHandle {
  startAnimation: () => void;
}

export interface CountUpProps {
  finalValue: number;
  startValue?: number;
  /** In ms. */
  duration?: number;
  /** Decimals. */
  toFixed?: number;
  /** Counts as soon as it is there. */
  autoAnimating?: boolean;
  /** Never counts again. */
  loadOneTime?: boolean;
  style?: StyleProp<TextStyle>;
  ref?: Ref<CountUpHandle>;
}

/** A number that counts up to its value. */
export function CountUp(props: CountUpProps) {
  const { startValue = 0, duration = 1000, toFixed = 0, loadOneTime = true, style, ref } = props;
  // This isn't passed through `toFixed`: with two decimals it reads "0" until the first step
  // writes "0.00".
  const first = String(startValue);
  const [text, setText] = useState(first);
  const count = useRef<Animated.CompositeAnimation>(undefined);

  const startAnimation = () => {
    // The text itself tells whether it has counted: once it differs from the first one, further
    // calls do nothing.
    if (loadOneTime && text !== first) return;
    // Two running counts would overwrite each other's text.
    count.current?.stop();
    const value = new Animated.Value(startValue);
    value.addListener(now => setText(now.value.toFixed(toFixed)));
    count.current = Animated.timing(value, { toValue: props.finalValue, duration, useNativeDriver: false });
    count.current.start();
  };
  // Without a dependency list the handle is renewed at each render, so a call sees the current
  // text and `finalValue`.
  useImperativeHandle(ref, () => ({ startAnimation }));

  useMount(() => props.autoAnimating && startAnimation());
  useUnmount(() => count.current?.stop());

  return <Text style={style}>{text}</Text>;
}
