/*
 * Checks how a link splits into route name and parameters, whose values stay undecoded text.
 */
import { expect, test } from 'vitest';
import { parseAppLink } from './links';

// Of two x the later wins. A second question mark ends the query, so y=2 is dropped.
test.each([
  ['kzapp://driver/ViewTaskList', 'ViewTaskList', {}],
  ['kzapp://driver/ViewPickUpScan?taskbillNo=123&type=2', 'ViewPickUpScan', { taskbillNo: '123', type: '2' }],
  ['kzapp://driver/A?x=1&flag&x=%E4%BD%A0', 'A', { x: '%E4%BD%A0', flag: undefined }],
  ['kzapp://driver/A?x=1?y=2', 'A', { x: '1' }],
  [
    'kzapp://driver/A?id=7&executePointParam={"q":"a?b&c=d"}',
    'A',
    { id: '7', executePointParam: '{"q":"a?b&c=d"}' },
  ],
])('reads %s', (link, routeName, params) => {
  expect(parseAppLink(link)).toEqual({ routeName, params });
});
