import { expect, test } from 'vitest';
import { MerchantFilter } from '../../blocks/merchantFilter/MerchantFilter';
import { fromSeaMenu, mainTypeTitle } from './seaMenu';

const group = { key: 'pool', filter_name: '类型', menu: [{ name: '不限', value: [] as number[] }] };

test('older menus begin with their own choice, and send all values of an option', () => {
  const filter = new MerchantFilter();
  const menu = [...group.menu, { name: '普通', value: [1] }, { name: '核心', value: [3, 4] }];
  const types = { key: 'task_types', filter_name: '任务类型', menu: [] };
  filter.take(
    fromSeaMenu({
      base_filter: { data: [{ ...group, menu, default_value: ['1'] }] },
      task_filter: { data: [types] },
    }),
  );
  expect([filter.title('base_filter'), filter.params.block_ids]).toEqual(['普通', { pool: [1] }]);
  expect(filter.dropData).toBe(types);
  filter.choose('base_filter', [{ pool: [0, 1] }]);
  expect(filter.params.block_ids).toEqual({ pool: [1, 3, 4] });
  filter.choose('base_filter', [{}]);
  expect([filter.title('base_filter'), filter.params.block_ids]).toEqual(['', { pool: [] }]);
});

test('kinds of business are named with the wider kinds that they belong to', () => {
  const types = [
    { name: '中餐', items: [{ name: '川菜' }, { name: '湘菜' }] },
    { name: '火锅' },
    { name: '饮品', items: [{ name: '奶茶' }] },
  ];
  expect(mainTypeTitle(types, { 0: [1], 1: [], 2: [0] })).toBe('中餐-湘菜-饮品-奶茶');
});
