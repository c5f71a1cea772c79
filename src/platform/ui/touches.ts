type Listener = () => void;

/** A view's properties that tell of every touch on it, whoever else handles the touch. */
export const touches = (onStart: Listener, onEnd?: Listener) => ({
  onPointerDown: () => onStart(),
  onPointerUp: () => onEnd?.(),
});
