import type { NativeTouchEvent, PointerEvent } from 'react-native';

type Listener = (point: Pick<NativeTouchEvent, 'pageX' | 'pageY'>) => void;

/** A view's properties that tell of every touch on it, whoever else handles the touch. */
export const touches = (onStart: Listener, onEnd?: Listener) => ({
  onPointerDown: ({ nativeEvent }: PointerEvent) => onStart(nativeEvent),
  onPointerUp: ({ nativeEvent }: PointerEvent) => onEnd?.(nativeEvent),
});

/** A view's properties that keep presses from what lies around it. */
export const keepsPress = {
  onStartShouldSetResponder: () => true,
  onClick: (event: { stopPropagation(): void }) => event.stopPropagation(),
};
