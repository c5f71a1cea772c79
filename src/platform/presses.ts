/*
 * People with cold hands press twice. A control does nothing when the second press would do what has only just come under
 * the finger. Whatever else a finger does stays as it is: a swipe scrolls, a touch opens a field.
 */

interface Place {
  pageX: number;
  pageY: number;
}
/** What was pressed, as the browser and phones know it. */
interface Pressed {
  isConnected?: boolean;
}

/** So long something must have stood before a finger can mean it. An answer needs a moment to be drawn. */
const SEEN_MS = 800;
/** Within so much time and room, the second press of a double press follows the first. */
const DOUBLE_MS = 450;
const REACH = 44;

/** The arrow in the title bar stands there on every page, and whoever presses it again means to leave that one too. */
const ARROW_SEEN_MS = 350;
const ARROW_WIDTH = 60;
/** Where the title bar lies. */
export const titleBar = { top: 0, bottom: 0 };
const isBackArrow = ({ pageX, pageY }: Place) =>
  pageX < ARROW_WIDTH && pageY >= titleBar.top && pageY < titleBar.bottom;

/** Who presses on at this pace, and could see so long what has changed, means it. */
const PACE_MS = 900;
const SEEN_AT_PACE_MS = 500;

const never = Number.NEGATIVE_INFINITY;

/** When an answer was last there; when what a press has sent was done, or pages or popups came or went. */
const changed = { answered: never, altered: never };

interface LastPress {
  at: number;
  /** Whether a press there, and now, may be its second one. */
  isNear: (place: Place) => boolean;
  /** Missing where the screen has changed since: the pressed control is gone or covered. */
  target?: Pressed;
}
const none: LastPress = { at: never, isNear: () => false };
let last = none;
/** Also when it did nothing. */
let lastTouch = never;
/** Whether the finger has pressed on since the last press that counted. */
let isSeries = false;

const isNew = (time: number, seenMs = SEEN_MS) => time >= last.at && performance.now() - time < seenMs;

/** Whether a press would meet what has only just come under the finger. */
export function isTooSoon(place: Place) {
  if (!last.isNear(place)) return false;
  if (isBackArrow(place)) return isNew(changed.altered, ARROW_SEEN_MS);
  const pause = performance.now() - lastTouch;
  // Quick presses are one, however many they are.
  if (isSeries && pause < DOUBLE_MS && changed.altered >= last.at) return true;
  const seenMs = pause < PACE_MS ? SEEN_MS : SEEN_AT_PACE_MS;
  return isNew(changed.altered, seenMs) || (isNew(changed.answered, seenMs) && !last.target?.isConnected);
}

const listeners = new Set<() => void>();

/** Hears of every press on a control before that does anything, until the returned function is called. */
export function beforePresses(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** For a control that was pressed: tells whether it may do what it is there for. */
export function takesPress({ pageX, pageY }: Place, target: Pressed) {
  for (const listener of [...listeners]) listener();
  const isIgnored = isTooSoon({ pageX, pageY });
  const now = performance.now();
  isSeries = !isIgnored || (isSeries && now - lastTouch < DOUBLE_MS);
  lastTouch = now;
  if (isIgnored) {
    // Whoever presses the same again has seen it.
    last = { ...last, target };
    return false;
  }
  last = {
    at: now,
    isNear: place => Math.hypot(place.pageX - pageX, place.pageY - pageY) < REACH,
    target,
  };
  return true;
}

/** Begins anew, as when the app starts. */
export function forgetPresses() {
  last = none;
  lastTouch = never;
}

/** A press has ended a dialog of the host, and the page shows again. Only the host knows where its buttons were. */
export function pressedDialog() {
  const at = performance.now();
  lastTouch = at;
  isSeries = true;
  last = { at, isNear: () => performance.now() - at < DOUBLE_MS };
  changed.altered = at;
}

/** Settles once a dialog of the host can come without the second press of what asked for it. */
export async function secondPressOver() {
  const left = last.at + DOUBLE_MS - performance.now();
  if (left > 0) await new Promise<void>(resolve => setTimeout(resolve, left));
}

/** The service has answered. Controls that stay do what they did: who leafs on needn't wait. */
export function answerCame() {
  changed.answered = performance.now();
}

/** Runs what a press sends. When it has got an answer, even the control that was pressed may do something else now. */
export async function altering<Result>(work: () => Promise<Result>) {
  const begin = performance.now();
  try {
    return await work();
  } finally {
    if (changed.answered >= begin) changed.altered = performance.now();
  }
}

/** A page or a popup has come, gone or come back. What was pressed is gone with it, or covered. */
export function screenChanged() {
  changed.altered = performance.now();
  last = { ...last, target: undefined };
}
