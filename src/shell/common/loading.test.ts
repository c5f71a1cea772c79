import { expect, test, vi } from 'vitest';
import { loading } from './loading';

test('what loads unasked is quiet to its end, and leaves the indicator to what a press asks meanwhile', async () => {
  vi.useFakeTimers();
  const isAwaited: Record<string, boolean> = {};
  const request = (name: string) =>
    loading.request(async quietLoad => {
      isAwaited[name] = !quietLoad;
      await new Promise(resolve => setTimeout(resolve, 100));
    });
  const load = loading.quietly(async () => {
    await Promise.resolve('a position');
    await Promise.all([request('rows'), request('sums')]);
    await request('names');
  });
  await vi.advanceTimersByTimeAsync(50);
  request('pressed meanwhile');
  await vi.advanceTimersByTimeAsync(100);
  request('pressed again');
  await vi.runAllTimersAsync();
  await load;
  request('pressed later');
  expect(isAwaited).toEqual({
    rows: false,
    sums: false,
    names: false,
    'pressed meanwhile': true,
    'pressed again': true,
    'pressed later': true,
  });
});
