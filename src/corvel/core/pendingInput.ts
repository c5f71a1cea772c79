import { useEffect, useRef, useState } from 'react';

const waiting = new Set<() => void>();

/** Sends the typed texts that still wait for a pause; tells whether there were any. */
export function flushPendingInput() {
  const sends = [...waiting];
  for (const send of sends) send();
  return sends.length > 0;
}

/** Holds typed texts back until the user pauses, leaves the field, presses something or the field is gone. */
export function usePendingInput(send: (text: string) => void, pause: number) {
  const latest = useRef(send);
  latest.current = send;
  const [pending] = useState(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let text = '';
    const flush = () => {
      if (!waiting.has(flush)) return;
      drop();
      latest.current(text);
    };
    const drop = () => {
      clearTimeout(timer);
      waiting.delete(flush);
    };
    const hold = (typed: string, ms: number) => {
      clearTimeout(timer);
      text = typed;
      waiting.add(flush);
      timer = setTimeout(flush, ms);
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
