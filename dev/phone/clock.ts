interface Timer {
  time: number;
  action: () => void;
  /** For one that repeats. */
  every?: number;
}

/** A phone's time. It stands still until a check lets it pass, and then runs as fast as the machine can. */
export function createClock() {
  const timers = new Map<number, Timer>();
  let now = Date.now();
  let lastId = 0;

  function after(delay: number, action: () => void) {
    timers.set(++lastId, { time: now + (delay || 0), action });
    return lastId;
  }
  function every(delay: number, action: () => void) {
    timers.set(++lastId, { time: now + (delay || 0), action, every: Math.max(delay || 0, 1) });
    return lastId;
  }

  /** Goes on to the next timer that is due until then, and runs it. */
  function step(end: number) {
    let [id, next] = [0, undefined as Timer | undefined];
    for (const [other, timer] of timers) {
      if (timer.time <= end && !(next && next.time <= timer.time)) [id, next] = [other, timer];
    }
    now = Math.max(now, next?.time ?? end);
    if (!next) return false;
    timers.delete(id);
    if (next.every) timers.set(id, { ...next, time: now + next.every });
    next.action();
    return true;
  }

  return { now: () => Math.floor(now), after, every, stop: (id: number) => void timers.delete(id), step };
}

export type Clock = ReturnType<typeof createClock>;
