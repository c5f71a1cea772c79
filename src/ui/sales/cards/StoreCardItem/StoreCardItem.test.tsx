/*
 * Tests a merchant's card by pressing its texts and looking at what reaches the services and the
 * tracer, then tests the copy sheet by calling it directly. Services and tracer are mocks shared
 * by the whole file and registered again before each test. Calls to services are polled, as the
 * effect of a press may come after the click has resolved.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { shared } from '#/platform/shared';
import { PortalHost } from '#/platform/ui/portal';
import { setSalesApp } from '#/telemetry/sales/tracerEvents';
import { Clipboard } from '#/ui/common/primitives';
import { setSalesServices } from '#/ui/sales/services';
import { screen } from '#dev/testing';
import type { StoreCardData } from '../Store/records';
import { StoreCardItem, type StoreCardItemProps } from './StoreCardItem';
import { showCopySheet } from './showCopySheet';

const tracer = { page: vi.fn(), click: vi.fn(), updateParam: vi.fn(), requestRisk: vi.fn() };

const services = {
  isManager: () => false,
  goPage: vi.fn(),
  jumpTo: vi.fn(),
  showToast: vi.fn(),
  showSheet: vi.fn(),
  callPhone: vi.fn(),
  callMap: vi.fn(),
};

beforeEach(() => {
  // The tests compare whole lists of calls, so calls left over from an earlier test would break
  // them.
  vi.clearAllMocks();
  setSalesServices(services);
  shared.tracer = tracer;
  setSalesApp({ user: () => ({}), visibleRoute: () => ({ key: '', routeName: 'HomePage' }), routeMap: {} });
});

const page = (jump_content: string) => ({ jump_type: 'Page', jump_content });

/**
 * The figure 频次 has no link of its own and so has to use `data_jump`. Five buttons are more than
 * the row holds, which puts the last ones into the menu behind 更多.
 */
const data: StoreCardData = {
  tpl_type: 'A',
  base_info: {
    company_info: { company_name: '香满园', position_id: 61 },
    assist_info: { company_id: 7, bd_id: 12 },
    main_tag: [{ name: '重点' }, { name: '连锁' }],
  },
  alert_info: [{ name: '掉落' }],
  data_info: [{ name: '客单价', ...page('V-IRE/Orders') }, { name: '频次' }],
  business_info: { list: [{ quota_name: '蔬菜', ...page('V-IRE/Category') }] },
  op_info: ['联系', '拜访', '路线', '推荐', '转交'].map(name => ({ name, ...page(`V-IRE/${name}`) })),
  data_jump: page('V-IRE/Figures'),
};

/**
 * What each report must hold, derived from `data`: the names of the main tags joined by commas,
 * and `is_reminder` 1 because there is an alert. toMatchObject lets a report carry more than this.
 */
const merchant = {
  comp_id: 7,
  comp_name: '香满园',
  main_tags: '重点,连锁',
  tags: '',
  is_reminder: 1,
  module_type: 'A',
};

/**
 * Clicks one text after another, in the order given: 转交 can be reached only once 更多 has opened the
 * menu.
 */
async function press(texts: string[], props: Partial<StoreCardItemProps> = {}) {
  const view = await screen(
    <PortalHost>
      <StoreCardItem data={data} {...props} />
    </PortalHost>,
  );
  for (const text of texts) await view.getByText(text, { exact: true }).click();
}

/**
 * Number() makes the comparison independent of whether the code arrives as a number or a string.
 */
const traces = () => tracer.click.mock.calls.map(([code, params]) => [Number(code), params]);

// Zero is treated differently by the two ids: `saleId: 0` is kept as a given value, while
// `positionId: 0` gives way to the record's 61.
test.each<[Partial<StoreCardItemProps>, object]>([
  [{}, { positionId: 61, saleId: 12 }],
  [
    { saleId: 0, positionId: 0 },
    { positionId: 61, saleId: 0 },
  ],
  [
    { saleId: '', positionId: 5 },
    { positionId: 5, saleId: 12 },
  ],
])('a press with %j opens the detail page', async (props, params) => {
  await press(['香满园'], props);
  await expect
    .poll(() => services.goPage.mock.calls)
    .toEqual([['ViewNewStoreDetail', { companyId: 7, ...params }]]);
  expect(traces()).toMatchObject([[7984, merchant]]);
});

test('presses do what the record says, and are reported', async () => {
  const callBackMap = { onCall: vi.fn() };
  await press(['客单价', '频次', '蔬菜', '拜访', '更多', '转交'], { callBackMap });
  const links = ['Orders', 'Figures', 'Category', '拜访', '转交'].map(name => page(`V-IRE/${name}`));
  await expect
    .poll(() => services.jumpTo.mock.calls)
    .toEqual(links.map(action => [{ ...action, callBackMap }]));
  // Six presses make four reports: neither 更多 nor the category is reported. 频次 has `is_click` 0
  // although it jumps, as the link isn't its own. Positions count from 1 within their place, so 转交
  // is the second in the menu.
  expect(traces()).toMatchObject([
    [7985, { ...merchant, data_name: '客单价', is_click: 1 }],
    [7985, { ...merchant, data_name: '频次', is_click: 0 }],
    [7986, { ...merchant, button_name: '拜访', button_pos: '1', button_num: 2 }],
    [7986, { ...merchant, button_name: '转交', button_pos: '2', button_num: 2 }],
  ]);
});

test("a page's own callbacks take the place of what the record says, but not of the reports", async () => {
  const pressed: string[] = [];
  const report = (name: string) => () => void pressed.push(name);
  await press(['香满园', '客单价', '蔬菜', '拜访'], {
    onPress: report('card'),
    onQuotaPress: ({ name }) => pressed.push(`${name}`),
    onQuotaAreaPress: report('area'),
    onCategoryPress: report('category'),
    onButtonPress: report('button'),
  });
  // 'area' is missing on purpose: a handler for the single figure goes before the one for all
  // figures.
  await expect.poll(() => pressed).toEqual(['card', '客单价', 'category', 'button']);
  expect(services.goPage).not.toHaveBeenCalled();
  expect(services.jumpTo).not.toHaveBeenCalled();
  expect(traces().map(([id]) => id)).toEqual([7984, 7985, 7986]);
});

test.each([
  ['all', '香满园7', '门店名和门店ID已复制'],
  ['comp_id', '7', '门店ID已复制'],
  ['comp_name', '香满园', '门店名已复制'],
  ['', undefined, undefined],
])('the choice "%s" of the copy sheet', async (key, copied, toast) => {
  // The stub keeps the real clipboard untouched. flat() lists the arguments of all calls, so an
  // expected `[]` means that nothing was copied.
  const copy = vi.spyOn(Clipboard, 'setString').mockReturnValue();
  services.showSheet.mockResolvedValue(key);
  await showCopySheet({ companyId: 7, companyName: '香满园' });
  expect(copy.mock.calls.flat()).toEqual(copied ? [copied] : []);
  expect(services.showToast.mock.calls.flat()).toEqual(toast ? [toast] : []);
});
