import { type Locator, page } from 'vitest/browser';
import { guardOpen, popupsAtRest } from './testing';

// A test on a quick machine presses sooner than a person could, and the guards against double presses would drop it.
const locators: Locator = Object.getPrototypeOf(page.elementLocator(document.body));
const { click } = locators;
locators.click = async function (options) {
  await guardOpen();
  await popupsAtRest();
  return click.call(this, options);
};
