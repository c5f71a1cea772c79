import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

type Listener = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

/**
 * Properties of a scroll view that tell when it stands still after a finger has moved it. An iPhone reports the end of
 * its run only if it ran on without the finger; where it will stop, it says beforehand.
 */
export const whenAtRest = (
  listener: Listener,
): Record<'onScrollEndDrag' | 'onMomentumScrollEnd', Listener> => ({
  onScrollEndDrag(event) {
    const { contentOffset: place, targetContentOffset: end } = event.nativeEvent;
    if (end && Math.abs(end.x - place.x) < 1 && Math.abs(end.y - place.y) < 1) listener(event);
  },
  onMomentumScrollEnd: listener,
});
