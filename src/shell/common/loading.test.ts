import { expect, test, vi } from 'vitest';
import { host } from '#/platform/host';
import { forgetPresses, takesPress } from '#/platform/presses';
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

test('one indicator covers all that follows from a press', async () => {
  vi.useFakeTimers();
  forgetPresses();
  const show = vi.spyOn(host.dialogs, 'showLoading').mockReturnValue();
  const shownAfter = async (milliseconds: number) => {
    show.mockClear();
    loading.add();
    await vi.advanceTimersByTimeAsync(milliseconds);
    loading.remove();
    return show.mock.calls.length;
  };
  expect(await shownAfter(200)).toBe(0);
  expect(await shownAfter(200)).toBe(0);
  expect(await shownAfter(400)).toBe(1);
  expect(await shownAfter(10)).toBe(1);
  takesPress({ pageX: 200, pageY: 300 });
  expect(await shownAfter(10)).toBe(0);
  expect(await shownAfter(400)).toBe(1);
  await vi.advanceTimersByTimeAsync(200);
  expect(await shownAfter(200)).toBe(0);
  show.mockRestore();
});
