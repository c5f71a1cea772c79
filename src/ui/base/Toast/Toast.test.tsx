/*
 * Shows toasts over a pressable page and checks what is seen, which presses reach the page and
 * when the toast goes. Each test first renders the page with its portal host, then calls the
 * static methods of `Toast`.
 */
import { Text, TouchableOpacity } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { screen } from '#dev/testing';
import { PortalHost, PortalRef } from '../popup/portal';
import { Toast } from './Toast';

const press = vi.fn();
afterEach(() => {
  press.mockReset();
});

async function page() {
  const view = await screen(
    <PortalHost>
      <TouchableOpacity onPress={press} style={{ flex: 1 }}>
        <Text>page</Text>
      </TouchableOpacity>
    </PortalHost>,
  );
  // The host has to be in place before a test shows its first toast.
  await expect.poll(() => PortalRef.current).not.toBeNull();
  return view;
}
/**
 * Clicks a point and not an element, so whatever lies on top there takes the press: the page, or a
 * toast with a mask.
 */
const pressMiddle = () => userEvent.click(document.body, { position: { x: 187, y: 406 } });

test('a message shows over the page, lets presses through and goes after its time', async () => {
  const view = await page();
  // Only `setTimeout` stands still; other clocks, such as animation frames, run on.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  Toast.msg('已保存');
  // One millisecond short of the default 3000, so the toast must still be there; the single
  // millisecond further down completes the time.
  vi.advanceTimersByTime(2999);
  await expect.element(view.getByText('已保存')).toBeVisible();
  // The press misses the timers that stand still.
  vi.spyOn(console, 'error').mockReturnValue();
  await pressMiddle();
  expect(press).toHaveBeenCalledOnce();
  vi.advanceTimersByTime(1);
  await expect.element(view.getByText('已保存')).not.toBeInTheDocument();
});

test('a masked indicator keeps presses from the page until it is hidden, and can become a success', async () => {
  const view = await page();
  const key = await Toast.loading('提交中', 0, true);
  await pressMiddle();
  expect(press).not.toHaveBeenCalled();
  // The same key changes the toast in place, so the old text has to go without a call to hide it.
  await Toast.update(key, { type: 'success', content: '已提交' });
  await expect.element(view.getByText('已提交')).toBeVisible();
  await expect.element(view.getByText('提交中')).not.toBeInTheDocument();
  Toast.hide(key);
  await expect.element(view.getByText('已提交')).not.toBeInTheDocument();
  await pressMiddle();
  expect(press).toHaveBeenCalledOnce();
});

test.each([
  ['top', 0.2],
  ['bottom', 0.7],
] as const)('a toast at the %s begins at its part of the window', async (position, part) => {
  const view = await page();
  Toast.msg('提示', 0, false, position);
  // The text's parent is the bubble, whose top is the layer's top padding: in a window 800 high,
  // 160 for `top` and 560 for `bottom`.
  const bubble = (await vi.waitFor(() => view.getByText('提示').element())).parentElement as HTMLElement;
  expect(bubble.getBoundingClientRect().top).toBeCloseTo(window.innerHeight * part, 0);
  Toast.hideAll();
  await expect.element(view.getByText('提示')).not.toBeInTheDocument();
});
