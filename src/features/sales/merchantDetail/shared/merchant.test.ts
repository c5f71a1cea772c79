/*
 * Checks the calculation of a category's share and the sorting of tasks into reviews and others,
 * with plain records and no simulated phone.
 */
import { expect, test } from 'vitest';
import { areTasksDone, openReviews } from './merchantTasks';
import { categoryShare } from './orderRecords';

// The change is measured against the amount before: 1,200 less 200 is 1,000, of which 200 is 20%.
// A fall gives the same 20%, and its direction shows only in `range`.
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
  expect(categoryShare(row)).toMatchObject(share);
});

test('open reviews are named, and leave the other tasks done', () => {
  const reviews = [
    { object_type: 14, status: '0' },
    { object_type: '13', status: 0 },
    { object_type: 1, status: '1' },
  ];
  // The names follow the order of the review types, 13 before 14, not that of the tasks.
  expect(openReviews(reviews)).toBe('【新注册审核】、【信息变更审核】');
  expect(areTasksDone(reviews)).toBe(true);
  expect(openReviews(reviews.map(task => ({ ...task, status: '1' })))).toBe('');
  expect(areTasksDone([{ object_type: 1, status: '0' }])).toBe(false);
});
