/*
 * Follows the choice of rows through both lists: the paged one with several chosen rows, and the
 * plain one with a single choice. Presses and the handle's methods change what is chosen, and
 * `onSelected` gets the result.
 */
import { createRef } from 'react';
import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { ListAdapter } from '../list/ListAdapter';
import { Text } from '../primitives';
import { SelectableList } from './SelectableList';
import { SelectList } from './SelectList';
import type { Selection, SelectionHandle } from './useSelectableRows';

interface Merchant {
  id: string;
}

/**
 * Whole numbers out of order and a text, to make the order of the reported keys visible.
 */
const merchants = ['10', 'x', '2'].map(id => ({ id }));
const draw = vi.fn(({ item }: { item: Merchant }) => <Text>{`商户${item.id}`}</Text>);
const list = { renderItem: draw, keyExtractor: (item: Merchant) => item.id };

test('rows are reported by their keys, and only the pressed row is drawn anew', async () => {
  const onSelected = vi.fn<(selection: Selection<Merchant>) => void>();
  const ref = createRef<SelectionHandle>();
  const adapter = new ListAdapter<Merchant>();
  const view = await screen(
    <SelectableList {...list} {...{ adapter, ref, onSelected }} defaultSelectedKeys={['x', 'gone']} />,
  );
  // The defaults find no rows yet. They are applied when the list stops being empty, and 'gone' is
  // dropped because no row has that key.
  await expect.element(view.getByText('列表数据为空')).toBeVisible();
  adapter.appendList(merchants);
  const marks = view.getByRole('checkbox');
  await expect.element(marks.nth(1)).toBeChecked();
  // The paged list doesn't report its defaults; the plain one below does.
  expect(onSelected).not.toHaveBeenCalled();

  draw.mockClear();
  await marks.nth(0).click();
  await expect.element(marks.nth(0)).toBeChecked();
  expect(draw).toHaveBeenCalledOnce();
  await marks.nth(2).click();
  // '10' was pressed before '2', yet '2' leads: an object lists its whole-number keys in ascending
  // order, then 'x'.
  expect(onSelected).toHaveBeenLastCalledWith({
    itemKey: '2',
    selected: true,
    selectedKeys: ['2', '10', 'x'],
    selectedItems: [merchants[2], merchants[0], merchants[1]],
  });
  // Only the mark takes presses, so the text leaves the row chosen.
  await view.getByText('商户x').click();
  await expect.element(marks.nth(1)).toBeChecked();

  ref.current?.disSelectAll();
  await expect.element(marks.nth(1)).not.toBeChecked();
  ref.current?.selectAll();
  await expect.element(marks.nth(1)).toBeChecked();
  expect(onSelected.mock.lastCall?.[0]).toMatchObject({ itemKey: '', selectedKeys: ['2', '10', 'x'] });
});

test.each([
  { allowDeselected: true, kept: [] },
  { allowDeselected: false, kept: ['2'] },
])('one of several: the chosen row can be given up: $allowDeselected', async ({ allowDeselected, kept }) => {
  const chosen: string[][] = [];
  const onSelected = ({ selectedKeys }: Selection<Merchant>) => chosen.push(selectedKeys);
  const view = await screen(
    <SelectList
      {...list}
      {...{ allowDeselected, onSelected }}
      data={merchants}
      multi={false}
      defaultSelectedKeys={['10']}
    />,
  );
  const last = view.getByRole('checkbox').nth(2);
  await last.click();
  await last.click();
  // The first entry is the default, reported on mount. The second press on the chosen row then
  // reports either nothing chosen or '2' again.
  expect(chosen).toEqual([['10'], ['2'], kept]);
});
