/*
 * Renders the row, the badge and the counting number in a browser and checks what can be seen and
 * pressed there. Sizes and edges are read from the laid-out elements, on a screen 375 wide. The
 * last test also takes hold of the clock, to stop a count at its start.
 */
import { createRef } from 'react';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { View } from '../primitives';
import { CellRow } from './CellRow';
import { CountBadge } from './CountBadge';
import { CountUp, type CountUpHandle } from './CountUp';

/**
 * The address begins with "http", which makes the row treat it as a picture.
 */
const picture = `${location.origin}/face.png`;

test('a row and its icon are pressed apart', async () => {
  const row = vi.fn();
  const icon = vi.fn();
  const view = await screen(
    <>
      <CellRow title="任务" icon="ic_help" arrow arrowText="查看更多" onPress={row} onIconPress={icon} />
      <CellRow title="头像" icon={picture} />
    </>,
  );
  await view.getByText('查看更多').click();
  // The icon has no text to find it by, so its drawing's parent is clicked. One call each shows
  // that this press didn't reach the row too.
  document.querySelector('svg')?.parentElement?.click();
  expect([row.mock.calls.length, icon.mock.calls.length]).toEqual([1, 1]);
  // The hint ends where the arrow begins: 375 less the row's padding of 16 and the arrow's 12 is
  // 347.
  expect(view.getByText('查看更多').element().getBoundingClientRect().right).toBe(375 - 16 - 12);
  // The browser lists what it has requested, so an entry proves the loading was tried, whether or
  // not the picture exists.
  await expect.poll(() => performance.getEntriesByName(picture)).not.toHaveLength(0);
});

test('a long title leaves the hint its room', async () => {
  const view = await screen(<CellRow title={'今日任务'.repeat(9)} arrow arrowText="查看更多" />);
  await expect.element(view.getByText('查看更多')).toBeVisible();
  const [title, hint] = ['今日任务', '查看更多'].map(text =>
    view.getByText(text).element().getBoundingClientRect(),
  );
  expect(title.right).toBeLessThanOrEqual(hint.left);
  expect(hint.right).toBe(375 - 16 - 12);
});

test.each([
  [5, '5', 14],
  [42, '42', 17],
  ['120', '99+', 24],
  ['new', 'new', 24],
  [0, '', 0],
  ['', '', 0],
])('a badge for %j shows "%s"', async (value, text, width) => {
  const view = await screen(
    <View testID="corner" style={{ alignItems: 'flex-start' }}>
      <CountBadge value={value} />
    </View>,
  );
  const corner = view.getByTestId('corner');
  // Being in the document is enough here, as a badge for 0 has no width and couldn't pass as
  // visible.
  await expect.element(corner).toBeInTheDocument();
  const pill = corner.element().children[0].children[0];
  expect([pill.textContent, pill.getBoundingClientRect().width]).toEqual([text, width]);
});

test('a number counts up once, or whenever it is asked to', async () => {
  const once = createRef<CountUpHandle>();
  const again = createRef<CountUpHandle>();
  const view = await screen(
    <>
      <CountUp ref={once} finalValue={1234} duration={200} autoAnimating />
      <CountUp ref={again} finalValue={12.5} duration={200} toFixed={2} loadOneTime={false} />
    </>,
  );
  await expect.element(view.getByText('0', { exact: true })).toBeVisible();
  await expect.element(view.getByText('1234')).toBeVisible();
  again.current?.startAnimation();
  // The first count must have ended before the clock is stopped below.
  await expect.element(view.getByText('12.50')).toBeVisible();
  // It counts by the clock, which could pass the end before the test looks.
  vi.useFakeTimers({ toFake: ['Date'] });
  // This one already shows "1234" instead of its first text "0", so the call must do nothing.
  once.current?.startAnimation();
  again.current?.startAnimation();
  await expect.element(view.getByText('0.00')).toBeVisible();
  // Had it begun again, it would now stand at "0" like the other, because time doesn't move.
  expect(view.getByText('1234').query()).not.toBeNull();
  // 200 ms is the whole duration, so the next step lands on the final value.
  vi.setSystemTime(Date.now() + 200);
  await expect.element(view.getByText('12.50')).toBeVisible();
});
