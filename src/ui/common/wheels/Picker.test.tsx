import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { PortalHost } from '#/platform/ui/portal';
import { screen } from '#dev/testing';
import { Picker } from '.';

const onChange = vi.fn();
const onOk = vi.fn();
beforeEach(() => vi.resetAllMocks());

const cities = [
  {
    name: '辽宁',
    id: 21,
    items: [
      { name: '沈阳', id: 1 },
      { name: '大连', id: 2 },
    ],
  },
  { name: '天津', id: 12, items: [{ name: '滨海', id: 3 }] },
  { name: '海外', id: 99 },
];
const fieldNames = { label: 'name', value: 'id', children: 'items' };

test('wheels confirm what stands in their bands', async () => {
  const view = await screen(
    <Picker.Pure data={[cities]} cols={2} cascade value={['21', '2']} {...{ fieldNames, onChange, onOk }} />,
  );
  await view.getByText('确定').click();
  expect(onOk.mock.lastCall).toEqual([
    [21, 2],
    [
      { name: '辽宁', id: 21 },
      { name: '大连', id: 2 },
    ],
  ]);
  await view.getByText('天津').click();
  await expect.poll(() => onChange.mock.lastCall?.[0]).toEqual([12, 3]);
  await view.getByText('海外').click();
  await expect.poll(() => onChange.mock.lastCall?.[0]).toEqual([99, '']);
});

test('a picker opens from its trigger, starts on the first option for an unknown value, and closes', async () => {
  const view = await screen(
    <PortalHost>
      <Picker data={[cities, cities]} cols={2} value={[7, 12]} {...{ fieldNames, onOk }}>
        <Text>城市</Text>
      </Picker>
    </PortalHost>,
  );
  await view.getByText('城市').click();
  await view.getByText('取消').click();
  await expect.element(view.getByText('取消')).not.toBeInTheDocument();
  expect(onOk).not.toHaveBeenCalled();
  await view.getByText('城市').click();
  await view.getByText('确定').click();
  expect(onOk.mock.lastCall?.[0]).toEqual([21, 12]);
  await expect.element(view.getByText('确定')).not.toBeInTheDocument();
});

type Dates = ComponentProps<typeof Picker.PureDatePicker>;
const bounds = { minDate: new Date(2023, 2, 15), maxDate: new Date(2023, 4, 10) };

test.each<[string, Partial<Dates>, unknown]>([
  ['a day', { ...bounds, mode: 'date', value: new Date(2023, 3, 9, 12) }, new Date(2023, 3, 9)],
  [
    'the first day that is offered',
    { ...bounds, mode: 'date', value: new Date(2020, 0, 1) },
    new Date(2023, 2, 15),
  ],
  ['a month', { ...bounds, mode: 'month', value: '2023-05-07' }, new Date(2023, 4, 1)],
  ['a list for a list', { ...bounds, mode: 'month', value: ['2023', '04'] }, [2023, 4]],
  ['a time', { mode: 'time', minuteStep: 15, value: ['8', '45'] }, [8, 45]],
])('a date picker gives %s', async (_, props, expected) => {
  const view = await screen(<Picker.PureDatePicker {...(props as Dates)} onOk={onOk} />);
  await view.getByText('确定').click();
  expect(onOk).toHaveBeenCalledExactlyOnceWith(expected);
});
