/*
 * Builds view properties from touch events, which reach a view even when another one handles the
 * press.
 */
import type { GestureResponderEvent, NativeTouchEvent } from 'react-native';

type Listener = (point: Pick<NativeTouchEvent, 'pageX' | 'pageY'>) => void;

export const touches = (onStart: Listener, onEnd?: Listener) => ({
  onTouchStart: ({ nativeEvent }: GestureResponderEvent) => onStart(nativeEvent),
  onTouchEnd: ({ nativeEvent }: GestureResponderEvent) => onEnd?.(nativeEvent),
});

/**
 * Being the responder keeps the press from views around it.
 */
export const keepsPress = { onStartShouldSetResponder: () => true };
