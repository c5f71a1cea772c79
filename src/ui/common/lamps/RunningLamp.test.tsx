/*
 * Runs the lamp in a browser on a faked clock and looks at what its strip shows. Tests of rolling
 * notices draw the lamp, wait until a text is there, and then move the clock by one notice and one
 * move at a time. The line that runs sideways and the strip's width are checked by positions
 * instead.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { RunningLamp } from '../RunningLamp';

beforeEach(() => {
  // Only these are faked. Layout and idle callbacks of the browser go on in real time.
  const toFake = [
    'setTimeout',
    'clearTimeout',
    'requestAnimationFrame',
    'cancelAnimationFrame',
    'Date',
  ] as const;
  vi.useFakeTimers({ toFake: [...toFake] });
});

const notices = ['今日提前收车', { label: '请带齐证件' }, '雨天慢行'];
/** One notice and one move take half a minute. */
const lamp = { height: 20, delay: 20_000, duration: 10_000 };

/** What the strip shows at its start. */
const shown = () => document.elementFromPoint(5, 10)?.textContent;
async function draw(element: React.ReactElement) {
  const view = await screen(element);
  await expect.poll(shown).toBeTruthy();
  return view;
}
async function rollOn() {
  // What the browser has drawn starts to wait for its next move a little later.
  await expect.poll(() => vi.getTimerCount()).toBeGreaterThan(0);
  // The wait of 20,000 ms and the move of 10,000 ms make 30,000; the other 100 let the last frame
  // of the move pass.
  vi.advanceTimersByTime(30_100);
}

// Downwards the lamp begins with the last notice and goes backwards. Both orders run past the end
// of the list to show that it starts over.
test.each<['up' | 'down', string[]]>([
  ['up', ['今日提前收车', '请带齐证件', '雨天慢行', '今日提前收车', '请带齐证件']],
  ['down', ['雨天慢行', '请带齐证件', '今日提前收车', '雨天慢行']],
])('notices roll %s one after the other without end', async (direction, order) => {
  await draw(<RunningLamp data={notices} direction={direction} {...lamp} />);
  for (const notice of order) {
    await expect.poll(shown).toBe(notice);
    await rollOn();
  }
});

test('a press tells the notice, also on the copy of the first one', async () => {
  const onClick = vi.fn();
  await draw(
    <RunningLamp
      data={['今日提前收车', '雨天慢行']}
      {...lamp}
      renderEnd={(_, index) => <Text>{` 第${index + 1}条`}</Text>}
      onClick={onClick}
    />,
  );
  await rollOn();
  await expect.poll(shown).toBe('雨天慢行');
  // This stops about half a second before the second move ends, while the copy of the first notice
  // is still sliding in after the last one.
  vi.advanceTimersByTime(30_000 - 500);
  await expect.poll(shown).toBe('今日提前收车');
  // The same text is there twice, so the press goes to whatever lies at that point. It has to
  // report index 0, not the place of the copy.
  (document.elementFromPoint(5, 10) as HTMLElement).click();
  expect(onClick.mock.calls).toEqual([['今日提前收车', 0]]);
});

function Changing() {
  const [data, change] = useState(['一', '二', '三', '四']);
  // Every render hands over a new array, so the lamp can't tell a change by identity.
  return (
    <>
      <RunningLamp data={[...data]} {...lamp} />
      <Text onPress={() => change([...data])}>same</Text>
      <Text onPress={() => change(['五', '六'])}>other</Text>
    </>
  );
}

test('equal notices let the lamp run on, other ones begin with the first', async () => {
  const view = await draw(<Changing />);
  await rollOn();
  await view.getByText('same').click();
  await rollOn();
  // After two moves the third notice shows. Had the equal list started the lamp again, it would be
  // the second.
  await expect.poll(shown).toBe('三');
  await view.getByText('other').click();
  await expect.poll(shown).toBe('五');
});

test('a single notice may stand still', async () => {
  const view = await draw(<RunningLamp data={['雨天慢行']} {...lamp} scrollEnableWhenSingleData={false} />);
  const tops = () =>
    view
      .getByText('雨天慢行')
      .elements()
      .map(text => text.getBoundingClientRect().y);
  const before = tops();
  // A lamp that rolls would be in the middle of its move now, since that lasts from 20 to 30
  // seconds.
  vi.advanceTimersByTime(25_000);
  await new Promise(resolve => requestIdleCallback(() => resolve(undefined)));
  expect(tops()).toEqual(before);
});

test('a line runs out at the left, comes back from the right, and its notices can be pressed', async () => {
  const onClick = vi.fn();
  const view = await draw(
    <RunningLamp horizontal data={['ABC', '雨天慢行']} reverse height={20} speed={10} onClick={onClick} />,
  );
  const left = () => Math.round(view.getByText('CBA').element().getBoundingClientRect().x);
  // The line is measured, and then waits for its first run.
  await expect.poll(() => vi.getTimerCount()).toBe(1);
  vi.advanceTimersByTime(0);
  await expect.poll(() => vi.getTimerCount()).toBe(1);
  await view.getByText('行慢天雨').click({ force: true });
  // The text is drawn backwards, but the handler gets the notice as it was passed in.
  expect(onClick.mock.calls).toEqual([['雨天慢行', 1]]);
  expect(left()).toBe(0);
  // After a wait of 3 seconds, 5 seconds at 10 points each bring the line to -50. The check allows
  // 5 points either way.
  vi.advanceTimersByTime(3000 + 5000);
  await expect.poll(left).toBeCloseTo(-50, -1);
  // Another 100 points take the line out at the left and in again from the right.
  vi.advanceTimersByTime(10_000);
  await expect.poll(left).toBeGreaterThan(300);
});

test('a strip that leaves room beside it is no wider than its notices', async () => {
  const view = await screen(
    <View style={{ flexDirection: 'row' }}>
      <RunningLamp data={['今日收益']} fullWidth={false} />
      <Text>查看</Text>
    </View>,
  );
  const next = view.getByText('查看');
  await expect.element(next).toBeVisible();
  // The text beside begins where the strip ends, so its left edge tells the width of the strip.
  expect(next.element().getBoundingClientRect().left).toBeLessThan(80);
});
