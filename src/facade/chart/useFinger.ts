import { useRef, useState } from 'react';
import { type GestureResponderEvent, PanResponder } from 'react-native';

/**
 * Tells where a finger is on a view, from the first touch on. The outer view takes the finger once it moves sideways,
 * and holds it; until then the page can scroll.
 */
export function useFinger(onMove: (x: number) => void) {
  const latest = useRef(onMove);
  latest.current = onMove;
  const [handlers] = useState(() => {
    let left = 0;
    const follow = ({ nativeEvent }: GestureResponderEvent) => latest.current(nativeEvent.pageX - left);
    const inner = {
      onStartShouldSetResponder: () => true,
      onResponderGrant(event: GestureResponderEvent) {
        left = event.nativeEvent.pageX - event.nativeEvent.locationX;
        follow(event);
      },
    };
    const outer = PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > Math.max(Math.abs(dy), 3),
      onPanResponderTerminationRequest: () => false,
      onPanResponderMove: follow,
    }).panHandlers;
    return { inner, outer };
  });
  return handlers;
}
