import { Dimensions } from 'react-native';

/** What was pressed, as the browser and phones know it. */
export interface Pressed {
  isConnected: boolean;
  getBoundingClientRect(): { x: number; y: number };
}

interface Place {
  pageX: number;
  pageY: number;
}
interface Press extends Place {
  target: Pressed;
}

/** So long something must have stood before a finger can mean it. An answer needs a moment to be drawn. */
const SEEN_MS = 800;
/** The second press of a double press lands within so much of the first. A finger that moves further has scrolled. */
export const REACH = 44;

const never = Number.NEGATIVE_INFINITY;

/** When an answer was last there; when what a press has sent was done, or pages or popups came or went. */
const changed = { answered: never, altered: never };

interface LastPress {
  at: number;
  isNear: (place: Place) => boolean;
  /** Whether what was pressed isn't there any more. */
  hasGivenWay: () => boolean;
}
const none: LastPress = { at: never, isNear: () => false, hasGivenWay: () => false };
let last = none;

/** The press under way, unless the browser tells of it at its end. */
let downAt = never;

const isRecent = (time: number) => performance.now() - time < SEEN_MS;
const isNew = (time: number) => time >= last.at && isRecent(time);

function watch(control: Pressed) {
  const { x, y } = control.getBoundingClientRect();
  return () => {
    if (!control.isConnected) return true;
    const now = control.getBoundingClientRect();
    return now.x !== x || now.y !== y;
  };
}

/** Notes that a press has reached the app. The returned function takes it back: the finger has scrolled. */
export function pressed({ pageX, pageY, target }: Press) {
  const before = last;
  last = {
    at: performance.now(),
    isNear: place => Math.hypot(place.pageX - pageX, place.pageY - pageY) < REACH,
    hasGivenWay: watch(target),
  };
  return () => {
    last = before;
  };
}

/** Begins anew, as when the app starts. */
export function forgetPresses() {
  last = none;
}

/**
 * A press has ended a dialog of the host, and the page shows again where it was. Only the host knows the place: its
 * buttons lie in the lower half of the screen.
 */
export function pressedDialog() {
  const middle = Dimensions.get('window').height / 2;
  last = { at: performance.now(), isNear: ({ pageY }) => pageY > middle, hasGivenWay: () => false };
  changed.altered = performance.now();
}

/**
 * Settles once a dialog of the host can come without being closed unread: after an answer, the second press of what asked
 * for it is still to come.
 */
export async function secondPressOver() {
  const left = last.at + SEEN_MS - performance.now();
  if (changed.answered > last.at && left > 0) await new Promise<void>(resolve => setTimeout(resolve, left));
}

/** Something that was asked for is there. Controls that stay where they are do what they did: who leafs on needn't wait. */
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
  last = { ...last, hasGivenWay: () => true };
}

/** Whether a press would meet what has only just come under the finger: people with cold hands press twice. */
export const isTooSoon = (place: Place) =>
  last.isNear(place) && (isNew(changed.altered) || (isNew(changed.answered) && last.hasGivenWay()));

/** Keeps a press from the app if it comes too soon. Whoever presses the same again has seen it. */
export function keepsBack(press: Press) {
  const isEarly = isTooSoon(press);
  if (isEarly) last = { ...last, hasGivenWay: watch(press.target) };
  return isEarly;
}

/** The finger is on the screen. Only where the last press was can it mean what has given way since. */
export function fingerDown(place: Place) {
  downAt = last.isNear(place) ? performance.now() : never;
}
export function fingerUp() {
  downAt = never;
}

/** Whether what the finger meant has given way while it was being pressed. */
export const isOvertaken = () => isRecent(downAt) && changed.altered > downAt;
