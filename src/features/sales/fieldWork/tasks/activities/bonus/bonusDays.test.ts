/*
 * Checks how campaign days are joined into bands and what the calendar is told of single days.
 * Each case builds days of August, runs them through campaignDays and compares the outcome.
 */
import dayjs from 'dayjs';
import { expect, test } from 'vitest';
import type { BonusDay } from '../records';
import { bandsOf, campaignDays, dayLooks } from './bonusDays';

/**
 * Passed in place of the clock. Day 5 joins each list, which is why it turns up in every expected
 * result.
 */
const today = dayjs('2026-08-05');

/** Days of August as [day, status, label]. */
const august = (...days: [number, number, string?][]): BonusDay[] =>
  days.map(([day, status, status_desc = '']) => ({
    date: `202608${String(day).padStart(2, '0')}`,
    status,
    status_desc,
    is_order: 0,
    is_grey: 0,
  }));

test.each<[string, BonusDay[], string]>([
  ['today stands alone', [], '5-5'],
  ['days of one colour belong together, with today', august([3, 2], [4, 2]), '3-5'],
  ['white days belong to no band', august([4, 1], [6, 1]), '5-5'],
  ['a label ends its band', august([1, 2], [2, 2, '已下单'], [3, 2], [4, 2], [6, 3]), '1-2 3-5 6-6'],
  ['the last colour is never divided', august([6, 2, '已下单'], [7, 2]), '5-7'],
])('%s', (_, list, bands) => {
  // Writes a band as its day numbers, so 20260803 to 20260805 reads "3-5".
  const days = ({ first = '', last = '' }) => `${Number(first.slice(6))}-${Number(last.slice(6))}`;
  expect(bandsOf(campaignDays(list, today)).map(days).join(' ')).toBe(bands);
});

// Day 5 occurs twice here, and the service's record with its label must win over the added one.
// Day 7 has no record, yet still gets an edge.
test("what the service says of today counts, and a band's ends are round", () => {
  const lookOf = dayLooks(campaignDays(august([4, 2], [5, 2, '已下单'], [6, 2]), today));
  const days = ['2026-08-04', '2026-08-05', '2026-08-06', '2026-08-07'].map(day => lookOf(dayjs(day)));
  expect(days.map(({ edge }) => edge)).toEqual(['start', 'medium', 'end', 'medium']);
  expect(days.map(({ record }) => record?.status_desc)).toEqual(['', '已下单', '', undefined]);
});
