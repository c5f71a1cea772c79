import { createRoot } from 'react-dom/client';
import { View } from 'react-native';
import { expect, onTestFinished, vi } from 'vitest';
import { cdp, type Locator, page } from 'vitest/browser';
import { shared } from '#/platform/shared';
import { hostSimulator } from './simulator/hostSimulator';

/** Draws an element over the whole window, as the phone host does, and removes it when the test ends. */
export async function screen(element: React.ReactNode) {
  const container = document.createElement('div');
  // Without a name of its own, each search would go through all elements of the page.
  container.dataset.testid = 'screen';
  container.style.cssText = 'position:fixed;inset:0;display:flex';
  document.body.append(container);
  const root = createRoot(container);
  root.render(<View style={{ flex: 1 }}>{element}</View>);
  onTestFinished(() => {
    root.unmount();
    container.remove();
  });
  return page.elementLocator(container);
}

/** For half a second after a page has opened, the apps drop further moves. */
export const guardOpen = () => vi.waitUntil(() => shared.isClick !== false);

const clickAt = (clientX: number, clientY: number) =>
  document
    .elementsFromPoint(clientX, clientY)
    // What other tests have left above the page takes no press.
    .find(element => element.closest('[data-testid="screen"]'))
    ?.dispatchEvent(
      new MouseEvent('click', { bubbles: true, cancelable: true, detail: 1, clientX, clientY }),
    );

/** Presses one spot again and again, as impatient people do: the apps leave out what nobody can have meant. */
export async function pressAgain(spot: Locator, { times, every }: { times: number; every: number }) {
  const { x, y } = middleOnScreen(await vi.waitFor(() => spot.element()));
  const begin = performance.now();
  for (let count = 0; count < times; count++) {
    const left = begin + count * every - performance.now();
    await new Promise(resolve => setTimeout(resolve, Math.max(0, left)));
    clickAt(x, y);
  }
}

/** Presses the phone's back key as a person does, who has seen the page first. While something loads, it does nothing. */
export async function pressBack() {
  await guardOpen();
  await vi.waitUntil(() => !hostSimulator.state().loading);
  hostSimulator.state().toast?.end();
  hostSimulator.back();
}

type Devtools = { send(method: string, options: object): Promise<void> };

/** Waits for the next event of a kind, and tells whether it has come in time. */
function heard(event: 'pointerdown' | 'pointermove') {
  let hasCome = false;
  const come = () => {
    hasCome = true;
  };
  window.addEventListener(event, come, { capture: true, once: true });
  return (milliseconds: number) => vi.waitUntil(() => hasCome, milliseconds).catch(() => false);
}

/** Throws as long as the element is scrolled aside: where it was then, no press would reach it. */
function middleOnScreen(element: Element) {
  const box = element.getBoundingClientRect();
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  if (x < 0 || x > window.innerWidth || y < 0 || y > window.innerHeight)
    throw new Error('It is off the screen');
  return { x, y };
}

/** Presses in the middle of an element, perhaps rests there, moves by so many units and lets go. */
export async function drag(
  element: Locator,
  { x = 0, y = 0, restMs = 0 },
  using: 'mouse' | 'finger' = 'mouse',
) {
  const devtools = cdp() as unknown as Devtools;
  // The test page is a scaled frame of the browser's page.
  const frame = (window.frameElement as Element).getBoundingClientRect();
  const scale = frame.width / window.innerWidth;
  const middle = await vi.waitFor(() => middleOnScreen(element.element()));
  const steps = 8;
  let begin = Date.now() / 1000;
  const send = (phase: 'Pressed' | 'Moved' | 'Released', part: number) => {
    // However slowly a busy machine sends them, the events tell of a quick finger.
    const timestamp = begin + part * steps * 0.01;
    const point = {
      x: frame.x + (middle.x + x * part) * scale,
      y: frame.y + (middle.y + y * part) * scale,
    };
    if (using === 'mouse') {
      const pressed = { button: 'left', buttons: phase === 'Released' ? 0 : 1, clickCount: 1 };
      return devtools.send('Input.dispatchMouseEvent', {
        type: `mouse${phase}`,
        timestamp,
        ...point,
        ...pressed,
      });
    }
    const type = { Pressed: 'touchStart', Moved: 'touchMove', Released: 'touchEnd' }[phase];
    return devtools.send('Input.dispatchTouchEvent', {
      type,
      timestamp,
      touchPoints: phase === 'Released' ? [] : [point],
    });
  };
  const pressed = heard('pointerdown');
  await send('Pressed', 0);
  // A busy browser loses a press now and then.
  while (!(await pressed(2000))) {
    await send('Released', 0);
    await send('Pressed', 0);
  }
  if (restMs) {
    await new Promise(resolve => setTimeout(resolve, restMs));
    begin = Date.now() / 1000;
  }
  const moved = heard('pointermove');
  await send('Moved', 1 / steps);
  // Gestures count from the first move that they hear of, which a busy browser makes one with those that follow.
  if (using === 'mouse' && (x || y)) await moved(5000);
  for (let step = 2; step <= steps; step++) await send('Moved', step / steps);
  await send('Released', 1);
}

/** Ends the glide after a drag, as a turn of the wheel does. It would take the view on to another place. */
export const halt = (scrollView: Element) => scrollView.dispatchEvent(new WheelEvent('wheel'));

/** Moves the scroll view around an element down to a place. It has not come to rest there yet. */
export async function scroll(element: Locator, top: number) {
  let view: Element = await vi.waitFor(() => element.element());
  while (getComputedStyle(view).overflowY !== 'auto') view = view.parentElement as Element;
  halt(view);
  do {
    const moved = new Promise(resolve => view.addEventListener('scroll', resolve, { once: true }));
    // What makes the view long enough may not be drawn yet.
    await vi.waitFor(() => {
      view.scrollTop = top;
      expect(Math.abs(view.scrollTop - top)).toBeLessThanOrEqual(1);
    });
    await moved;
    // Something just drawn may have taken its first place meanwhile.
  } while (Math.abs(view.scrollTop - top) > 1);
}
