/*
 * People with cold hands press twice, and press again while they wait. A press means what the eye has seen: what has only
 * just come under the finger takes none. Whatever else a finger does stays as it is: a swipe scrolls, a touch opens a field.
 */

/** A press as the framework tells of it, on phones and in browsers. */
interface Finger {
  pageX: number;
  pageY: number;
  /** The finger's own time in milliseconds: the app may hear of a press late. It has no clock in common with the app. */
  timestamp?: number;
  timeStamp?: number;
}

/**
 * What comes of a press: of a "light" one, such as a step of a counter, nothing that the next press can't put right; a
 * "final" one can't be undone, and its button comes up where another one has just been pressed.
 */
export type Weight = 'light' | 'normal' | 'final';

/** So long something must have been there to be seen. */
const SEEN_MS = 350;
/** The same after the loading indicator: who presses again while it is there isn't heard, and may still be pressing on. */
const WAITED_SEEN_MS = 500;
/** Who has sent something, and wasn't heard for so long, may have pressed ever since. */
const UNHEARD_MS = 550;
/** Who presses again within so much time hasn't looked in between. */
const AGAIN_MS = 850;
/** The same for "final" ones: somebody may also press on at a calm pace. */
const FINAL_AGAIN_MS = 1500;
/** Within so much time, the second press of a double press follows the first. */
const DOUBLE_MS = 450;
/** So long after a press another one may follow it, or have begun while the app couldn't hear it. */
const PRESSING_ON_MS = 1000;
const REACH = 44;

/** The arrow in the title bar stands there on every page, and whoever presses it again means to leave that one too. */
const ARROW_WIDTH = 60;
/** Where the title bar lies. */
export const titleBar = { top: 0, bottom: 0 };
const isBackArrow = ({ pageX, pageY }: Finger) =>
  pageX < ARROW_WIDTH && pageY >= titleBar.top && pageY < titleBar.bottom;

const never = Number.NEGATIVE_INFINITY;

/** When everything on the screen may last have come to mean something else, and from when on the eye has seen that. */
let changed = { at: never, seenFrom: never };

interface Touch {
  /** When the app heard of it. */
  at: number;
  /** Missing for a press on a dialog of the host, which alone knows where its buttons were. */
  finger?: Finger;
  /** Whether it did nothing. */
  isIgnored: boolean;
}
const none: Touch = { at: never, isIgnored: false };
let last = none;

const timeOf = ({ timestamp, timeStamp }: Finger) => timestamp ?? timeStamp ?? performance.now();

function isNear(finger: Finger) {
  if (!last.finger) return performance.now() - last.at < DOUBLE_MS;
  return Math.hypot(finger.pageX - last.finger.pageX, finger.pageY - last.finger.pageY) < REACH;
}

function isTooSoon(finger: Finger, drawnAt: number, weight: Weight) {
  if (last === none || !isNear(finger)) return false;
  const now = performance.now();
  const newSince = Math.max(drawnAt, changed.at);
  const isNew = newSince >= last.at;
  if (isNew && now < Math.max(drawnAt + SEEN_MS, changed.seenFrom)) return true;
  if (weight === 'light' || isBackArrow(finger)) return false;
  const pause = last.finger ? timeOf(finger) - timeOf(last.finger) : now - last.at;
  return (isNew || last.isIgnored) && pause < (weight === 'final' ? FINAL_AGAIN_MS : AGAIN_MS);
}

const listeners = new Set<() => void>();

/** Hears of every press on a control before that does anything, until the returned function is called. */
export function beforePresses(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** For a control that was pressed: tells whether it may do what it is there for. `drawnAt` is since when it stands there. */
export function takesPress(finger: Finger, drawnAt = never, weight: Weight = 'normal') {
  for (const listener of [...listeners]) listener();
  note(finger, isTooSoon(finger, drawnAt, weight));
  return !last.isIgnored;
}

function note(finger: Finger, isIgnored: boolean) {
  const { pageX, pageY } = finger;
  // The framework may use its event for something else later.
  last = { at: performance.now(), finger: { pageX, pageY, timestamp: timeOf(finger) }, isIgnored };
}

/** Hears of touches that no control has taken: who presses on while a page is empty hasn't looked in between either. */
export function touched(finger: Finger) {
  const isPress = timeOf(finger) === last.finger?.timestamp;
  if (!isPress) note(finger, isTooSoon(finger, never, 'normal'));
}

/** Begins anew, as when the app starts. */
export function forgetPresses() {
  last = none;
  changed = { at: never, seenFrom: never };
  waitedUntil = never;
  sentAt = never;
}

/** A press has ended a dialog of the host, and the page shows again. */
export function pressedDialog() {
  screenChanged();
  last = { at: changed.at, isIgnored: false };
}

/** Settles once a dialog of the host can come without the second press of what asked for it. */
export async function secondPressOver() {
  const left = last.at + DOUBLE_MS - performance.now();
  if (left > 0) await new Promise<void>(resolve => setTimeout(resolve, left));
}

function change(seenMs: number) {
  const at = performance.now();
  changed = { at, seenFrom: Math.max(changed.seenFrom, at + seenMs) };
}

/**
 * A page or a popup has come, gone or come back, or what a press has sent is done: even the control that was pressed may do
 * something else now.
 */
export const screenChanged = () => change(SEEN_MS);

/** When the loading indicator last went: it takes presses that the app never hears of. */
let waitedUntil = never;
/** When what a press has sent was last done. */
let sentAt = never;

function waited(seenMs: number) {
  const mayPressOn = sentAt >= last.at && performance.now() - last.at > UNHEARD_MS;
  change(mayPressOn ? AGAIN_MS : seenMs);
}

export function waitOver() {
  waited(WAITED_SEEN_MS);
  waitedUntil = changed.at;
}

/** Whether somebody may be pressing on what has just come up. */
export const isPressingOn = () => performance.now() - Math.max(last.at, waitedUntil) < PRESSING_ON_MS;

/** How many answers there were that the user has waited for. */
let answers = 0;
export function answerCame() {
  answers += 1;
}

/** Runs what a press has begun. One that has asked the service nothing changes nothing. */
export async function altering<Result>(work: () => Promise<Result>) {
  const before = answers;
  try {
    return await work();
  } finally {
    if (answers > before) {
      sentAt = performance.now();
      waited(SEEN_MS);
    }
  }
}
