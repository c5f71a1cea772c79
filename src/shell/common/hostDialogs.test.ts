import { expect, onTestFinished, test, vi } from 'vitest';
import { host } from '#/platform/host';
import { toastOnce, toastThen } from './hostDialogs';

test('the step after a toast is taken once it has gone, and at once when another one is in its way', async () => {
  const steps: string[] = [];
  const first = toastThen('提交成功', () => steps.push('first'));
  await toastThen('保存成功', () => steps.push('second'));
  expect(steps).toEqual(['second']);
  // Whoever waits for the toast, to hold back further presses, waits for the step too.
  await first;
  expect(steps).toEqual(['second', 'first']);
});

test('a toast whose end the host never tells holds back later ones only for a while', async () => {
  vi.useFakeTimers();
  const show = vi.spyOn(host.dialogs, 'toast').mockReturnValue(new Promise(() => {}));
  onTestFinished(() => {
    vi.useRealTimers();
    show.mockRestore();
  });
  expect(toastOnce({ msg: '提交成功' })).toBe(true);
  expect(toastOnce({ msg: '保存成功' })).toBe(false);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(toastOnce({ msg: '保存成功' })).toBe(true);
});
