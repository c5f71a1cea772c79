/*
 * Runs a count-down on a fake clock and checks its text before, during and after the end.
 */
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Timeout } from './Timeout';

test('a count-down counts all hours and stands still at its end', async () => {
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'], now: 0 });
  // In seconds: 3725 is 1:02:05, and 99 hours more make 100:02:05.
  const view = await screen(<Timeout endTime={3725 + 99 * 3600} title="" />);
  const shows = (text: string) => expect.poll(() => view.element().textContent).toBe(text);
  await shows('100:02:05');
  await expect.poll(() => vi.getTimerCount()).toBe(1);
  // Leaves 100:01:59.5, of which the half second isn't shown.
  vi.advanceTimersByTime(5500);
  await shows('100:01:59');
  // Jumps past the end, where the timer must be gone too.
  vi.setSystemTime(101 * 3600 * 1000);
  vi.advanceTimersByTime(1000);
  await shows('00:00:00');
  expect(vi.getTimerCount()).toBe(0);
});
