import type { GestureResponderEvent } from 'react-native';
import type { TouchPoint } from './touches';

type Listener = (point: TouchPoint) => void;

export const touches = (onStart: Listener, onEnd?: Listener) => ({
  onTouchStart: ({ nativeEvent }: GestureResponderEvent) => onStart(nativeEvent),
  onTouchEnd: ({ nativeEvent }: GestureResponderEvent) => onEnd?.(nativeEvent),
});
