/*
 * Mounts the lamp in a real page and watches it from outside, by asking which element lies under a
 * fixed point while time runs. The vertical tests sample that point and compare the texts that
 * pass it; the horizontal one follows the position of its first notice. Since movement is real,
 * each step polls until the expected state arrives, and the steps depend on the order in which
 * notices come by.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { RunningLamp, type RunningLampProps } from '../RunningLamp';

/**
 * The middle notice is an object with a label, so both accepted forms pass through the same run.
 */
const notices = ['今日提前收车', { label: '请带齐证件' }, '雨天慢行'];
const fast = { height: 20, delay: 150, duration: 30 };

/**
 * With a height of 20, y = 10 is the middle of the strip, so a rolling notice counts once it
 * covers that half.
 */
const at = (x: number) => document.elementFromPoint(x, 10)?.textContent;
/** What the strip shows at its start, one after the other. */
async function shownBy(props: RunningLampProps<string | { label: string }>, count: number) {
  await screen(<RunningLamp {...props} />);
  const shown: unknown[] = [];
  await expect
    .poll(
      () => {
        // Only changes are noted. A sample adds at most one text, so the list has exactly `count`
        // entries when the poll ends and can be compared as a whole.
        const text = at(5);
        if (text && text !== shown.at(-1)) shown.push(text);
        return shown.length;
      },
      { interval: 10, timeout: 4000 },
    )
    .toBeGreaterThanOrEqual(count);
  return shown;
}

test.each([
  { direction: 'up', order: ['今日提前收车', '请带齐证件', '雨天慢行', '今日提前收车', '请带齐证件'] },
  { direction: 'down', order: ['雨天慢行', '请带齐证件', '今日提前收车', '雨天慢行'] },
] as const)('notices roll $direction one after the other without end', async ({ direction, order }) => {
  expect(await shownBy({ data: notices, direction, ...fast }, order.length)).toEqual(order);
});

// The longer duration overrides the one in `fast`, which leaves time to press while the first
// notice is rolling in again. It must report index 0, not a place behind the last notice.
test('a press tells the notice, also on the copy of the first one', async () => {
  const onClick = vi.fn();
  await screen(
    <RunningLamp
      data={['今日提前收车', '雨天慢行']}
      {...fast}
      duration={600}
      renderEnd={(_, index) => <Text>{` 第${index + 1}条`}</Text>}
      onClick={onClick}
    />,
  );
  await expect.poll(() => at(5), { interval: 10 }).toBe('雨天慢行');
  await expect.poll(() => at(5), { interval: 10 }).toBe('今日提前收车');
  (document.elementFromPoint(5, 10) as HTMLElement).click();
  expect(onClick.mock.calls).toEqual([['今日提前收车', 0]]);
});

/**
 * The lamp gets a new array on each render, so only the contents can tell it whether the notices
 * have changed.
 */
function Changing() {
  const [data, change] = useState(['一', '二', '三', '四']);
  return (
    <>
      <RunningLamp data={[...data]} {...fast} />
      <Text onPress={() => change([...data])}>same</Text>
      <Text onPress={() => change(['五', '六'])}>other</Text>
    </>
  );
}

test('equal notices let the lamp run on, other ones begin with the first', async () => {
  const view = await screen(<Changing />);
  await expect.poll(() => at(5), { interval: 10 }).toBe('三');
  await view.getByText('same').click();
  // Had the lamp started over, the first notice would be under the point now.
  expect(at(5)).not.toBe('一');
  await expect.poll(() => at(5), { interval: 10 }).toBe('四');
  await view.getByText('other').click();
  await expect.poll(() => at(5), { interval: 10 }).toBe('五');
});

test('a single notice may stand still', async () => {
  const view = await screen(
    <RunningLamp data={['雨天慢行']} {...fast} delay={0} scrollEnableWhenSingleData={false} />,
  );
  // Reads the place of each element with this text, so a moving copy would be noticed too.
  const tops = () =>
    view
      .getByText('雨天慢行')
      .elements()
      .map(text => text.getBoundingClientRect().y);
  await expect.poll(() => at(5)).toBe('雨天慢行');
  const before = tops();
  // 60 ms is twice the duration, and the delay is 0, so a roll would have shown by then.
  await new Promise(resolve => setTimeout(resolve, 60));
  expect(tops()).toEqual(before);
});

test('a line runs out at the left, comes back from the right, and its notices can be pressed', async () => {
  const onClick = vi.fn();
  const view = await screen(
    <RunningLamp
      horizontal
      data={['ABC', '雨天慢行']}
      reverse
      height={20}
      speed={600}
      delay={100}
      onClick={onClick}
    />,
  );
  const left = () => view.getByText('CBA').element().getBoundingClientRect().x;
  await expect.poll(left).toBe(0);
  // The labels are drawn backwards, but the press reports the notice as it was given. The click is
  // forced because the line may be moving.
  await view.getByText('行慢天雨').click({ force: true });
  expect(onClick.mock.calls).toEqual([['雨天慢行', 1]]);
  await expect.poll(left, { interval: 10 }).toBeLessThan(-60);
  await expect.poll(left, { interval: 10 }).toBeGreaterThan(300);
});
