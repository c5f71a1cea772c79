/*
 * Checks labels, first days and the newest-first order of four quarters, once from a leap day
 * whose list crosses into the previous year and once within a single year.
 */
import { expect, test } from 'vitest';
import { quartersUpTo } from './quarters';

test.each([
  [
    '2020-02-29',
    [
      '2020年第一季度 20200101',
      '2019年第四季度 20191001',
      '2019年第三季度 20190701',
      '2019年第二季度 20190401',
    ],
  ],
  [
    '2020-11-30',
    [
      '2020年第四季度 20201001',
      '2020年第三季度 20200701',
      '2020年第二季度 20200401',
      '2020年第一季度 20200101',
    ],
  ],
])('the quarters up to %s', (day, quarters) => {
  expect(quartersUpTo(new Date(day)).map(({ label, value }) => `${label} ${value}`)).toEqual(quarters);
});
