import type { GestureResponderEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { Platform } from 'react-native';

const TOUCH_REACH = 10;
const SCROLL_REACH = 50;

/** What a list needs so that a drag on it folds what stands above: up closes it, down opens it. */
export function foldByDrag(setOpen: (isOpen: boolean) => void) {
  // There a list can be pulled beyond its top.
  if (Platform.OS === 'ios')
    return {
      scrollEventThrottle: 16,
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        const { y } = nativeEvent.contentOffset;
        if (Math.abs(y) > SCROLL_REACH) setOpen(y < 0);
      },
    };
  let start = 0;
  return {
    onTouchStart({ nativeEvent }: GestureResponderEvent) {
      start = nativeEvent.touches[0].pageY;
    },
    onTouchMove({ nativeEvent }: GestureResponderEvent) {
      const moved = nativeEvent.touches[0].pageY - start;
      if (Math.abs(moved) > TOUCH_REACH) setOpen(moved > 0);
    },
  };
}
