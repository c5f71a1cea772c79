/*
 * Holds the level functions to tables of plain records: the progress towards the next level, the
 * points still missing, and which level is shown.
 */
import { expect, test } from 'vitest';
import { missingPoints, promotionProgress, shownLevel } from './userLevel';

// With negative points the level's start counts too: (-20 + 100) / (0 + 100) gives 80 percent.
// Results outside the range are cut: 300 of 200 stays at 100, and -150 stays at 0. Without a next
// level both figures are 0.
test.each([
  { points: 50, start: 0, next: 200, progress: 25, missing: 150 },
  // Points are counted from 0, not from the level's beginning.
  { points: '150', start: '100', next: '200', progress: 75, missing: 50 },
  { points: 300, start: 100, next: 200, progress: 100, missing: 0 },
  { points: -20, start: -100, next: 0, progress: 80, missing: 20 },
  { points: -150, start: -100, next: 0, progress: 0, missing: 150 },
  { points: 50, start: 0, next: undefined, progress: 0, missing: 0 },
  { points: undefined, start: undefined, next: undefined, progress: 0, missing: 0 },
])('$points points between $start and $next', ({ points, start, next, progress, missing }) => {
  const level = { cur_exp: points, cur_level_exp_require: start, next_level_exp_require: next };
  expect([promotionProgress(level), missingPoints(level)]).toEqual([progress, missing]);
});

test('a proposed level goes before the held one', () => {
  const held = { level_name: 'P2-3', level_title: '高级销售' };
  expect(shownLevel({ ...held, draft_level_name: 'P3-1' })).toEqual({
    isDraft: true,
    name: 'P3-1',
    title: '高级销售',
  });
  expect(shownLevel({ ...held, draft_level_name: '' })).toMatchObject({ isDraft: false, name: 'P2-3' });
  // A record without any level still yields text to show, a dash for name and title.
  expect(shownLevel({})).toEqual({ isDraft: false, name: '-', title: '-' });
});
