/*
 * Checks when the step after a toast runs. The first step waits for its toast to close; the second
 * runs at once, because the first toast is still up, and so comes first in the list.
 */
import { expect, test, vi } from 'vitest';
import { toastThen } from './hostDialogs';

test('the step after a toast is taken once it has gone, and at once when another one is in its way', async () => {
  const steps: string[] = [];
  toastThen('提交成功', () => steps.push('first'));
  toastThen('保存成功', () => steps.push('second'));
  expect(steps).toEqual(['second']);
  await vi.waitFor(() => expect(steps).toEqual(['second', 'first']));
});
