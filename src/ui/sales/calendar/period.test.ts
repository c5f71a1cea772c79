/*
 * Checks through the name of a period where it starts and where the last day cuts it off.
 */
import { expect, test } from 'vitest';
import { chosenPeriod, periodAround, type Unit } from './period';

// 2026-05-06 is a Wednesday, and January 2026 begins on a Thursday.
test.each<[Unit, string, string, string]>([
  ['day', '2026-05-06', '2026-05-06', '2026-05-06'],
  ['week', '2026-05-06', '2026.05.03-2026.05.06', '2026-05-06'],
  ['month', '2026-05-06', '2026.05.01-2026.05.06', '2026-05-06'],
  ['week', '2026-05-06', '2026.05.03-2026.05.09', '2026-06-01'],
  ['week', '2026-01-02', '2025.12.28-2026.01.03', '2026-05-06'],
  ['month', '2026-02-14', '2026.02.01-2026.02.28', '2026-05-06'],
])('the %s around %s is %s when nothing after %4$s counts', (unit, day, text, maxDate) => {
  // The same week ends on 6 May or on 9 May, depending on whether the last day is 6 May or 1 June.
  expect(chosenPeriod(periodAround(day, unit, maxDate)).dataName).toBe(text);
});
