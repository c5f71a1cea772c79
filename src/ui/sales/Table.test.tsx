/*
 * Renders three rows under two columns and checks the order of the columns, the marks of the first
 * rows and the look that `render` returns.
 */
import { expect, test } from 'vitest';
import { screen } from '#dev/testing';
import { Table, type TableColumn } from './Table';

const rows = ['大米', '土豆', '大豆油'].map((name, index) => ({ id: index, name, sold: 100 - index }));
/**
 * The fixed column is given last, so it can only stand first if the table moves it.
 */
const columns: TableColumn<(typeof rows)[number]>[] = [
  {
    title: '销量',
    dataIndex: 'sold',
    render: (_, row) => (row === 1 ? { cellTextStyle: { color: 'red' } } : undefined),
  },
  { title: '商品', dataIndex: 'name', fixed: true, rank: 2 },
];

test('fixed columns come first, and the first rows carry their place', async () => {
  const view = await screen(<Table columns={columns} dataSource={rows} />);
  const left = (text: string) => view.getByText(text).element().getBoundingClientRect().left;
  await expect.element(view.getByText('销量')).toBeVisible();
  expect(left('商品')).toBeLessThan(left('销量'));
  // A `rank` of 2 marks the rows at index 0 and 1 as 1 and 2, and the third stays unmarked.
  await expect.element(view.getByText('2', { exact: true })).toBeVisible();
  await expect.element(view.getByText('3', { exact: true })).not.toBeInTheDocument();
  expect(getComputedStyle(view.getByText('99').element()).color).toBe('rgb(255, 0, 0)');
});
