import { useRef, useState } from 'react';
import { type GestureResponderEvent, PanResponder } from 'react-native';

/**
 * Tells where a finger is on a view, from the first touch on. The outer view takes the finger once it moves sideways,
 * and holds it; until then the page can scroll.
 */
export function useFinger(onMove: (x: number, y: number) => void, onTouch?: () => void) {
  const latest = useRef({ onMove, onTouch });
  latest.current = { onMove, onTouch };
  const [handlers] = useState(() => {
    let left = 0;
    let top = 0;
    const follow = ({ nativeEvent }: GestureResponderEvent) =>
      latest.current.onMove(nativeEvent.pageX - left, nativeEvent.pageY - top);
    const inner = {
      onStartShouldSetResponder: () => true,
      onResponderGrant(event: GestureResponderEvent) {
        const { pageX, pageY, locationX, locationY } = event.nativeEvent;
        left = pageX - locationX;
        top = pageY - locationY;
        follow(event);
        latest.current.onTouch?.();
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
