import { useContext, useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, PanResponder } from 'react-native';
import { HoldPage } from '#/platform/ui/HoldPage';

/**
 * Tells where a finger is on a view, from the first touch on. The outer view takes the finger once it moves sideways,
 * and holds it; until then the page can scroll.
 */
export function useFinger(onMove: (x: number, y: number) => void, onTouch?: () => void) {
  const hold = useContext(HoldPage);
  const latest = useRef({ onMove, onTouch, hold });
  latest.current = { onMove, onTouch, hold };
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
      onPanResponderGrant: () => latest.current.hold(true),
      onPanResponderMove: follow,
      onPanResponderRelease: () => latest.current.hold(false),
      onPanResponderTerminate: () => latest.current.hold(false),
    }).panHandlers;
    return { inner, outer };
  });
  // Nobody lets go of a chart that has gone under the finger.
  useEffect(() => () => latest.current.hold(false), []);
  return handlers;
}
