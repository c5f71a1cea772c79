/*
 * Opens a real menu in the browser and checks where the bubble lands and what is reported, in
 * which order. Each test starts with `menu`, which presses the trigger, waits for the opening to
 * be reported and returns the measured boxes.
 */
import { Text, View } from 'react-native';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { screen } from '#dev/testing';
import type { Placement } from '../core/anchored';
import { PortalHost } from '../popup/portal';
import { Popover } from './Popover';
import { PopoverItem } from './PopoverItem';

/**
 * Visibility changes and row presses share one list, so that their order can be checked. `menu`
 * empties it for each test.
 */
const told: unknown[] = [];

async function menu(
  placement?: Placement,
  alignItems: 'flex-start' | 'flex-end' = 'flex-end',
  padding = 100,
) {
  told.length = 0;
  const view = await screen(
    <PortalHost>
      <View style={{ padding, alignItems }}>
        <Popover
          placement={placement}
          onVisibleChange={visible => told.push(visible)}
          overlay={[
            <PopoverItem key="a" text="扫一扫" onPress={() => told.push('scan')} />,
            false,
            <PopoverItem key="b" text="搜索全部订单" />,
          ]}
        >
          <Text testID="trigger">更多</Text>
        </Popover>
      </View>
    </PortalHost>,
  );
  const trigger = view.getByTestId('trigger');
  await trigger.click();
  // Opening reports `true` twice, once when the size is known and once from the popup's `onOpen`.
  // The tests skip both with `slice(2)`.
  await expect.poll(() => told).toEqual([true, true]);
  const box = (element: Element) => element.getBoundingClientRect();
  const row = view.getByText('扫一扫');
  // `element()` throws until the row is there, hence the retries. The box measured is two levels
  // above the text.
  const rows = (await vi.waitFor(() => row.element())).parentElement?.parentElement as Element;
  return { view, row, bubble: box(rows), anchor: box(trigger.element()) };
}

test('opens under its trigger; a row reports its press and closes the menu', async () => {
  const { view, row, bubble, anchor } = await menu();
  expect(bubble.right).toBeCloseTo(anchor.right, 0);
  expect(bubble.top).toBeCloseTo(anchor.bottom + 8, 0);
  await row.click();
  expect(told.slice(2)).toEqual(['scan', false]);
  await expect.element(view.getByText('扫一扫')).not.toBeInTheDocument();
});

test('near an edge the menu opens to the side that has room for it', async () => {
  // The trigger starts 8 from the left edge, so a wider menu that kept the right edges level would
  // stick out. The left edges are level instead.
  const { bubble, anchor } = await menu('bottomRight', 'flex-start', 8);
  expect(bubble.left).toBeCloseTo(anchor.left, 0);
  expect(bubble.top).toBeGreaterThan(anchor.bottom);
});

test('is placed by its size, and a press beside it only closes it', async () => {
  const { bubble, anchor, row } = await menu('left');
  expect(bubble.right).toBeCloseTo(anchor.left - 8, 0);
  expect(bubble.top + bubble.height / 2).toBeCloseTo(anchor.top + anchor.height / 2, 0);
  // This point is clear of both trigger and bubble, so `false` comes without a `scan`.
  await userEvent.click(document.body, { position: { x: 20, y: 700 } });
  await expect.element(row).not.toBeInTheDocument();
  expect(told.slice(2)).toEqual([false]);
});
