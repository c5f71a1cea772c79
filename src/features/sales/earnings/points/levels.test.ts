/*
 * Checks the arithmetic of the progress bar and the choice of a level's look, with no page around
 * them.
 */
import { expect, test } from 'vitest';
import { levelLook, levelProgress } from './levels';

test.each([
  { points: -5, filled: 0, reached: 0 },
  { points: 99, filled: 0, reached: 0 },
  { points: '100', filled: 50, reached: 1 },
  { points: 150, filled: 100, reached: 1 },
  { points: 300, filled: 250, reached: 3 },
  { points: 301, filled: 300, reached: 3 },
])('$points points fill $filled of 300 and reach $reached steps', ({ points, filled, reached }) => {
  // Three cells of 100 have their middles at 50, 150 and 250. So 150 points, halfway from the
  // first step to the second, fill 100.
  const steps = [{ score: 100 }, { score: '200' }, { score: 300 }];
  expect(levelProgress(steps, points, 300)).toEqual({ filled, reached });
});

test('a level without points is grey, and an unknown one still has a look', () => {
  expect(levelLook({ level: 'P1', lastscore: '' })).toMatchObject({
    color: '#666666',
    back: 'icon/icon_rankBack_p1_y',
    tag: 'icon/icon_rank_i_p1_y',
  });
  // Zero points turn only P1 grey.
  expect(levelLook({ level: 'P2-1', lastscore: 0 })).toMatchObject({
    color: '#795538',
    badge: 'icon/icon_rank_p2_1',
  });
  expect(levelLook({})).toMatchObject({ color: '#FFFFFF' });
});
