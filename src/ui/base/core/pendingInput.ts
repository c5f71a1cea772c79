import { useEffect, useRef, useState } from 'react';

const waiting = new Set<() => void>();

/** Ends the typing in all fields and sends their texts; tells whether there were any. */
function flushPendingInput() {
  const sends = [...waiting];
  for (const send of sends) send();
  return sends.length > 0;
}

/**
 * Sends a typed text when the user pauses, and again as done when he leaves the field or presses something, or when
 * the field is gone.
 */
export function usePendingInput(send: (text: string, isDone: boolean) => void, pause: number) {
  const latest = useRef(send);
  latest.current = send;
  const [pending] = useState(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let text = '';
    const flush = () => {
      if (!waiting.has(flush)) return;
      drop();
      latest.current(text, true);
    };
    const drop = () => {
      clearTimeout(timer);
      waiting.delete(flush);
    };
    const hold = (typed: string, ms: number) => {
      clearTimeout(timer);
      text = typed;
      waiting.add(flush);
      timer = setTimeout(() => latest.current(text, false), ms);
    };
    return { flush, drop, hold };
  });
  useEffect(() => pending.flush, [pending]);
  return { ...pending, hold: (text: string) => pending.hold(text, pause) };
}

/**
 * The press handler of a touchable. A number typed just before the press reaches its owner first, and the handler
 * that then runs is the one drawn with that number.
 */
export function usePress<Args extends unknown[]>(onPress?: (...args: Args) => void) {
  const latest = useRef(onPress);
  latest.current = onPress;
  return (
    onPress &&
    ((...args: Args) => {
      if (flushPendingInput()) setTimeout(() => latest.current?.(...args));
      else onPress(...args);
    })
  );
}
