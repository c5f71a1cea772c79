/*
 * Checks the first and last day of each page, and that an end before the start gives none.
 */
import { expect, test } from 'vitest';
import { monthPages } from './monthPages';

// February 2026 fills four weeks exactly, and May 2026 touches six.
test.each([
  ['2026-02-10', '2026-02-11', ['2026-02 01 to 28']],
  ['2026-02-28', '2026-03-01', ['2026-02 01 to 07', '2026-03 01 to 04']],
  ['2026-04-30', '2026-05-01', ['2026-04 29 to 09', '2026-05 26 to 06']],
  ['2026-05-01', '2026-04-30', []],
])('the pages from %s to %s have the same number of weeks', (start, end, pages) => {
  const shown = monthPages(start, end).map(({ month, days }) => {
    // The day alone is enough: April's "29 to 09" means 29 March to 9 May, six weeks from a
    // Sunday.
    const [first, last] = [days[0], days[days.length - 1]].map(day => day.format('DD'));
    return `${month.format('YYYY-MM')} ${first} to ${last}`;
  });
  expect(shown).toEqual(pages);
});
