/*
 * Checks the tree of wheel options against its bounds, and the way from picked values to a date
 * and back.
 */
import { expect, test } from 'vitest';
import { type DateField, dateModes, dateOf, dateTree, dateValues } from './dateTree';

test('a date wheel offers the days between its bounds', () => {
  const tree = dateTree(dateModes.datetime, new Date(2023, 2, 15, 10), new Date(2024, 1, 29));
  // Follows the values down the tree and gives the number of options there with the first and last
  // label. An unknown value leads to an empty list.
  const labels = (...path: number[]) => {
    let options = tree;
    for (const value of path) options = options.find(option => option.value === value)?.children ?? [];
    return [options.length, options.at(0)?.label, options.at(-1)?.label];
  };
  expect(labels()).toEqual([2, '2023年', '2024年']);
  expect(labels(2023)).toEqual([10, '3月', '12月']);
  expect(labels(2023, 3)).toEqual([17, '15日', '31日']);
  expect(labels(2024)).toEqual([2, '1月', '2月']);
  expect(labels(2024, 2)).toEqual([29, '1日', '29日']);
  // The latest date is at midnight, yet its day offers all 24 hours, since bounds restrict days
  // only.
  expect(labels(2024, 2, 29)).toEqual([24, '0时', '23时']);
  expect(labels(2024, 2, 29, 0)).toEqual([60, '0分', '59分']);
  // With bounds in the wrong order, months would run from 3 to 2, which gives an empty list.
  expect(dateTree(dateModes.date, new Date(2024, 2, 1), new Date(2024, 1, 1))).toMatchObject([
    { value: 2024, children: [] },
  ]);
});

test.each<[DateField[], number[], Date]>([
  [dateModes.month, [2024, 2], new Date(2024, 1, 29, 13, 14, 15)],
  [dateModes.date, [2024, 4, 30], new Date(2024, 3, 30, 13, 14, 15)],
  [dateModes.time, [7, 5], new Date(2024, 0, 31, 7, 5, 15)],
])('picked on the 31st, %o %o is the date that it names', (fields, values, expected) => {
  expect(dateOf(fields, values, new Date(2024, 0, 31, 13, 14, 15))).toEqual(expected);
  expect(dateValues(fields, expected)).toEqual(values);
});
