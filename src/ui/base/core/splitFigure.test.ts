/*
 * Checks how figures are rounded, split at the point and given a unit.
 */
import { expect, test } from 'vitest';
import { splitFigure } from './splitFigure';

// 123456.7 has one decimal, so 12.34567 is cut to 12.3. Exactly 10000 gets no unit, as a range
// excludes its ends.
test.for<[Parameters<typeof splitFigure>, string]>([
  [[123456.7], '12|3|w'],
  [[9999], '9999||'],
  [[10_000], '10000||'],
  [[20_000], '2||w'],
  [[1.999, { decimals: 2 }], '2|00|'],
  [['12.50'], '12|50|'],
  [
    [
      2_500_000,
      {
        ranges: [
          { min: 1e6, unit: '百万' },
          { min: 1e4, max: 1e6, unit: '万' },
        ],
      },
    ],
    '3||百万',
  ],
  [[500, { ranges: [{ unit: '元' }] }], '500||元'],
])('%j is shown as %s', ([figure, shown]) => {
  const { integer, decimal, unit } = splitFigure(...figure);
  expect([integer, decimal, unit].join('|')).toBe(shown);
});
