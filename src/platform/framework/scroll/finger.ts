import { type Scroller, scrollersAround } from './Scroller';

interface Press {
  x: number;
  y: number;
  at: number;
  scrollers: Scroller[];
  /** The scroll view that the press drags, once it has moved far enough. */
  dragged?: Scroller;
  /** The browser scrolls by itself; we only tell when the finger comes and goes. */
  byBrowser?: boolean;
}

/** How far a finger moves before its press becomes a drag. */
const SLOP = 8;
/** What uses the mouse in its own way. */
const OWN_MOUSE = 'input, textarea, select, video, audio, [contenteditable="true"]';

let press: Press | undefined;
let panning = false;
/** The press has moved something, so the click that the browser makes of it must not count. */
let spent = false;

/** A gesture of the app's own holds the finger, so that nothing scrolls under it. */
export function setPanning(active: boolean) {
  panning = active;
  if (!active) spent = true;
}

const pointOf = (event: MouseEvent | TouchEvent) => ('touches' in event ? event.touches[0] : event);

function block(event: Event) {
  if (event.cancelable) event.preventDefault();
}

function usesMouse(element: Element) {
  return element.closest(OWN_MOUSE) !== null || getComputedStyle(element).userSelect === 'text';
}

function down(event: MouseEvent | TouchEvent) {
  const target = event.target as Element;
  const { clientX: x, clientY: y } = pointOf(event);
  press = undefined;
  if ('touches' in event) {
    if (event.touches.length > 1) return;
  } else {
    if (event.button !== 0 || usesMouse(target)) return;
    // A finger takes no focus from a text field, selects no text and drags no image.
    event.preventDefault();
  }
  // A page that closed during its gesture never told of the end.
  panning = false;
  press = { x, y, at: event.timeStamp, scrollers: scrollersAround(target) };
  for (const scroller of press.scrollers) scroller.halt();
}

/** Runs after the app's own gestures had their chance to take the finger. */
function decide(event: MouseEvent | TouchEvent) {
  if (panning) {
    press = undefined;
    block(event);
  }
  if (!press || press.dragged) return;
  const { clientX, clientY } = pointOf(event);
  const x = clientX - press.x;
  const y = clientY - press.y;
  const way = Math.hypot(x, y);
  if (way < SLOP) return;
  const horizontal = Math.abs(x) > Math.abs(y);
  const forward = (horizontal ? x : y) < 0;
  const along = press.scrollers.filter(candidate => candidate.horizontal === horizontal);
  // A list at its end is dragged too, though it stays: pages load more when they are pulled there.
  const scroller =
    along.find(candidate => candidate.canMove(forward)) ??
    along.find(candidate => candidate.canMove(!forward));
  if (!scroller) return;
  const byBrowser = 'touches' in event && !scroller.needsHelp(forward);
  press = {
    ...press,
    x: press.x + (x * SLOP) / way,
    y: press.y + (y * SLOP) / way,
    dragged: scroller,
    byBrowser,
  };
  scroller.grab(press.at);
  if (byBrowser) return;
  // A quick finger may tell of its whole way at once.
  follow(event);
  // Touchables give up a press when something around them scrolls.
  document.documentElement.dispatchEvent(new Event('scroll'));
}

function follow(event: MouseEvent | TouchEvent) {
  // The button came up where no event told us.
  if ('buttons' in event && !event.buttons) up(event);
  if (!press?.dragged || press.byBrowser) return;
  const { clientX, clientY } = pointOf(event);
  event.stopPropagation();
  block(event);
  const distance = press.dragged.horizontal ? clientX - press.x : clientY - press.y;
  press.dragged.drag(distance, event.timeStamp);
}

function up(event: Event) {
  if (press?.dragged) {
    spent = true;
    press.dragged.drop(event.timeStamp);
  }
  press = undefined;
}

function click(event: MouseEvent) {
  // Clicks that come from the keyboard or from code have no detail.
  if (!spent || event.detail === 0) return;
  event.stopPropagation();
  event.preventDefault();
}

const page = globalThis.window;
page?.addEventListener(
  'pointerdown',
  () => {
    spent = false;
  },
  true,
);
page?.addEventListener('mousedown', down, true);
page?.addEventListener('mousemove', follow, true);
page?.addEventListener('mousemove', decide);
page?.addEventListener('mouseup', up);
page?.addEventListener('touchstart', down, { capture: true, passive: true });
page?.addEventListener('touchmove', follow, { capture: true, passive: false });
page?.addEventListener('touchmove', decide, { passive: false });
page?.addEventListener('touchend', up);
page?.addEventListener('touchcancel', up);
page?.addEventListener('click', click, true);
