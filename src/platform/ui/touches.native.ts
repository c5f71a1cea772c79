type Listener = () => void;

export const touches = (onStart: Listener, onEnd?: Listener) => ({
  onTouchStart: () => onStart(),
  onTouchEnd: () => onEnd?.(),
});
