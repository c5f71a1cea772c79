/*
 * Works the viewer with drags, clicks and hand-made touch events, and reads the outcome from the
 * counter and from the boxes of the `img` elements. The expected numbers belong to a window 375
 * wide and 812 high.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { drag, screen } from '#dev/testing';
import { ImageViewer } from './ImageViewer';

/** Twice as wide as high. */
const picture = (colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="200"><path fill="${colour}" d="M0 0h400v200H0z"/></svg>`,
  )}`;

const viewer = page.getByRole('dialog');
const count = page.getByText(/^\d\/3$/);

async function open(index?: number) {
  const close = vi.fn();
  const images = ['red', 'green', 'blue'].map(picture);
  await screen(<ImageViewer images={images} index={index} onClose={close} />);
  await expect.element(count).toBeVisible();
  return close;
}

/**
 * Colour names pass through `encodeURIComponent` unchanged, so the source tells the pictures
 * apart. Gives undefined while no such picture is in the document.
 */
const boxOf = (colour: string) =>
  [...document.querySelectorAll('img')].find(({ src }) => src.includes(colour))?.getBoundingClientRect();

const pause = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

test('a swipe turns to the next picture and stops at the last', async () => {
  const close = await open(1);
  await drag(viewer, { x: -150 });
  await expect.element(count).toHaveTextContent('3/3');
  await expect.poll(() => boxOf('blue')?.x).toBe(0);
  await drag(viewer, { x: -150 });
  await expect.poll(() => boxOf('blue')?.x).toBe(0);
  await drag(viewer, { x: 150 }, 'finger');
  await expect.element(count).toHaveTextContent('2/3');
  // Leaves time for a close that comes late, which the next line would otherwise miss.
  await pause(300);
  expect(close).not.toHaveBeenCalled();
});

test('a double tap zooms, a zoomed picture is moved up to its edge, a tap closes', async () => {
  const close = await open();
  await expect.poll(() => boxOf('red')?.width).toBe(375);
  await viewer.dblClick();
  await expect.poll(() => boxOf('red')?.width).toBe(375 * 2.5);
  const before = boxOf('red')?.x ?? 0;
  // The `img` box is as high as the window and grows about its middle, so its top lies 812 * (2.5
  // - 1) / 2 = 609 above the window's. The picture inside is 187.5 high, zoomed 468.75, which is
  // less than 812: the 200 downwards have no effect, the 100 sideways count in full.
  await drag(viewer, { x: 100, y: 200 });
  // Zoomed it is still less high than the window, so it stays in the middle.
  await expect.poll(() => boxOf('red')).toMatchObject({ x: before + 100, y: -812 * 0.75 });
  await expect.element(count).toHaveTextContent('1/3');
  expect(close).not.toHaveBeenCalled();
  await viewer.click();
  await expect.poll(() => close.mock.calls.length).toBe(1);
});

test('two fingers zoom, at most four times, and lifting them is no tap', async () => {
  const close = await open();
  await expect.poll(() => boxOf('red')?.width).toBe(375);
  // The middle of the window, between the two fingers.
  const target = document.elementFromPoint(187, 406) as Element;
  const fingers = async (type: string, ...places: number[]) => {
    const touches = places.map(
      (x, identifier) => new Touch({ identifier, target, clientX: x, clientY: 406, pageX: x, pageY: 406 }),
    );
    target.dispatchEvent(
      new TouchEvent(type, {
        touches,
        targetTouches: touches,
        changedTouches: touches,
        bubbles: true,
        cancelable: true,
      }),
    );
    // Moves of the same moment count as one.
    await pause(20);
  };
  // The fingers start 20 apart. At 40 the picture is twice as wide; at 200 it would be ten times,
  // but the limit holds it at four.
  await fingers('touchstart', 177, 197);
  await fingers('touchmove', 177, 197);
  await fingers('touchmove', 167, 207);
  await expect.poll(() => boxOf('red')?.width).toBe(375 * 2);
  await fingers('touchmove', 87, 287);
  await expect.poll(() => boxOf('red')?.width).toBe(375 * 4);
  // Without places the list of touches is empty, as when both fingers leave at once.
  await fingers('touchend');
  await pause(300);
  expect(close).not.toHaveBeenCalled();
});
