import { expect, test } from 'vitest';
import { checkValidNum, handleFloat, numFormat, wholeNumber } from './numbers';

test('numbers are shown with their decimals and typed texts are cleaned', () => {
  expect([numFormat(0.1 + 0.2, 2), numFormat(1.005, 2), numFormat(-2.5), numFormat(undefined)]).toEqual([
    '0.30',
    '1.01',
    '-3',
    '',
  ]);
  expect(['1a2', '1.2.3', ' -5', '个', '1,', '1,234.5'].map(checkValidNum)).toEqual([
    '12',
    '1.23',
    '-5',
    '',
    '1.',
    '1234.5',
  ]);
  expect(['50.5', '1，5', '1,500', '￥050', '0'].map(wholeNumber)).toEqual(['50', '1', '1500', '50', '0']);
});

test.for<[Parameters<typeof handleFloat>, string]>([
  [[12.5], '12.5'],
  [['12.5', 2, true], '12.50'],
  [[99_999.999], '100000.00'],
  [[123_456], '12.35w'],
  [[150_000], '15w'],
  [['abc', 2, true], '0'],
])('the figure %j reads %s', ([figure, shown]) => {
  expect(handleFloat(...figure)).toBe(shown);
});
