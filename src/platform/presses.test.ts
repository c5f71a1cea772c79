import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  altering,
  answerCame,
  forgetPresses,
  pressedDialog,
  screenChanged,
  takesPress,
  titleBar,
  touched,
  type Weight,
  waitOver,
} from './presses';

const pause = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  forgetPresses();
});

/** A finger presses one spot; its own clock began at another time than the app's. */
const press = (drawnAt?: number, pageY = 300, pageX = 200) =>
  takesPress({ pageX, pageY, timestamp: performance.now() + 5000 }, drawnAt);

interface Work {
  /** How long the service needs for what a press sends. */
  answer: number;
  /** How long it needs for the list that is loaded afterwards, with the next record in the same place. */
  reload?: number;
}

/** The button of a list's first record, which sends, and loads the list again. */
function sendingButton({ answer, reload = 0 }: Work, hasIndicator: boolean) {
  const sent = vi.fn();
  let isCovered = false;
  let isRunning = false;
  /** The indicator comes up over the page when an answer takes its time, and takes all presses. */
  async function answered(time: number) {
    const isSlow = hasIndicator && time > 300;
    await pause(isSlow ? 300 : time);
    isCovered = isSlow;
    if (isSlow) await pause(time - 300);
    if (isCovered) waitOver();
    isCovered = false;
    answerCame();
  }
  async function send() {
    isRunning = true;
    sent();
    await altering(() => answered(answer));
    isRunning = false;
    if (reload) await answered(reload);
  }
  return { sent, press: () => !isCovered && press() && !isRunning && void send() };
}

const impatient = [
  { every: 350, times: 4 },
  { every: 400, times: 4 },
  { every: 350, times: 5 },
  { every: 300, times: 8 },
  { every: 450, times: 5 },
  { every: 500, times: 5 },
  { every: 550, times: 5 },
  { every: 600, times: 5 },
  { every: 650, times: 5 },
  { every: 700, times: 5 },
].flatMap(presses =>
  [200, 350, 450, 600, 700, 900, 1200, 1500].map(answer => ({ ...presses, answer, counts: 1 })),
);
const calm = [100, 250, 450].map(answer => ({ every: 1000, times: 5, answer, counts: 5 }));

test.for([...impatient, ...calm])(
  '$times presses, one each $every ms, with answers after $answer ms: $counts of them counts',
  async ({ every, times, answer, counts }) => {
    for (const hasIndicator of [true, false]) {
      for (const reload of counts === 1 ? [0, answer] : [0]) {
        forgetPresses();
        const button = sendingButton({ answer, reload }, hasIndicator);
        for (let count = 0; count < times; count++) {
          button.press();
          await vi.advanceTimersByTimeAsync(every);
        }
        await vi.advanceTimersByTimeAsync(3000);
        expect(button.sent, JSON.stringify({ hasIndicator, reload })).toHaveBeenCalledTimes(counts);
      }
    }
  },
);

test('quick presses all count where nothing new comes under the finger', async () => {
  // A counter in a popup that has only just come up somewhere else, or the arrow to the next month.
  press(undefined, 600);
  screenChanged();
  const drawnAt = performance.now();
  for (let count = 0; count < 5; count++) {
    await vi.advanceTimersByTimeAsync(200);
    // Whoever presses it waits for no answer, or has sent nothing.
    await altering(async () => expect(press(drawnAt)).toBe(true));
  }
});

test.for([
  { what: 'a control that was there', drawn: undefined, after: 100, counts: true },
  { what: 'a new control, at once', drawn: 50, after: 400, counts: false },
  { what: 'a new control, calmly', drawn: 50, after: 900, counts: true },
  { what: 'a control that nobody can have seen yet', drawn: 700, after: 1000, counts: false },
])('the second press on $what', async ({ drawn, after, counts }) => {
  const begin = performance.now();
  press();
  await vi.advanceTimersByTimeAsync(after);
  const drawnAt = drawn && begin + drawn;
  expect(press(drawnAt, 330)).toBe(counts);
  // Elsewhere a finger means what it presses.
  expect(press(drawnAt, 390)).toBe(true);
});

test('who presses on while the page is empty hasn’t looked at what comes up there', async () => {
  press();
  for (let count = 0; count < 3; count++) {
    await vi.advanceTimersByTimeAsync(600);
    touched({ pageX: 200, pageY: 300, timestamp: performance.now() + 5000 });
  }
  await vi.advanceTimersByTimeAsync(100);
  const drawnAt = performance.now();
  await vi.advanceTimersByTimeAsync(500);
  expect(press(drawnAt)).toBe(false);
  await vi.advanceTimersByTimeAsync(900);
  expect(press(drawnAt)).toBe(true);
});

test('the second press on a dialog does nothing on the page below, wherever its button was', async () => {
  pressedDialog();
  await vi.advanceTimersByTimeAsync(300);
  expect(press()).toBe(false);
  await vi.advanceTimersByTimeAsync(900);
  expect(press()).toBe(true);
});

test('the arrow in the title bar counts as soon as the page stands', async () => {
  Object.assign(titleBar, { top: 0, bottom: 44 });
  press(undefined, 10, 20);
  screenChanged();
  await vi.advanceTimersByTimeAsync(300);
  expect(press(undefined, 10, 20)).toBe(false);
  await vi.advanceTimersByTimeAsync(100);
  expect(press(undefined, 10, 20)).toBe(true);
});

test('what can’t be undone waits longer where another button has just been, a counter doesn’t wait for the finger', async () => {
  const pressAs = (weight: Weight, pageY = 300) =>
    takesPress({ pageX: 200, pageY, timestamp: performance.now() + 5000 }, undefined, weight);
  press();
  screenChanged();
  await vi.advanceTimersByTimeAsync(400);
  expect(pressAs('final', 600)).toBe(true);
  press();
  screenChanged();
  await vi.advanceTimersByTimeAsync(900);
  expect(pressAs('final')).toBe(false);
  await vi.advanceTimersByTimeAsync(1600);
  expect(pressAs('final')).toBe(true);

  screenChanged();
  const counted = [];
  for (let count = 0; count < 4; count++) {
    await vi.advanceTimersByTimeAsync(300);
    counted.push(pressAs('light'));
  }
  expect(counted).toEqual([false, true, true, true]);
});
