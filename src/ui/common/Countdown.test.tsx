/*
 * Runs the countdown on a fake clock and compares the text it shows and the calls it makes.
 * `count` draws it, waits for its interval and returns a check of the text. The table looks at
 * first drawings, the last test at a whole run.
 */
import { View } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Countdown, type CountdownProps } from './Countdown';

/**
 * A whole second, so that dividing by 1000 leaves the ten digits that are read as seconds.
 */
const start = Date.UTC(2024, 4, 1, 8);
const second = 1000;
const hour = 3600 * second;
const aDayAndMore = 26 * hour + 184 * second;
const units = { d: '天', h: '时', m: '分', s: '秒' };

let told: string[];
beforeEach(() => {
  told = [];
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'], now: start });
});

async function count(props: CountdownProps) {
  const view = await screen(
    <View testID="count">
      <Countdown
        onStart={() => told.push('start')}
        onTiming={({ s }) => told.push(`${s}`)}
        onEnd={() => told.push('end')}
        {...props}
      />
    </View>,
  );
  // The interval is set up in an effect. If the clock moved before that, ticks would be missed.
  await expect.poll(() => vi.getTimerCount()).toBe(1);
  return (text: string) => expect.poll(() => view.getByTestId('count').element().textContent).toBe(text);
}

test.each<[CountdownProps, string]>([
  [{ time: start + aDayAndMore }, '26:03:04'],
  [{ time: `${(start + aDayAndMore) / 1000}`, showDays: true, seperate: units }, '1天02时03分04秒'],
  [{ time: start + 48 * hour, showDays: true }, '2:00:00:00'],
  [{ time: start + 3045, showMillisecond: true }, '00:00:03:45'],
  [{ time: start - 1, showOnEnd: true }, '00:00:00'],
  [{ time: start - 1 }, ''],
  [{ time: '' }, ''],
])('%o shows %s at once', async (props, shown) => {
  const shows = await count(props);
  await shows(shown);
});

test('tells of the start, each tick and the end, and then vanishes', async () => {
  // Counting begins after 1 s and ends after 3 s. The tick at 1 s tells '2' before the effect
  // tells 'start'. The tick at 4 s still tells '0', as the interval outlives the end.
  const shows = await count({ time: (start + 3 * second) / 1000, startCountTime: start / 1000 + 1 });
  await shows('');
  expect(told).toEqual([]);
  vi.advanceTimersByTime(second);
  await shows('00:00:02');
  await expect.poll(() => told).toEqual(['2', 'start']);
  vi.advanceTimersByTime(2 * second);
  await shows('');
  await expect.poll(() => told.at(-1)).toBe('end');
  vi.advanceTimersByTime(second);
  expect(told).toEqual(['2', 'start', '1', '0', 'end', '0']);
});
