/*
 * People with cold hands press twice, and press again while they wait. Quick presses at one spot are a series, and a series
 * means what stood there when it began: what has come up or changed since takes none of them. Whatever else a finger does
 * stays as it is: a swipe scrolls, a touch opens a field.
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
export const SEEN_MS = 350;
/** Who presses again within so much time hasn't looked in between. */
const AGAIN_MS = 550;
/** The same for "final" ones. */
const FINAL_AGAIN_MS = 900;
/** The same after the indicator has gone: it took presses that the app never heard of. */
const FINAL_AFTER_WAIT_MS = 1500;
/** Who has seen something for so long and still presses means it. */
const MEANT_MS = 3000;
/** Within so much time, the second press of a double press follows the first. */
const DOUBLE_MS = 450;
/** So long after a press another one may follow it, or have begun while the app couldn't hear it. */
const PRESSING_ON_MS = 1000;
/** What follows from an answer begins within so much time. */
const GOES_ON_MS = 100;
const REACH = 44;

/** The arrow in the title bar stands there on every page, and whoever presses it again means to leave that one too. */
const ARROW_WIDTH = 60;
/** Where the title bar lies. */
export const titleBar = { top: 0, bottom: 0 };
const isBackArrow = ({ pageX, pageY }: Finger) =>
  pageX < ARROW_WIDTH && pageY >= titleBar.top && pageY < titleBar.bottom;

interface Touch {
  /** When the app heard of it. */
  at: number;
  /** Missing for a press on a dialog of the host, which alone knows where its buttons were. */
  finger?: Finger;
  /** When its series began. */
  begun: number;
  /** Since when a "final" control waits for the next one. A calm press that it has left out begins no new wait. */
  waitsFrom: number;
}
const never = Number.NEGATIVE_INFINITY;
const none: Touch = { at: never, begun: never, waitsFrom: never };
let last = none;

/** When everything on the screen may last have come to mean something else. */
let changedAt = never;
/** When the loading indicator last went: it takes presses that the app never hears of. */
let waitedUntil = never;

const timeOf = ({ timestamp, timeStamp }: Finger) => timestamp ?? timeStamp ?? performance.now();

function isNear(finger: Finger) {
  if (!last.finger) return performance.now() - last.at < DOUBLE_MS;
  return Math.hypot(finger.pageX - last.finger.pageX, finger.pageY - last.finger.pageY) < REACH;
}

const pauseBefore = (finger: Finger) =>
  last.finger ? timeOf(finger) - timeOf(last.finger) : performance.now() - last.at;

function isTooSoon(finger: Finger, drawnAt: number, weight: Weight) {
  const newSince = Math.max(drawnAt, changedAt);
  if (!isNear(finger) || newSince < last.begun) return false;
  const now = performance.now();
  const seenFrom = newSince + SEEN_MS;
  if (newSince >= last.at && now < seenFrom) return true;
  if (weight === 'light' || isBackArrow(finger) || now >= seenFrom + MEANT_MS) return false;
  const finalFrom = Math.max(last.waitsFrom + FINAL_AGAIN_MS, waitedUntil + FINAL_AFTER_WAIT_MS);
  return pauseBefore(finger) < AGAIN_MS || (weight === 'final' && now < finalFrom);
}

const listeners = new Set<() => void>();

/** Hears of every press on a control before that does anything, until the returned function is called. */
export function beforePresses(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Tells that a control was pressed. */
export function tellPress() {
  for (const listener of [...listeners]) listener();
}

/** For a control that was pressed: tells whether it may do what it is there for. `drawnAt` is since when it stands there. */
export function takesPress(finger: Finger, drawnAt = never, weight: Weight = 'normal') {
  tellPress();
  const isIgnored = isTooSoon(finger, drawnAt, weight);
  note(finger, isIgnored);
  return !isIgnored;
}

/** A press that was left out goes on with the series, however late it comes. */
function note(finger: Finger, isIgnored: boolean) {
  const { pageX, pageY } = finger;
  const at = performance.now();
  const isQuick = pauseBefore(finger) < AGAIN_MS;
  const goesOn = isNear(finger) && (isIgnored || isQuick);
  // The framework may use its event for something else later.
  last = {
    at,
    finger: { pageX, pageY, timestamp: timeOf(finger) },
    begun: goesOn ? last.begun : at,
    waitsFrom: isIgnored && !isQuick ? last.waitsFrom : at,
  };
}

/** Hears of touches that no control has taken: who presses on while a page is empty hasn't looked in between either. */
export function touched(finger: Finger) {
  const isPress = timeOf(finger) === last.finger?.timestamp;
  if (!isPress) note(finger, false);
}

/** Begins anew, as when the app starts. */
export function forgetPresses() {
  last = none;
  changedAt = never;
  waitedUntil = never;
}

/** A press has ended a dialog of the host, and the page shows again. */
export function pressedDialog() {
  screenChanged();
  last = { at: changedAt, begun: changedAt, waitsFrom: changedAt };
}

/** How long a dialog of the host waits for a further press of what asked for it. */
export const dialogPause = { ms: DOUBLE_MS };

/** Settles once nobody can press a dialog of the host that he hasn't seen. */
export async function pressesOver() {
  const left = () => Math.max(last.at, waitedUntil) + dialogPause.ms - performance.now();
  while (left() > 0) await new Promise<void>(resolve => setTimeout(resolve, left()));
}

/**
 * A page or a popup has come, gone or come back, or what a press has begun is done: even the control that was pressed may do
 * something else now.
 */
export function screenChanged() {
  changedAt = performance.now();
}

export function waitOver() {
  waitedUntil = performance.now();
}

/** Whether what begins now goes on with what the indicator has just shown for: nobody has pressed anything since. */
export const isStillWaiting = () => last.at < waitedUntil && performance.now() < waitedUntil + GOES_ON_MS;

/** Whether somebody may be pressing on what has just come up. */
export const isPressingOn = () => performance.now() - Math.max(last.at, waitedUntil) < PRESSING_ON_MS;
