/*
 * Tests the list card and the parts around it: the choice of tags is checked on the plain function
 * `tagsOf`, the rest on rendered components that are clicked or measured. The mocked services
 * stand in for toast, sheet, phone and map, and are cleared before each test so that lists of
 * calls can be compared whole.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Clipboard } from '#/ui/common/primitives';
import { type SalesServices, setSalesServices } from '#/ui/sales/services';
import { screen } from '#dev/testing';
import { ContactAddress, SearchAddress } from './contacts';
import type { MerchantListInfo } from './records';
import { StoreListCard } from './StoreListCard';
import { tagsOf } from './storeTags';
import { MulTags } from './tags';

const services = { showToast: vi.fn(), showSheet: vi.fn(), callPhone: vi.fn(), callMap: vi.fn() };

beforeEach(() => {
  vi.clearAllMocks();
  // The cast hides that just four services exist here; a component that called another one would
  // fail on undefined.
  setSalesServices(services as Partial<SalesServices> as SalesServices);
});

// Codes count alike as numbers and strings, such as 1 and '1'. A `certify_status` key holding
// undefined still gives 未认证, while `{}` gives no tag. Grade 0 has a title, grade 7 none. Beside
// `certify_status` the way of payment is left out, and beside the way of payment `late_type` is;
// 晚到 comes before 新开 whatever the order of the keys.
test.each<[MerchantListInfo, string]>([
  [{ certify_status: 1, comp_status: 1, allow_assign: 1 }, '已认证'],
  [{ certify_status: undefined, comp_status: '-3', allow_assign: 0 }, '未认证,自主注册,门店停业'],
  [
    { certify_status: '1', allow_assign: '2', grade_id: 0, comp_status: 0 },
    '已认证,禁止分配,青铜,门店待处理',
  ],
  [{ certify_status: 1, grade_id: 7, allow_assign: undefined, nes_des: 'E0' }, '已认证,E0'],
  [{ certify_status: 1, pay_way_name: '货到付款' }, '已认证'],
  [{ pay_way_name: '货到付款', late_type: { text: '晚到' } }, '货到付款'],
  [{ new_type: { text: '新开' }, late_type: { text: '晚到' }, short_type: { text: '' } }, '晚到,新开'],
  [{}, ''],
])('the tags of %j', (info, titles) => {
  expect(
    tagsOf(info)
      .map(({ title }) => title)
      .join(),
  ).toBe(titles);
});

test('tags explain themselves, and competitors are reported', async () => {
  const report = vi.fn();
  const info = { certify_status: 1, is_fast_quaylo: 1, nes_des: '即将结转', is_fast_quaylo_confirm: 1 };
  const view = await screen(<MulTags info={info} tagClick={report} />);
  // Each of the four tags answers differently: 已认证 explains itself in a toast, the two competitor
  // tags report 1 and 2, and 即将结转 does neither.
  for (const title of ['已认证', '疑似竞对', '即将结转', '危险竞对']) await view.getByText(title).click();
  await expect.poll(() => report.mock.calls).toEqual([[1], [2]]);
  expect(services.showToast.mock.calls).toEqual([['门头照或营业执照等资质认证通过']]);
});

// Eight characters stay as they are on a bare card but get dots when `task_status` is set; seven
// stay whole beside `will_drop_date`. The dots belong to the drawing alone and must not reach the
// clipboard.
test.each<[MerchantListInfo, string]>([
  [{ comp_name: '老街坊川味家常菜' }, '老街坊川味家常菜'],
  [{ comp_name: '老街坊川味家常', will_drop_date: '05-12' }, '老街坊川味家常'],
  [{ comp_name: '老街坊川味家常菜', task_status: 1 }, '老街坊川味家常菜...'],
])('the name on the card of %j, which is copied in full', async (info, name) => {
  const goDetail = vi.fn();
  const view = await screen(<StoreListCard info={{ ...info, comp_id: 7 }} goDetail={goDetail} />);
  await view.getByText(name, { exact: true }).click();
  await expect.poll(() => goDetail.mock.calls).toEqual([[7]]);
  await view.getByText('下单额').click();
  await expect.poll(() => goDetail.mock.calls).toEqual([[7], [7]]);
  const copy = vi.spyOn(Clipboard, 'setString').mockReturnValue();
  services.showSheet.mockResolvedValue('comp_name');
  // Holding the pointer down for 800 ms turns the click into a long press, which opens the sheet.
  // Its answer has to be set before that.
  await view.getByText(name, { exact: true }).click({ delay: 800 });
  await expect.poll(() => copy.mock.calls).toEqual([[info.comp_name]]);
});

test('tags in the corner cover neither the name nor the other tags', async () => {
  const info = {
    comp_name: '成都市锦江区老街坊川味家常菜馆',
    comp_id: 1028836,
    certify_status: 0,
    restaurant_tag: '川菜川菜川菜川菜川菜川菜川菜川菜川菜川菜川菜',
    will_drop_date: '05-12 掉落',
    task_status: 2,
  };
  const view = await screen(
    <>
      <StoreListCard info={info} />
      <StoreListCard info={{ ...info, comp_status: -3 }} />
      <StoreListCard info={{ ...info, drop_with_order: '缺单', drop_with_visit: '缺访' }} />
    </>,
  );
  // Just the third card has 缺访, so waiting for it makes sure that the cards are drawn before they
  // are measured.
  await expect.element(view.getByText('缺访')).toBeVisible();
  const boxes = (text: string | RegExp) =>
    view
      .getByText(text)
      .elements()
      .map(element => element.getBoundingClientRect());
  const corners = ['05-12 掉落', '任务100%', '缺单', '缺访'].flatMap(boxes);
  // A box counts as covered when it reaches past a corner tag's left edge and shares more than 2
  // pixels of height with it. With a tag ending at 20, a name starting at 18 passes and one
  // starting at 17 fails.
  const covered = [/^成都/, '1028836', '未认证', /^川菜/]
    .flatMap(boxes)
    .filter(box =>
      corners.some(
        ({ top, bottom, left }) => box.right > left && box.top < bottom - 2 && box.bottom - 2 > top,
      ),
    );
  expect(covered).toEqual([]);
});

test('a merchant can be called and found', async () => {
  const info = { person_name: '张三', phone: '13812345678', address: '春熙路' };
  const before = vi.fn();
  const view = await screen(
    <ContactAddress info={info} location={{ lat: 30.6, lon: 104, distance: '1.2km' }} telPhone={before} />,
  );
  // The number is shown masked, yet the call below must get all its digits.
  await view.getByText('138****5678').click();
  await view.getByText('春熙路').click();
  // The coordinates go in as numbers and have to reach the map service as strings.
  await expect.poll(() => services.callMap.mock.calls).toEqual([['30.6', '104', '春熙路']]);
  expect(services.callPhone.mock.calls).toEqual([['13812345678']]);
  expect(before).toHaveBeenCalledOnce();
});

// The highlighted fields carry markup: what stands in a span becomes a green text of its own, the
// other tags vanish, and `&amp;` is shown as &. A plain `address` is shown as it is.
test('what matches a search is green', async () => {
  const info = { highlight_person_name: '<div>张<span>三</span></div>', address: 'A&B 大厦' };
  const view = await screen(
    <>
      <SearchAddress isSimple info={info} />
      <SearchAddress isSimple hideCallPhone info={{ highlight_address: '<span>A&amp;B</span> 大厦' }} />
    </>,
  );
  for (const text of ['三', 'A&B']) {
    await expect.element(view.getByText(text, { exact: true })).toHaveStyle({ color: '#30C790' });
  }
  // first() is needed because both addresses read the same, and a locator that matches several
  // elements would be refused.
  await expect.element(view.getByText('A&B 大厦').first()).toBeVisible();
});
