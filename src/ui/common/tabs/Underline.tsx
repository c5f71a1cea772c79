import { useEffect, useRef } from 'react';
import { Animated, type StyleProp } from 'react-native';
import { useAnimatedValue } from '#/ui/base/theme/hooks';
import { useThemeProps } from '../primitives';
import type { ViewStyle } from '../theme/resolve';

/** Where something begins in a row, and how wide it is. */
export interface Span {
  x: number;
  width: number;
}

interface UnderlineProps {
  /** The tab that the line belongs under. */
  index: number;
  /** Its place; unknown until the tab is measured. */
  span?: Span;
  hidden?: boolean;
  onArrive: () => void;
  style: StyleProp<ViewStyle>;
}

/** A line that glides to another tab, but keeps up at once with a tab that changes its size. */
export function Underline({ index, span, hidden, onArrive, ...props }: UnderlineProps) {
  const { style } = useThemeProps(props);
  const left = useAnimatedValue().current;
  const width = useAnimatedValue().current;
  const shown = useRef<{ index?: number; gliding?: boolean }>({});
  const arrive = useRef(onArrive);
  arrive.current = onArrive;

  const { x: toLeft, width: toWidth } = span ?? {};
  useEffect(() => {
    if (toLeft === undefined || toWidth === undefined) return;
    const { index: before = index, gliding } = shown.current;
    // Bold labels are wider, so the row changes while the line is on its way.
    const glides = gliding || before !== index;
    shown.current = { index, gliding: glides };
    const to = (toValue: number) => ({ toValue, duration: glides ? 200 : 0, useNativeDriver: false });
    const glide = Animated.parallel([Animated.timing(left, to(toLeft)), Animated.timing(width, to(toWidth))]);
    glide.start(({ finished }) => {
      if (!finished) return;
      shown.current.gliding = false;
      arrive.current();
    });
    return () => glide.stop();
  }, [index, toLeft, toWidth, left, width]);

  return hidden ? null : <Animated.View pointerEvents="none" style={[style, { left, width }]} />;
}
