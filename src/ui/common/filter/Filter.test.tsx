import { useState } from 'react';
import { Text, View } from 'react-native';
import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { logUtils } from '../logUtils';
import { Provider } from '../theme/Provider';
import { Filter, type FilterProps } from './Filter';
import type { FilterData, FilterSelectResult } from './model/types';
import { driverRules } from './rules';

beforeAll(() => void logUtils.setLogOpen(false));

const onSelect = vi.fn<(result: FilterSelectResult) => void>();
beforeEach(() => void onSelect.mockClear());

const items = (...labels: string[]) => labels.map((label, index) => ({ key: index + 1, label }));

async function draw(data: FilterData, props: FilterProps = {}) {
  const rules = { ...driverRules, tapPause: 0 };
  const view = await screen(
    <Provider>
      <Filter rules={rules} modalMode="drop" data={data} onSelect={onSelect} {...props} />
    </Provider>,
  );
  const tap = async (...texts: string[]) => {
    for (const text of texts) await view.getByText(text, { exact: true }).click();
  };
  return { view, tap };
}

test('what is confirmed in a panel is reported in all its forms and shown in the header', async () => {
  const area: FilterData[string] = {
    type: 'level_one',
    label: '区域',
    data: [{ key: 'city', menu: items('城东', '城西') }],
  };
  const { view, tap } = await draw({ area });
  await tap('区域', '城西');
  expect(onSelect).not.toHaveBeenCalled();
  await tap('确认筛选');
  const west = { key: 2, label: '城西' };
  const handled = {
    key: 'area',
    filterType: 'level_one',
    data: [{ type: 'default', key: 'city', active: [2] }],
  };
  expect(onSelect.mock.calls).toEqual([
    [
      {
        selectFilter: { area: { city: [west] } },
        selectFilterItem: { city: [west] },
        handledSelectItem: handled,
        handledSelect: [handled],
        activeFilterKey: 'area',
        deepestActive: { city: [2] },
        clickParams: { city: '城西' },
        serverActive: { area: { city: [2] } },
      },
    ],
  ]);
  await expect.element(view.getByText('确认筛选')).not.toBeInTheDocument();
  await expect.element(view.getByRole('tab', { name: '城西' })).toBeVisible();
});

test('a choice clears all questions that it excludes', async () => {
  const data = ['鱼', '肉', '菜', '米'].map(label => ({
    key: label,
    menu: items(label),
    mutexKey: label === '米' ? undefined : 'food',
  }));
  const { tap } = await draw({ goods: { type: 'level_one', label: '商品', data } });
  await tap('商品', '鱼', '米', '菜', '肉', '确认筛选');
  expect(onSelect.mock.lastCall?.[0].deepestActive).toEqual({ 肉: [1], 米: [1] });
});

const sorts: FilterData = {
  count: {
    type: 'select_filter',
    label: '件数',
    data: { key: 'count', menu: items('从少到多', '从多到少') },
  },
  shift: { type: 'flat_filter', label: '班次', data: { key: 'shift', menu: items('早班', '晚班') } },
};

test('two orders take turns, but a tap on them while a panel is open only closes it', async () => {
  const { view, tap } = await draw(sorts);
  await tap('件数', '从少到多', '班次');
  await expect.element(view.getByText('早班')).toBeVisible();
  await tap('从多到少');
  await expect.element(view.getByText('早班')).not.toBeInTheDocument();
  expect(onSelect.mock.calls.map(([{ deepestActive }]) => deepestActive)).toEqual([
    { count: [1] },
    { count: [2] },
  ]);
});

test('a press beside the header only closes the open panel', async () => {
  const open = vi.fn();
  const view = await screen(
    <Provider>
      <View style={{ flexDirection: 'row' }}>
        <Filter modalMode="drop" data={tabs('线路')} style={{ width: 200 }} />
        <Text onPress={open}>另一页</Text>
      </View>
    </Provider>,
  );
  await view.getByText('线路').click();
  await expect.element(view.getByText('确认筛选')).toBeVisible();
  await view.getByText('另一页').click({ force: true });
  await expect.element(view.getByText('确认筛选')).not.toBeInTheDocument();
  expect(open).not.toHaveBeenCalled();
});

test('taps on the header that follow too soon are dropped', async () => {
  const { view, tap } = await draw(sorts, { rules: driverRules });
  await tap('件数', '班次');
  expect(onSelect).toHaveBeenCalledOnce();
  await expect.element(view.getByText('早班')).not.toBeInTheDocument();
});

test('a reset shows the defaults in the open panel and reports no choice', async () => {
  const [east, west] = items('城东', '城西');
  const menu = [{ ...east, isDefault: true }, west];
  const onReset = vi.fn();
  const line: FilterData[string] = { type: 'multi_filter', label: '线路', data: { key: 'line', menu } };
  const { tap } = await draw({ line }, { resetType: 'default', onReset });
  await tap('城东');
  await tap('城西', '重置筛选');
  expect(onReset).toHaveBeenCalledWith({ activeFilterKey: 'line' });
  expect(onSelect).not.toHaveBeenCalled();
  await tap('确认筛选');
  expect(onSelect.mock.lastCall?.[0].serverActive).toEqual({ line: { line: [1] } });
});

const tabs = (label: string): FilterData => ({
  [label]: { type: 'multi_filter', label, data: { key: label, menu: items('城东') } },
});
let answer: (data: FilterData) => void;

function Page() {
  const [data, setData] = useState(() => tabs('线路'));
  answer = setData;
  return <Filter data={data} />;
}

test('an open panel closes when the service no longer has its tab', async () => {
  const view = await screen(
    <Provider>
      <Page />
    </Provider>,
  );
  await view.getByText('线路').click();
  await expect.element(view.getByText('确认筛选')).toBeVisible();
  answer(tabs('区域'));
  // The open panel has a copy of the tabs.
  await expect.poll(() => view.getByText('区域').elements()).toHaveLength(1);
});

test('items that the page loads stay with their sub-category, however late they come', async () => {
  const answers = new Map<string, (menu: ReturnType<typeof items>) => void>();
  const getQueryItems = vi.fn(
    ({ item }: { item: { label: string } }) =>
      new Promise<ReturnType<typeof items>>(resolve => answers.set(item.label, resolve)),
  );
  const menu = [
    { key: 'e', label: '城东', menu: items('东关') },
    { key: 'n', label: '高新', needQuery: true },
  ];
  const street: FilterData[string] = {
    type: 'level_zero',
    label: '街道',
    data: { key: 's', type: 'sort', multi: true, menu },
  };
  const { view, tap } = await draw({ street }, { getQueryItems });
  await tap('街道', '高新', '城东');
  answers.get('高新')?.(items('丈八'));
  await tap('东关', '高新', '丈八', '确认筛选');
  await expect.element(view.getByText('丈八')).toBeVisible();
  expect(getQueryItems).toHaveBeenCalledOnce();
  expect(onSelect.mock.lastCall?.[0].deepestActive).toEqual({ e: [1], n: [1] });
});
