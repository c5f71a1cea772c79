import type { PointerEvent } from 'react-native';

/** Where on the page a finger is. */
export interface TouchPoint {
  pageX: number;
  pageY: number;
}

type Listener = (point: TouchPoint) => void;

/** A view's properties that tell of every touch on it, whoever else handles the touch. */
export const touches = (onStart: Listener, onEnd?: Listener) => ({
  onPointerDown: ({ nativeEvent }: PointerEvent) => onStart(nativeEvent),
  onPointerUp: ({ nativeEvent }: PointerEvent) => onEnd?.(nativeEvent),
});
