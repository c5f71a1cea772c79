import { expect, vi } from 'vitest';
import { type Locator, page } from 'vitest/browser';
import { host } from '#/platform/host';
import { dialogPause, forgetPresses } from '#/platform/presses';
import { shared } from '#/platform/shared';
import { phoneState } from './simulator/phoneState';
import { guardOpen } from './testing';

/** Goes on while a test's clock stands still. */
const { setTimeout: later } = window;

/** Ends when the test has heard of the press that is under way. */
let reported: Promise<unknown> = Promise.resolve();

function isBetweenSides(element: Element) {
  const { left, width } = element.getBoundingClientRect();
  const middle = left + width / 2;
  return middle >= 0 && middle <= window.innerWidth;
}

// A test presses sooner than a person could, and means it. `pressAgain` presses as people do.
window.addEventListener('click', event => event.isTrusted && forgetPresses(), true);

/**
 * The apps drop moves on a page that has just opened, and what they would tell while a toast shows.
 */
async function whenReady(locator: Locator) {
  await expect.element(locator).toBeVisible();
  // The end of a toast may take a form off the stack, which keeps further moves off for a moment.
  await vi.waitUntil(() => !shared.showToast);
  phoneState.get().toast?.end();
  await new Promise(resolve => later(resolve, 20));
  await guardOpen();
  // What comes in from the side takes a press on the way for the start of a swipe.
  await vi.waitUntil(() => isBetweenSides(locator.element()), 600).catch(() => {});
}

const locators: Locator = Object.getPrototypeOf(page.elementLocator(document.body));

for (const kind of ['click', 'dblClick'] as const) {
  const pressNow = locators[kind];
  locators[kind] = async function (options) {
    await whenReady(this);
    const press = pressNow.call(this, options);
    const begin = () => {
      reported = press.catch(() => {});
    };
    window.addEventListener('pointerdown', begin, { capture: true, once: true });
    await press
      .catch(failure => {
        const above = phoneState.get().dialogs.map(({ answer, ...dialog }) => dialog);
        throw Object.assign(failure, {
          message: `${failure.message}\nAbove the page: ${JSON.stringify(above)}`,
        });
      })
      .finally(() => window.removeEventListener('pointerdown', begin, { capture: true }));
  };
}

// A busy machine reports a press so late, and looks at the page so seldom, that a toast would be gone by then.
const { toast } = host.dialogs;
host.dialogs.toast = async options => {
  await reported;
  return toast(JSON.stringify({ ...JSON.parse(options), duration: 20 }));
};

// Nor does a test press on before a dialog comes, or need time to read it.
dialogPause.ms = 0;
for (const kind of ['alert', 'sheet'] as const) {
  const show = host.dialogs[kind];
  host.dialogs[kind] = options => {
    forgetPresses();
    return show(options);
  };
}
