import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  forgetPresses,
  pressedDialog,
  pressesOver,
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
const press = (drawnAt?: number, pageY = 300, pageX = 200, weight?: Weight) =>
  takesPress({ pageX, pageY, timestamp: performance.now() + 5000 }, drawnAt, weight);

interface Work {
  /** How long the service needs for what a press sends, and for the list that is loaded afterwards. */
  answer: number;
  /** Whether the next record comes with a button of its own. Otherwise the same one means it now, and can't be undone. */
  moves: boolean;
  hasIndicator: boolean;
}

/** The button of a list's first record, which sends, and loads the list again. */
function sendingButton({ answer, moves, hasIndicator }: Work) {
  const sent = vi.fn();
  let drawnAt = performance.now();
  let isCovered = false;
  let isRunning = false;
  /** The indicator comes up over the page when an answer takes its time, and takes all presses. */
  async function answered() {
    const isSlow = hasIndicator && answer > 300;
    await pause(isSlow ? 300 : answer);
    isCovered = isSlow;
    if (isSlow) await pause(answer - 300);
    if (isCovered) waitOver();
    isCovered = false;
  }
  async function send() {
    isRunning = true;
    sent();
    await answered();
    if (moves) drawnAt = performance.now();
    else await answered();
    isRunning = false;
    screenChanged();
  }
  return {
    sent,
    press: () =>
      !isCovered && press(drawnAt, 300, 200, moves ? 'normal' : 'final') && !isRunning && void send(),
  };
}

const slow = [200, 350, 450, 600, 700, 900, 1200, 1500];

test.for([
  { who: 'impatient', every: 300, times: 8, answers: slow },
  { who: 'impatient', every: 400, times: 4, answers: slow },
  { who: 'impatient', every: 400, times: 8, answers: slow },
  { who: 'impatient', every: 500, times: 4, answers: slow },
  { who: 'impatient', every: 500, times: 8, answers: slow },
  { who: 'impatient', every: 700, times: 5, answers: [700, 900, 1200], moves: false, hasIndicator: true },
  { who: 'impatient', every: 1000, times: 3, answers: [700, 900], moves: false, hasIndicator: true },
  { who: 'practised', every: 700, times: 10, answers: [100, 250, 350], moves: true },
  { who: 'practised', every: 800, times: 10, answers: [100, 250, 450], moves: true },
  { who: 'practised', every: 1000, times: 10, answers: [100, 250, 300], moves: false },
])('$times presses of $who people, one each $every ms', async ({ who, every, times, answers, ...next }) => {
  const works = answers.flatMap(answer => [
    { answer, moves: false, hasIndicator: true, ...next },
    { answer, moves: false, hasIndicator: false, ...next },
    { answer, moves: true, hasIndicator: false, ...next },
  ]);
  const buttons = [];
  for (const work of works) {
    forgetPresses();
    const button = sendingButton(work);
    for (let count = 0; count < times; count++) {
      button.press();
      await vi.advanceTimersByTimeAsync(every);
    }
    await vi.advanceTimersByTimeAsync(3000);
    buttons.push({ ...work, sent: button.sent.mock.calls.length });
  }
  expect(buttons).toEqual(works.map(work => ({ ...work, sent: who === 'impatient' ? 1 : times })));
});

test.for([
  { what: 'a question', every: 600, first: 1 },
  { what: 'a question', every: 500, first: 7 },
  { what: 'a last step', every: 700, first: 2, weight: 'final' as const },
  { what: 'a last step', every: 850, first: 2, weight: 'final' as const },
  { what: 'a last step', every: 1000, first: 1, weight: 'final' as const },
])(
  '$what under the finger hears press $first of those that come each $every ms',
  async ({ every, first, weight }) => {
    press();
    const drawnAt = performance.now() + 50;
    for (let count = 1; count <= first; count++) {
      await vi.advanceTimersByTimeAsync(every);
      expect(press(drawnAt, 300, 200, weight), `press ${count}`).toBe(count === first);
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
    expect(press(drawnAt)).toBe(true);
  }
});

test.for([
  { what: 'a control that was there', drawn: undefined, after: 100, counts: true },
  { what: 'a new control, at once', drawn: 50, after: 500, counts: false },
  { what: 'a new control, calmly', drawn: 50, after: 600, counts: true },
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
  const touch = () => touched({ pageX: 200, pageY: 300, timestamp: performance.now() + 5000 });
  press();
  for (let count = 0; count < 3; count++) {
    await vi.advanceTimersByTimeAsync(500);
    touch();
  }
  const drawnAt = performance.now();
  await vi.advanceTimersByTimeAsync(500);
  expect(press(drawnAt)).toBe(false);
  await vi.advanceTimersByTimeAsync(600);
  expect(press(drawnAt)).toBe(true);

  // Who has calmly missed a button presses it at once.
  await vi.advanceTimersByTimeAsync(1000);
  touch();
  await vi.advanceTimersByTimeAsync(200);
  expect(press(drawnAt)).toBe(true);
});

test('the second press on a dialog does nothing on the page below, wherever its button was', async () => {
  pressedDialog();
  await vi.advanceTimersByTimeAsync(300);
  expect(press()).toBe(false);
  await vi.advanceTimersByTimeAsync(600);
  expect(press()).toBe(true);
});

test('a dialog comes once nobody presses any more, and could see the page', async () => {
  press();
  const comes = vi.fn();
  pressesOver().then(comes);
  await vi.advanceTimersByTimeAsync(300);
  press();
  await vi.advanceTimersByTimeAsync(300);
  waitOver();
  await vi.advanceTimersByTimeAsync(400);
  expect(comes).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(100);
  expect(comes).toHaveBeenCalled();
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
  press();
  let drawnAt = performance.now() + 50;
  await vi.advanceTimersByTimeAsync(500);
  expect(press(drawnAt, 600, 200, 'final')).toBe(true);
  press();
  drawnAt = performance.now() + 50;
  await vi.advanceTimersByTimeAsync(800);
  expect(press(drawnAt, 300, 200, 'final')).toBe(false);
  await vi.advanceTimersByTimeAsync(900);
  expect(press(drawnAt, 300, 200, 'final')).toBe(true);

  drawnAt = performance.now() + 50;
  const counted = [];
  for (let count = 0; count < 4; count++) {
    await vi.advanceTimersByTimeAsync(300);
    counted.push(press(drawnAt, 300, 200, 'light'));
  }
  expect(counted).toEqual([false, true, true, true]);
});

test('after a wait, who presses calmly is held up once at most by what can’t be undone', async () => {
  press();
  await vi.advanceTimersByTimeAsync(2000);
  waitOver();
  screenChanged();
  const taken = [];
  for (const pause of [600, 1100]) {
    await vi.advanceTimersByTimeAsync(pause);
    taken.push(press(undefined, 300, 200, 'final'));
  }
  expect(taken).toEqual([false, true]);
});
