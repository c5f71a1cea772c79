/*
 * Starts the gallery in the simulator and walks it as a user would, by presses and the back key.
 * Each test opens its own phone first, then starts the entry with a page.
 */
import { expect, test } from 'vitest';
import { salesPhone } from '#dev/salesApp';
import { hostSimulator } from '#dev/simulator/hostSimulator';
import { pressBack } from '#dev/testing';
import { galleryPages } from '.';

/**
 * Every page with this prefix becomes a test of its own.
 */
const pages = galleryPages.filter(name => name.startsWith('Blocks'));

test.each(pages)('%s draws its blocks, and the pages that they fill', async page => {
  const { phone } = await salesPhone();
  hostSimulator.start('GALLERY', { page });
  await expect.element(phone.getByTestId('sample').first()).toBeVisible();
  const links = phone.getByText(/^(open|prompt)$/);
  for (const link of links.all()) {
    // The back key must return to the blocks before the next link can be pressed.
    await link.click();
    await pressBack();
  }
});

test('the back key leads from a page to the list of pages, and from there out', async () => {
  const { phone } = await salesPhone();
  hostSimulator.start('GALLERY', { page: 'Icons' });
  await expect.element(phone.getByText('dark', { exact: true })).toBeVisible();
  const list = phone.getByText('BlocksCards', { exact: true });
  // Checked without waiting, which is sound only because the page is already visible.
  expect(list.query()).toBeNull();
  await pressBack();
  await expect.element(list).toBeVisible();
  // The gallery handles back just while a page is open, so this second press leaves it.
  await pressBack();
  await expect.element(phone.getByText('打开应用')).toBeVisible();
});
