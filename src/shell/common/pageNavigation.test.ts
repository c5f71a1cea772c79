import { expect, test, vi } from 'vitest';
import { tellPress } from '#/platform/presses';
import { getParam, goPage, requiredParams, routeParam } from './pageNavigation';

test('reads parameters; 0 counts as one that is there, an empty text does not', () => {
  const params = { taskbillNo: 0, type: '' };
  expect([getParam<typeof params, 'type'>(undefined, 'type'), getParam(params, 'taskbillNo')]).toEqual([
    '',
    0,
  ]);
  expect(getParam(params, ['type', 'taskbillNo'])).toEqual(['', 0]);
  expect(requiredParams(params, ['taskbillNo'])).toEqual({ taskbillNo: 0 });
  expect(requiredParams(params, ['taskbillNo', 'type'])).toBeUndefined();
});

test('reads the parameters of a host notice, none from a text that is no JSON', () => {
  expect(routeParam({ data_param: '{"id":7}' })).toEqual({ id: 7 });
  expect(routeParam({ data_param: 'id=7' })).toEqual({});
});

test('right after a move, an answer still opens a page, but neither a press nor a covered page does', () => {
  const push = vi.fn();
  const page = { push, isFocused: () => true };
  goPage(page, 'ViewSummary');
  goPage(page, 'ViewAnswer');
  goPage({ push, isFocused: () => false }, 'ViewCovered');
  tellPress();
  goPage(page, 'ViewPressed');
  expect(push.mock.calls.map(([name]) => name)).toEqual(['ViewSummary', 'ViewAnswer']);
});
