import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type AppTracer, shared } from '#/platform/shared';
import { sendRiskReport } from './riskReport';
import { click, clickVirtual, page, setSalesApp } from './tracerEvents';

vi.mock('./riskReport', () => ({ sendRiskReport: vi.fn(async () => ({})) }));

const tracer = { page: vi.fn(), click: vi.fn(), updateParam: vi.fn(), requestRisk: vi.fn() };
let routeName: string | undefined;

beforeEach(() => {
  vi.clearAllMocks();
  routeName = undefined;
  shared.tracer = tracer satisfies AppTracer;
  setSalesApp({
    user: () => ({ sales_id: 7, role_code: 115, org_path_name: '北京' }),
    visibleRoute: () => (routeName ? { key: 'key', routeName } : undefined),
    routeMap: { homepage: { pageId: 31 } },
  });
});
afterEach(() => {
  shared.tracer = undefined;
});

const user = { sale_id: '7', crm_role: '115', org_path_zh: '北京' };

test('page views carry the salesperson, and those of two pages a device report', () => {
  page('homepage', { comp_id: '88', sale_id: 'other' });
  page('listmode');
  expect(tracer.page.mock.calls).toEqual([
    ['homepage', { ...user, comp_id: 88 }],
    ['listmode', user],
  ]);
  expect(sendRiskReport).toHaveBeenCalledOnce();

  shared.tracer = undefined;
  page('homepage');
  expect(sendRiskReport).toHaveBeenCalledOnce();
});

test.each([
  [9115, '9115.0'],
  ['9115.0', '9115.0'],
  ['12.05', '12.05'],
])('the click %j is recorded as %s', (spm, code) => {
  click(spm, { ids: [1, 2], more: { a: 1 } }, true);
  expect(tracer.click).toHaveBeenCalledWith(code, { ...user, ids: '[1,2]', more: '{"a":1}' }, ['spm']);
  expect(sendRiskReport).toHaveBeenCalledOnce();
});

test('a click on a virtual page leaves the page on screen the current one', () => {
  clickVirtual('ViewVirtualStore', 7984);
  expect(tracer.click).not.toHaveBeenCalled();

  routeName = 'HomePage';
  clickVirtual('ViewVirtualStore', 7984, { a: 1 });
  expect(tracer.click).toHaveBeenCalledWith(
    '7984.0',
    { ...user, a: 1, crm_page_source: 31, crm_page_name: 'homepage' },
    ['spm'],
  );
  expect(tracer.page.mock.calls).toEqual([
    ['viewvirtualstore', {}, true],
    ['homepage', {}, true],
  ]);
});
