/*
 * Checks how `categoryShare` derives change, direction and ratio from a row of texts and numbers.
 */
import { expect, test } from 'vitest';
import { categoryShare } from './orderRecords';

// First row: 1200 - 200 = 1000 before, and 200 / 1000 gives 20%. Second: 800 + 200 = 1000 before,
// and the change loses its sign.
test.each([
  [
    { value: '1,200', diff_amount: '200', amount_rate: 12 },
    { change: '20%', range: 1, class_ratio: 12 },
  ],
  [
    { value: '800', diff_amount: '-200', amount_rate: -3 },
    { change: '20%', range: -1, class_ratio: 3 },
  ],
  // He hadn't bought any before.
  [
    { value: '200', diff_amount: '200', amount_rate: 0 },
    { change: '0%', range: 0 },
  ],
  [{}, { change: '0%', current_amount_format: '￥0' }],
])('the share of a category: %j', (row, share) => {
  // Only the listed fields are compared; others in the result are ignored.
  expect(categoryShare(row)).toMatchObject(share);
});
