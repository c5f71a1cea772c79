import { type Locator, page } from 'vitest/browser';
import { guardOpen } from './testing';

// A test on a quick machine presses sooner than a person could, and the guard against double presses would drop it.
const locators: Locator = Object.getPrototypeOf(page.elementLocator(document.body));
const { click } = locators;
locators.click = async function (options) {
  await guardOpen();
  return click.call(this, options);
};
