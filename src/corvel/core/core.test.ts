/*
 * Pins down the plain functions below pickers and calendars: option trees, conversion between
 * dates and wheel values, month grids, ranges and number texts. None of them needs a page, so
 * inputs and results are compared directly. The cases sit mostly on edges such as short months,
 * reversed bounds and values that don't exist.
 */
import { expect, test } from 'vitest';
import { walkCascade } from './cascade';
import { type DateField, dateModes, dateOf, dateTree, dateValues } from './dateTree';
import { monthCells, nextRange, rangePlace, weekDays } from './days';
import { checkValidNum, numFormat } from './numbers';

/**
 * The day comes first and the month counts from 1, so day(1, 2) is the first of February.
 */
const day = (date: number, month = 1) => new Date(2024, month - 1, date);

test('a cascade keeps values that exist and falls back to the first option', () => {
  const city = (value: string) => ({ label: value, value });
  // 朝阳 lies below two provinces, so it can only be found by following the path; 台湾 has nothing
  // below it.
  const tree = [
    { ...city('河北'), children: [city('石家庄'), city('朝阳')] },
    { ...city('辽宁'), children: [city('沈阳'), city('朝阳')] },
    city('台湾'),
  ];
  const values = (...chosen: string[]) => walkCascade(tree, chosen).map(level => level.chosen?.value);
  expect(values('辽宁', '朝阳')).toEqual(['辽宁', '朝阳']);
  expect(values('辽宁', '石家庄')).toEqual(['辽宁', '沈阳']);
  // Below an option without children the levels go on, one for each value asked, with nothing
  // chosen.
  expect(values('台湾', '朝阳', '')).toEqual(['台湾', undefined, undefined]);
  expect(walkCascade(tree, ['?']).map(({ matches, options }) => [matches, options.length])).toEqual([
    [false, 3],
  ]);
});

test('a date wheel offers the days between its bounds', () => {
  // `Date` counts months from 0: the bounds are 15 March 2023, 10:00, and 29 February 2024, 00:00.
  const tree = dateTree(dateModes.datetime, new Date(2023, 2, 15, 10), new Date(2024, 1, 29));
  // Follows a path of values down the tree and tells the number of options there with the first
  // and last label.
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
  // The upper bound is midnight, yet its day offers the full 24 hours.
  expect(labels(2024, 2, 29)).toEqual([24, '0时', '23时']);
  expect(labels(2024, 2, 29, 0)).toEqual([60, '0分', '59分']);
  // With the lower bound a month after the upper one, the year remains but has no months.
  expect(dateTree(dateModes.date, day(1, 3), day(1, 2))).toMatchObject([{ value: 2024, children: [] }]);
});

// Setting only the month on 31 January would overflow to 2 March, so the day is cut to 29. For 30
// April the day must not overflow through the old 31 either. Fields that aren't picked, such as
// the seconds, keep their values.
test.each<[DateField[], number[], Date]>([
  [dateModes.month, [2024, 2], new Date(2024, 1, 29, 13, 14, 15)],
  [dateModes.date, [2024, 4, 30], new Date(2024, 3, 30, 13, 14, 15)],
  [dateModes.time, [7, 5], new Date(2024, 0, 31, 7, 5, 15)],
])('picked on the 31st, %o %o is the date that it names', (fields, values, expected) => {
  expect(dateOf(fields, values, new Date(2024, 0, 31, 13, 14, 15))).toEqual(expected);
  expect(dateValues(fields, expected)).toEqual(values);
});

test('a month starts below its week day', () => {
  expect(weekDays(1).map(({ label }) => label)).toEqual([...'一二三四五六日']);
  expect(weekDays()).toEqual([]);
  // June 2024 begins on a Saturday.
  expect(monthCells(day(15, 6), 0).map(cell => cell?.label)).toEqual([
    ...Array(6).fill(undefined),
    ...Array.from({ length: 30 }, (_, index) => String(index + 1)),
  ]);
  // With Saturday as first day, June 2024 needs no blanks.
  expect(monthCells(day(15, 6), 6)).toHaveLength(30);
});

test('two presses choose a range in order, a third starts anew', () => {
  const started = nextRange([], day(9));
  const range = nextRange(started, day(5));
  expect(range).toEqual([day(5), day(9)]);
  expect(nextRange(range, day(7))).toEqual([day(7)]);
  // Strings of this form sort like the dates they name, so they can be compared as they are.
  expect(nextRange(['2024-01-31'], '2024-02-01')).toEqual(['2024-01-31', '2024-02-01']);

  const places = (selection: Date[]) => [4, 5, 7, 9, 10].map(date => rangePlace(day(date), selection));
  // The range is passed backwards to show that its order doesn't matter.
  expect(places(range.toReversed())).toEqual([undefined, 'start', 'middle', 'end', undefined]);
  expect(places([day(5)])).toEqual([undefined, 'single', undefined, undefined, undefined]);
  // The day numbers are 20240031, 20240101 and 20240102, which keep their order across the month's
  // end.
  expect(rangePlace(day(1, 2), [day(31), day(2, 2)])).toBe('middle');
});

test('numbers are shown with their decimals and typed texts are cleaned', () => {
  // 1.005 is stored slightly below its value, so plain `toFixed(2)` would give 1.00. Halves go
  // away from zero: -2.5 becomes -3, where `Math.round` gives -2.
  expect([numFormat(0.1 + 0.2, 2), numFormat(1.005, 2), numFormat(-2.5), numFormat(undefined)]).toEqual([
    '0.30',
    '1.01',
    '-3',
    '',
  ]);
  // A second point is dropped while its digits stay, and a leading minus survives.
  expect(['1a2', '1.2.3', ' -5', '个'].map(checkValidNum)).toEqual(['12', '1.23', '-5', '']);
});
