/*
 * Checks `timeRanges` by writing each beginning with its first and last end, as in "06:00
 * 07:00..08:00".
 */
import { expect, test } from 'vitest';
import { timeRanges } from './timeRanges';

const rangesOf = (begin: string, end: string, step: number) =>
  timeRanges({ begin, end, step }).map(
    ({ label, children }) => `${label} ${children[0].label}..${children.at(-1)?.label}`,
  );

test('ranges keep their shortest length, also past midnight and to the end of the day', () => {
  expect(rangesOf('06:00', '08:00', 60)).toEqual([
    '06:00 07:00..08:00',
    '06:30 07:30..08:00',
    '07:00 08:00..08:00',
  ]);
  // The last beginning is 08:30 less the step of 120 minutes, 06:30.
  expect(rangesOf('06:00', '08:30', 120)).toEqual(['06:00 08:00..08:30', '06:30 08:30..08:30']);
  expect(rangesOf('23:00', '01:00', 60)).toEqual([
    '23:00 00:00..01:00',
    '23:30 00:30..01:00',
    '00:00 01:00..01:00',
  ]);
  // Without passing midnight the end stays 24:00 and doesn't become 00:00.
  expect(rangesOf('00:00', '24:00', 60).at(-1)).toBe('23:00 24:00..24:00');
});
