import { expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { Picker } from '.';

const rice = { name: '大米', id: 21 };
const tree = [
  { name: '粮油', id: 2, items: [rice] },
  { name: '蔬菜', id: 3, items: [{ name: '土豆', id: 31 }] },
];

test('a level menu opens what lies below its path, and reports the path to a pressed option', async () => {
  const onChange = vi.fn();
  const view = await screen(
    <Picker.Menu
      data={tree}
      level={3}
      value={['2']}
      fieldNames={{ label: 'name', value: 'id', children: 'items' }}
      onChange={onChange}
    />,
  );
  await expect.element(view.getByText('土豆')).not.toBeInTheDocument();
  await view.getByText('大米').click();
  expect(onChange.mock.lastCall).toEqual([
    [2, 21],
    [
      { label: '粮油', value: 2, children: [rice] },
      { label: '大米', value: 21, children: undefined },
    ],
  ]);
  await view.getByText('蔬菜').click();
  expect(onChange.mock.lastCall?.[0]).toEqual([3]);
});
