import { expect, test } from 'vitest';
import { monthCells, nextRange, rangePlace, weekDays } from './days';

const day = (date: number, month = 1) => new Date(2024, month - 1, date);

test('a month starts below its week day', () => {
  expect(weekDays(1).map(({ label }) => label)).toEqual([...'一二三四五六日']);
  expect(weekDays()).toEqual([]);
  // June 2024 begins on a Saturday.
  expect(monthCells(day(15, 6), 0).map(cell => cell?.label)).toEqual([
    ...Array(6).fill(undefined),
    ...Array.from({ length: 30 }, (_, index) => String(index + 1)),
  ]);
  expect(monthCells(day(15, 6), 6)).toHaveLength(30);
});

test('two presses choose a range in order, a third starts anew', () => {
  const started = nextRange([], day(9));
  const range = nextRange(started, day(5));
  expect(range).toEqual([day(5), day(9)]);
  expect(nextRange(range, day(7))).toEqual([day(7)]);
  expect(nextRange(['2024-01-31'], '2024-02-01')).toEqual(['2024-01-31', '2024-02-01']);

  const places = (selection: Date[]) => [4, 5, 7, 9, 10].map(date => rangePlace(day(date), selection));
  expect(places(range.toReversed())).toEqual([undefined, 'start', 'middle', 'end', undefined]);
  expect(places([day(5)])).toEqual([undefined, 'single', undefined, undefined, undefined]);
  expect(rangePlace(day(1, 2), [day(31), day(2, 2)])).toBe('middle');
});
