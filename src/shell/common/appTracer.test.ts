/*
 * Plays two tracers against the one shared slot, with a driver start that the test holds open, to
 * pin down how often an app starts, what its reports wait for and whose tracer ends up shared.
 */
import { afterEach, expect, test } from 'vitest';
import { type AppTracer, shared } from '#/platform/shared';
import { appTracer, forgetTracers } from './appTracer';

afterEach(() => {
  shared.tracer = undefined;
  forgetTracers();
});

test('each app starts its own tracer once; reports wait for it, and clicks go to the app on top', async () => {
  const [driver, sales] = [{}, {}] as AppTracer[];
  const told: string[] = [];
  let recordsAreRead = (_failure: Error) => {};
  const below = appTracer(driver, () => {
    told.push('driver starts');
    return new Promise((_, reject) => {
      recordsAreRead = reject;
    });
  });
  const above = appTracer(sales, async () => told.push('sales start'));

  const slow = [
    below.takeOver(),
    below.report(() => told.push('first')),
    below.report(() => told.push('second')),
  ];
  await above.takeOver();
  await above.takeOver();
  expect(shared.tracer).toBe(sales);

  // A start that fails counts as over, so the waiting reports go out; driver isn't the latest any
  // more and leaves the slot to sales.
  recordsAreRead(new Error('no records'));
  await Promise.all(slow);
  expect(told).toEqual(['driver starts', 'sales start', 'first', 'second']);
  expect(shared.tracer).toBe(sales);

  // The module's first page is told of before the module has come to the top.
  let reportedTo: AppTracer | undefined;
  // takeOver marks driver as the latest before this report's wait for the start is over, so the
  // report finds it shared.
  const view = below.report(() => {
    reportedTo = shared.tracer;
  });
  await below.takeOver();
  await view;
  expect(reportedTo).toBe(driver);
});
