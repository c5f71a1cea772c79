import { expect, test } from 'vitest';
import { filterParams, withFilter } from './filterParams';

test('the first choice of each question counts, and none for a question that was left out', () => {
  const serverActive = {
    day: { deliveryTime: [1766419200] },
    place: { stationRegionId: [302, 301], batchId: [] },
  };
  expect(filterParams({ serverActive })).toEqual({ deliveryTime: 1766419200, stationRegionId: 302 });
});

test.each([
  ['page', 'kzapp://driver/ViewMonitor', 'kzapp://driver/ViewMonitor?batchId=1&queryType=2'],
  ['WEB', 'https://h5/list?id=7', 'https://h5/list?id=7&batchId=1&queryType=2'],
  ['toast', '请稍候', '请稍候'],
  ['tel', '13900030010', '13900030010'],
  ['page', undefined, undefined],
])('a %s action with %s', (action_type, action_content, expected) => {
  expect(withFilter({ action_type, action_content }, { batchId: 1 }).actionContent).toBe(expected);
});
