import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type AppTracer, shared } from '#/platform/shared';
import { calls } from '#dev/simulator/calls';
import { phoneState } from '#dev/simulator/phoneState';
import { formatParams, page, setVisibleRoute } from './pageAnalytics';
import click, { ViewSupplierList } from './spms';

const sent = (name: 'analyticsPage' | 'analyticsClick') =>
  calls(name).map(({ args: [json] }) => JSON.parse(json as string));

beforeEach(() => {
  phoneState.update({ calls: [] });
  vi.spyOn(console, 'log').mockImplementation(() => {});
});
afterEach(() => {
  shared.tracer = undefined;
  vi.restoreAllMocks();
});

test('a page view is reported once the tracer runs, for pages that have an id', () => {
  page('ViewInspection');
  shared.tracer = {} as AppTracer;
  page('ViewInspection', { comp_id: '12' });
  page('ViewAbout');
  expect(sent('analyticsPage')).toEqual([
    {
      page: { pageId: 4689, pageUrl: expect.stringMatching(/\/ViewInspection$/), moduleId: 0 },
      params: { comp_id: 12 },
    },
  ]);
});

test('a click belongs to the page on screen', () => {
  const refused = vi.spyOn(console, 'error').mockImplementation(() => {});
  click(ViewSupplierList.clickScan);
  for (const routeName of ['ViewAbout', 'ViewSupplierList']) {
    setVisibleRoute(() => ({ key: routeName, routeName }));
    click(ViewSupplierList.clickScan, { action_content: '1' });
  }
  expect(refused).not.toHaveBeenCalled();
  click(0);
  expect(refused).toHaveBeenCalledWith('spm值不得为空');
  expect(sent('analyticsClick')).toEqual([
    {
      page: { pageId: 4689, pageUrl: expect.stringMatching(/\/ViewSupplierList$/), moduleId: 9758 },
      params: { action_content: '1' },
    },
  ]);
});

test.each([
  [
    { sale_id: 123, other: [1] },
    { sale_id: '123', other: [1] },
  ],
  [
    { sale_id: 0, comp_id: 0 },
    { sale_id: 0, comp_id: 0 },
  ],
  [
    { comp_id: 'abc', crm_stay_duration: '3.5' },
    { comp_id: 0, crm_stay_duration: 3.5 },
  ],
  [{ comp_id: '' }, {}],
  [{ sale_id: { first: 1 } }, { sale_id: '{"first":1}' }],
])('parameters %j are sent as %j', (params, typed) => {
  expect(formatParams(params)).toEqual(typed);
});
