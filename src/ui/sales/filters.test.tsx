/*
 * Drives the sales filters through a rendered page and checks what they report to one shared mock.
 * `draw` renders an element under the theme's provider and returns a `tap` that presses texts in
 * turn; `openMenu` does the same for a single panel that is already open. One test renders nothing
 * and calls the selection functions directly. Since the mock is emptied before each test, whole
 * lists of calls can be compared.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Provider } from '../common/theme/Provider';
import { Filter, type SalesFilterData } from './Filter';
import { type FilterBody, FilterModal } from './filterMenus/FilterModal';
import {
  getActiveDesc,
  getActiveSelectHeaderDesc,
  getDefaultActiveSelect,
  getHandledActive,
} from './filterSelection';
import { MultiSelectView } from './multiSelect/MultiSelectView';

const onSelect = vi.fn();
// `void` drops the mock that `mockReset` returns: Vitest takes a function returned here for a
// clean-up and would call it after the test.
beforeEach(() => void onSelect.mockReset());

async function draw(element: React.ReactNode) {
  const view = await screen(<Provider>{element}</Provider>);
  const tap = async (...texts: string[]) => {
    // One press after the other, as a text may appear only through the press before it: 从高到低 is
    // looked up once 排序 has been pressed. Of several matches the last in the document is taken.
    for (const text of texts) await view.getByText(text, { exact: true }).last().click();
  };
  return { view, tap };
}
const openMenu = (body: FilterBody) => draw(<FilterModal showModal {...body} />);

const group = (name: string, ...options: string[]) => ({
  key: name,
  filter_name: name,
  menu: options.map(filter_name => ({ filter_name })),
});

test('a sort panel of the sales bar waits for its button', async () => {
  const menu = [{ key: 1, label: '从高到低' }];
  const { view, tap } = await draw(
    <Filter
      data={{ sort: { type: 'sort_filter', label: '排序', data: [{ key: 'money', label: '金额', menu }] } }}
      onSelect={onSelect}
    />,
  );
  await tap('排序', '从高到低');
  expect(onSelect).not.toHaveBeenCalled();
  await tap('确认筛选');
  expect(onSelect.mock.lastCall?.[0]).toMatchObject({
    handledSelect: [{ key: 'sort', data: { category: 'money', selected: 1 } }],
  });
  // 按金额从高到低 has seven characters; the header keeps five and adds dots.
  await expect.element(view.getByText('按金额从高...')).toBeVisible();
});

test('a page that keeps the choices itself reads them as the bar does', () => {
  const menu = [
    { key: 1, label: '蔬菜', isDefault: true },
    { key: 2, label: '水果' },
  ];
  // `slice(1)` leaves `turn` without a default option, hence the `itemIndex` of -1 below.
  const data: SalesFilterData = {
    kind: { type: 'multi_filter', label: '品类', data: { multi: true, menu } },
    turn: { type: 'select_filter', label: '距离', data: menu.slice(1) },
    base: { type: 'base_filter', label: '筛选', data: [{ key: 'group', menu }] },
  };
  const chosen = getDefaultActiveSelect(data);
  expect(chosen).toMatchObject({ kind: [menu[0]], turn: { itemIndex: -1 }, base: { group: [menu[0]] } });
  // The answer has one place for each tab of `data`, so `turn`, which has no choice here, leaves
  // `undefined` between the others.
  expect(getHandledActive({ kind: menu, base: { group: menu } }, data)).toEqual([
    { key: 'kind', filterType: 'multi_filter', data: [1, 2] },
    undefined,
    { key: 'base', filterType: 'base_filter', data: [{ key: 'group', selected: [1, 2] }] },
  ]);
  expect(getActiveDesc({ group: menu }, 'base_filter')).toBe('蔬菜/水果');
  // The description is read from the choice alone: `getActiveDesc` builds its tab with empty data.
  expect(getActiveSelectHeaderDesc({ itemIndex: 0, item: menu[1] })).toBe('水果');
  expect(getActiveDesc(undefined, 'sort_filter')).toBe('');
});

test('the sales bar joins what is chosen by slashes and cuts it', async () => {
  // The first key is 0, which must count as a choice like any other.
  const menu = ['1,0', '2,0'].map((label, key) => ({ key, label }));
  const { view, tap } = await draw(
    <Filter
      data={{ sum: { type: 'base_filter', label: '金额', data: [{ key: 'sum', multi: true, menu }] } }}
    />,
  );
  await tap('金额', '1,0', '2,0', '确认筛选');
  await expect.element(view.getByText('1,0/2...')).toBeVisible();
});

test('groups that exclude each other hold one choice among them; the others any number', async () => {
  const { tap } = await openMenu({
    type: 'multiModuleFilter',
    selectList: [[group('今日', '已下单'), group('本周', '三次')], [group('品类', '蔬菜', '水果')]],
    mutexKeys: [['今日', '本周'], []],
    onSelect,
  });
  // 三次 comes after 已下单 and pushes it out, as 今日 and 本周 share a list in `mutexKeys`. 品类 keeps both
  // of its places. After the reset an empty list is reported, not a list of empty objects.
  await tap('已下单', '蔬菜', '水果', '三次', '确定', '重置', '确定');
  expect(onSelect.mock.calls).toEqual([[[{ 本周: [0] }, { 品类: [0, 1] }]], [[]]]);
});

test('tasks belong to the type that is chosen, also when an earlier answer comes later', async () => {
  // Keeps each request open until the test answers it, so that the answers can come in the wrong
  // order.
  const answers = new Map<unknown, (answer: object) => void>();
  const types = [5, 6].map(code => ({ name: `类型${code}`, value: [code] }));
  const { view, tap } = await openMenu({
    type: 'dropFilter',
    dropData: { menu: [{}, { menu: types }] },
    droped: { 5: [] },
    getTaksMenu: ({ object_type }) => new Promise(resolve => answers.set(object_type, resolve)),
    onSelect,
  });
  const answer = (code: number) =>
    answers.get(code)?.({ rows: [{ object_id: code, task_name: `任务${code}` }] });
  await tap('类型6');
  answer(6);
  await expect.element(view.getByText('任务6')).toBeVisible();
  // Type 5 was chosen at the start, but 6 is by now; this late answer must not replace the tasks
  // of 6.
  answer(5);
  // The last chosen task can't be taken back.
  await tap('任务6', '任务6', '确定');
  const rows = [{ object_id: 6, task_name: '任务6', value: 6, name: '任务6' }];
  expect(onSelect.mock.calls).toEqual([[{}, { activeIndex: 0, droped: { 6: [6] }, rows }]]);
});

test('opening a main item chooses nothing yet', async () => {
  const directions = [{ name: '升序' }, { name: '降序' }];
  const { tap } = await draw(
    <MultiSelectView
      selectList={[
        { name: '金额', menu: directions },
        { name: '距离', menu: [{ name: '从近到远' }] },
      ]}
      activeSelect={[1, 0]}
      onSelect={onSelect}
    />,
  );
  await tap('从近到远', '金额', '降序');
  // Three presses, two calls: 金额 only opens its options, and 降序 then reports main item 0 with
  // option 1.
  expect(onSelect.mock.calls).toEqual([
    [1, 0],
    [0, 1],
  ]);
});
