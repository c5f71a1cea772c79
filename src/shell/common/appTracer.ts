import { createQueue } from '#/platform/queue';
import { type AppTracer, shared } from '#/platform/shared';
import { pagesDrawn } from './loadingPages';

const starts = new Map<AppTracer, Promise<unknown>>();
let latest: AppTracer | undefined;

/**
 * The tracer of one app. It starts with the first module of the app that opens; reports wait for that, and for the page
 * that they tell of, each of them once and in their order.
 */
export function appTracer(tracer: AppTracer, init: () => Promise<unknown>) {
  const inTurn = createQueue();
  function start() {
    const starting = starts.get(tracer) ?? init().catch(() => undefined);
    starts.set(tracer, starting);
    return starting;
  }
  /** A module's first page is told of in the same moment as the module comes to the top, and may come first. */
  async function ready() {
    await start();
    if (latest === tracer) shared.tracer = tracer;
  }
  return {
    /** Clicks belong to the app whose module is on top. */
    takeOver() {
      latest = tracer;
      return ready();
    },
    report: (send: () => void) =>
      inTurn(async () => {
        await ready();
        await pagesDrawn();
        send();
      }),
  };
}

export const forgetTracers = () => starts.clear();
