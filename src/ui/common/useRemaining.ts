import { useEffect, useReducer } from 'react';

/** The milliseconds left until a moment, which stands in seconds since 1970. They run down by the second, to 0. */
export function useRemaining(end?: number | string) {
  const moment = Number(end) * 1000;
  const [, tick] = useReducer((ticks: number) => ticks + 1, 0);

  useEffect(() => {
    if (!(Date.now() < moment)) return;
    const timer = setInterval(() => {
      tick();
      if (Date.now() >= moment) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [moment]);

  return Math.max(moment - Date.now(), 0) || 0;
}
