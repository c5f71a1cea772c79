import { Dimensions } from 'react-native';

interface Place {
  pageX: number;
  pageY: number;
}
/** What was pressed, as the browser and phones know it. */
export interface Pressed {
  isConnected: boolean;
}
interface Press extends Place {
  target: Pressed;
}

/** So long something must have stood before a finger can mean it. An answer needs a moment to be drawn. */
const SEEN_MS = 800;
/** The second press of a double press lands within so much of the first. A finger that moves further has scrolled. */
export const REACH = 44;

/** The arrow in the title bar stands there on every page, and whoever presses it again means to leave that one too. */
const isBackArrow = ({ pageX, pageY }: Place) => pageX < 60 && pageY < 100;
const ARROW_SEEN_MS = 350;

const never = Number.NEGATIVE_INFINITY;

/** When an answer was last there; when what a press has sent was done, or pages or popups came or went. */
const changed = { answered: never, altered: never };

interface LastPress {
  at: number;
  isNear: (place: Place) => boolean;
  /** Missing where the screen has changed since: the pressed control is gone or covered. */
  target?: Pressed;
  /** It repeats the one before, and the finger is still down. */
  isHeldAgain?: boolean;
}
const none: LastPress = { at: never, isNear: () => false };
let last = none;

const isNew = (time: number, seenMs = SEEN_MS) => time >= last.at && performance.now() - time < seenMs;

/** Whether a press would meet what has only just come under the finger: people with cold hands press twice. */
export function isTooSoon(place: Place) {
  if (!last.isNear(place)) return false;
  if (isBackArrow(place)) return isNew(changed.altered, ARROW_SEEN_MS);
  return isNew(changed.altered) || (isNew(changed.answered) && !last.target?.isConnected);
}

/** Tells whether a press may reach the app. Phones tell of it while the finger is still down. */
export function takesPress(press: Press, isHeld = false) {
  const { pageX, pageY, target } = press;
  if (isTooSoon(press)) {
    // Whoever presses the same again has seen it.
    last = { ...last, target };
    return false;
  }
  last = {
    at: performance.now(),
    isNear: place => Math.hypot(place.pageX - pageX, place.pageY - pageY) < REACH,
    target,
    isHeldAgain: isHeld && last.isNear(press),
  };
  return true;
}

/** The finger is off the screen. */
export function released() {
  last = { ...last, isHeldAgain: false };
}

/** Whether what the finger meant has given way while it was being pressed. */
export const isOvertaken = () => last.isHeldAgain === true && isNew(changed.altered);

/** Begins anew, as when the app starts or the finger has scrolled. */
export function forgetPresses() {
  last = none;
}

/**
 * A press has ended a dialog of the host, and the page shows again where it was. Only the host knows the place: its
 * buttons lie in the lower half of the screen.
 */
export function pressedDialog() {
  const middle = Dimensions.get('window').height / 2;
  last = { at: performance.now(), isNear: ({ pageY }) => pageY > middle };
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
