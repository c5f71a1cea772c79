import { Dimensions, type NativeTouchEvent } from 'react-native';

interface Press extends Pick<NativeTouchEvent, 'pageX' | 'pageY'> {
  /** What was pressed. */
  target: unknown;
}

/** So long something must have stood before a finger can mean it. */
const SEEN_MS = 700;
/** The second press of a double press lands within so much of the first. */
const REACH = 44;

interface LastPress {
  isNear: (press: Press) => boolean;
  /** Whether something else stands there now; nobody knows of what the host has drawn. */
  isAnother: (press: Press) => boolean;
  /** When something new was last drawn since. */
  changedAt: number;
  /** Whether even the control that was pressed may now do something else. */
  isAltered: boolean;
}

const unchanged = { changedAt: Number.NEGATIVE_INFINITY, isAltered: false };
const never = () => false;
let last: LastPress = { ...unchanged, isNear: never, isAnother: never };

const isFresh = () => performance.now() - last.changedAt < SEEN_MS;

/** Whether the finger of the last press still rests on the screen. A browser tells of a press at its end. */
let isDown = false;

/** Notes that a press has reached the app. The returned function takes it back: the finger has scrolled. */
export function pressed({ pageX, pageY, target }: Press) {
  const before = last;
  const isNear = (press: Press) => Math.hypot(press.pageX - pageX, press.pageY - pageY) < REACH;
  last = { ...unchanged, isNear, isAnother: press => press.target !== target };
  return () => {
    last = before;
  };
}

/** A press has ended a dialog of the host. Only the host knows where: its buttons lie in the lower half of the screen. */
export function pressedDialog() {
  const middle = Dimensions.get('window').height / 2;
  last = { ...unchanged, isNear: ({ pageY }) => pageY > middle, isAnother: never };
}

/** Something that was asked for is there. Controls that were there before do what they did: who leafs on needn't wait. */
export function answerCame() {
  last = { ...last, isAltered: last.isAltered && isFresh(), changedAt: performance.now() };
}

/** What a press has sent is done, or a page or a popup has come, gone or come back. */
export function screenChanged() {
  last = { ...last, changedAt: performance.now(), isAltered: true };
}

export function fingerDown(isThere: boolean) {
  isDown = isThere;
}

/** Whether what the finger meant has given way while it was being pressed. */
export const isOvertaken = () => isDown && last.isAltered;

/** Whether a press would meet what has only just come under the finger: people with cold hands press twice. */
export const isTooSoon = (press: Press) =>
  isFresh() && last.isNear(press) && (last.isAltered || last.isAnother(press));
