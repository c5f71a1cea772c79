/*
 * Checks how a format is filled in, then runs countdowns on faked timers and steps them a second
 * at a time. `count` mounts one with shared spies and returns helpers; the handle in `counter`
 * drives it from outside. The spies are cleared before each test, so every list of calls starts
 * empty.
 */
import { createRef, useState } from 'react';
import { Text, View } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { parseTimeData } from '#/platform/timeLeft';
import { screen } from '#dev/testing';
import { Countdown, type CountdownHandle, type CountdownProps, parseFormat } from './Countdown';

/**
 * 25 hours, 1 minute and 1 second, or 90,061,000 ms, so that each field of the format gets a
 * number.
 */
const aDayAndMore = ((25 * 60 + 1) * 60 + 1) * 1000;

// A field with no mark is carried down: 62 minutes in `ss` are 62 * 60 = 3720. A part of a second
// is dropped, and a second `HH` stays as text.
test.each([
  ['HH:mm:ss', aDayAndMore, '25:01:01'],
  ['DD:HH:mm:ss', aDayAndMore, '01:01:01:01'],
  ['mm:ss', 62 * 60_000, '62:00'],
  ['ss', 62 * 60_000 + 999, '3720'],
  ['HH:mm', 119_000, '00:01'],
  ['HH小时 HH', 3_600_000, '01小时 HH'],
])('%s with %d ms left shows %s', (format, ms, shown) => {
  expect(parseFormat(format, parseTimeData(ms)).replaceAll('$', '')).toBe(shown);
});

const counter = createRef<CountdownHandle>();
const onChange = vi.fn();
const onStop = vi.fn();
const count = async (props: CountdownProps) => {
  const view = await screen(
    <View testID="count">
      <Countdown ref={counter} format="ss" onChange={onChange} onStop={onStop} {...props} />
    </View>,
  );
  const shows = (text: string) => expect.element(view.getByTestId('count')).toHaveTextContent(text);
  // A running countdown has one timer pending and a halted one has none, so the timer count tells
  // them apart.
  const waits = (running: boolean) => expect.poll(() => vi.getTimerCount()).toBe(Number(running));
  // The timer is set in an effect after the render, so the clock may move forward only once it is
  // there.
  const tick = async (text: string) => {
    await waits(true);
    vi.advanceTimersByTime(1000);
    await shows(text);
  };
  return { view, shows, tick, waits };
};

/**
 * Hands the state setter out of the component, so the test can supply the time after the first
 * render.
 */
let arrive: (time: number) => void;
function Waiting() {
  const [time, setTime] = useState<number>();
  arrive = setTime;
  return <Countdown initialTime={time} format="ss" />;
}

test('a time that arrives later is counted from then on', async () => {
  const view = await screen(<Waiting />);
  await expect.element(view.getByText('00')).toBeVisible();
  arrive(7000);
  await expect.element(view.getByText('07')).toBeVisible();
});

beforeEach(() => {
  // Just the two functions the countdown uses are faked.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onChange.mockClear();
  onStop.mockClear();
});

// 2500 goes to 1500, 500 and 0, shown as 02, 01, 00 and 00. The warning colour starts at 500, the
// first value not above 1000. `onStop` waits for a true zero, and the starting value is not
// reported.
test('counts down to zero, tells of each second and of the end', async () => {
  const { view, shows, tick } = await count({ initialTime: 2500, warningTime: 1000 });
  await shows('02');
  await tick('01');
  await expect.element(view.getByText('01')).toHaveStyle({ color: '#262626' });
  await tick('00');
  await expect.element(view.getByText('00')).toHaveStyle({ color: '#F45E33' });
  expect(onStop).not.toHaveBeenCalled();
  await tick('00');
  await expect.poll(() => onStop.mock.calls).toHaveLength(1);
  expect(onChange.mock.calls.map(([time]) => time.seconds)).toEqual([1, 0, 0]);
});

test('goes on after a pause, and begins anew after a stop', async () => {
  const { shows, tick, waits } = await count({ initialTime: 5000, autoStart: false });
  await shows('05');
  await waits(false);
  counter.current?.start();
  await tick('04');
  counter.current?.pause();
  await waits(false);
  counter.current?.start();
  await tick('03');
  counter.current?.stop();
  // After a stop nothing is left, so `start` has no effect; `resume` puts the full 5000 back.
  counter.current?.start();
  await shows('00');
  await waits(false);
  counter.current?.resume();
  await shows('05');
});

// The time left equals `warningTime`, which already counts as a warning.
test('hands the time to a function that draws it', async () => {
  const { shows } = await count({
    initialTime: aDayAndMore,
    warningTime: aDayAndMore,
    children: ({ days, hours }, warning) => <Text>{`${days} ${hours} ${warning}`}</Text>,
  });
  await shows('1 1 true');
});
