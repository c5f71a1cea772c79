import { useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { drag, screen, scroll } from '#dev/testing';
import type { DateMode } from '../core/dateTree';
import { DatePicker } from './DatePicker';
import { Picker, type PickerProps } from './Picker';

const option = (value: string, ...children: string[]) => ({
  label: `${value}市`,
  value,
  code: 1,
  children: children.map(name => ({ label: name, value: name })),
});
const tree = [
  option('沈阳', '和平区', '铁西区'),
  option('天津', '和平区', '河西区', '南开区'),
  option('鞍山', '铁西区'),
];
const item = (value: string, label = value) => ({ value, label });

const onPickerChange = vi.fn();
const onChange = vi.fn();
const onOk = vi.fn();
beforeEach(() => vi.resetAllMocks());

const draw = (props: Partial<PickerProps<string>>) =>
  screen(<Picker testID="picker" cols={2} data={tree} {...{ onPickerChange, onChange, onOk }} {...props} />);

/** The row between the two lines of a column, of a picker at the top of the window. */
const inBand = (x: number) => document.elementFromPoint(x, 44 + 110)?.textContent;

test('a change keeps what exists below the new parent, else takes the first option', async () => {
  const view = await draw({ initialValue: ['天津', '和平区'] });
  await expect.poll(() => [inBand(90), inBand(280)]).toEqual(['天津市', '和平区']);

  await view.getByText('沈阳市').click();
  await expect.poll(() => onChange.mock.lastCall?.[0]).toEqual(['沈阳', '和平区']);
  expect(onPickerChange).toHaveBeenCalledExactlyOnceWith('沈阳', item('沈阳', '沈阳市'), 0);

  await drag(view.getByText('沈阳市'), { y: -120 });
  await expect.poll(() => onChange.mock.lastCall?.[0]).toEqual(['鞍山', '铁西区']);
  await view.getByText('完成').click();
  expect(onOk).toHaveBeenCalledExactlyOnceWith(['鞍山', '铁西区'], [item('鞍山', '鞍山市'), item('铁西区')]);
});

test('what stands in the band is confirmed, also while a wheel turns', async () => {
  const view = await draw({ initialValue: ['沈阳', '铁西区'] });
  await expect.poll(() => [inBand(90), inBand(280)]).toEqual(['沈阳市', '铁西区']);
  await scroll(view.getByText('沈阳市'), 50);
  (view.getByTestId('confirm').element() as HTMLElement).click();
  // There is no such district below the city that was turned to.
  expect(onOk.mock.lastCall?.[0]).toEqual(['天津', '和平区']);
  await expect.poll(() => [inBand(90), inBand(280)]).toEqual(['天津市', '和平区']);
});

test.each<[string, Partial<PickerProps<string>>, unknown[], unknown[]]>([
  ['a tree', { initialValue: ['?'] }, ['沈阳', '和平区'], [item('沈阳', '沈阳市'), item('和平区')]],
  [
    'lists',
    { data: [tree, tree], initialValue: ['?', '天津'] },
    ['沈阳', '天津'],
    [item('沈阳', '沈阳市'), item('天津', '天津市')],
  ],
  ['one list', { data: [item('早'), item('晚')], cols: undefined }, ['早'], [item('早')]],
  ['no options', { data: [], initialValue: ['天津'] }, ['天津'], []],
])('an untouched picker of %s confirms what it shows', async (_, props, values, items) => {
  const view = await draw(props);
  await view.getByText('完成').click();
  expect(onOk).toHaveBeenCalledExactlyOnceWith(values, items);
});

test('lists are chosen from one by one, without a toolbar', async () => {
  const view = await draw({ data: [tree, tree.slice(1)], showToolbar: false, visibleItemCount: 3 });
  await expect.element(view.getByText('完成')).not.toBeInTheDocument();
  await view.getByText('鞍山市').last().click();
  await expect
    .poll(() => onChange.mock.calls)
    .toEqual([
      [
        ['沈阳', '鞍山'],
        [item('沈阳', '沈阳市'), item('鞍山', '鞍山市')],
      ],
    ]);
});

test('a date before the earliest one offered is never confirmed', async () => {
  const view = await screen(
    <DatePicker initialValue={new Date(2024, 4, 23)} minDate={new Date(2024, 4, 24)} onOk={onOk} />,
  );
  await expect.poll(() => [60, 180, 310].map(inBand)).toEqual(['2024年', '5月', '24日']);
  await view.getByText('完成').click();
  expect(onOk.mock.lastCall?.[0].toDateString()).toBe('Fri May 24 2024');
});

test('a date wheel reports the day that it shows, in months of any length', async () => {
  const view = await screen(
    <DatePicker
      initialValue={new Date(2024, 2, 31)}
      minDate={new Date(2023, 5, 10)}
      maxDate={new Date(2024, 3, 30)}
      {...{ onChange, onOk }}
    />,
  );
  await expect.poll(() => [60, 180, 310].map(inBand)).toEqual(['2024年', '3月', '31日']);
  await view.getByText('4月').click();
  await expect.poll(() => onChange.mock.lastCall?.[0].toDateString()).toBe('Mon Apr 01 2024');
  await view.getByText('2023年').click();
  await expect.poll(() => onChange.mock.lastCall?.[0].toDateString()).toBe('Sat Jun 10 2023');
  await view.getByText('完成').click();
  expect(onOk.mock.lastCall).toEqual([expect.any(Date)]);
  expect(onOk.mock.lastCall?.[0].toDateString()).toBe('Sat Jun 10 2023');
});

const given = new Date(2024, 0, 31, 7, 5);
let change: (mode: DateMode) => void;
function Dates() {
  const [mode, setMode] = useState<DateMode>('datetime');
  change = setMode;
  return <DatePicker mode={mode} initialValue={given} onOk={onOk} />;
}

test('an untouched date wheel confirms the time that it was given, also after a change of its mode', async () => {
  const view = await screen(<Dates />);
  await view.getByText('完成').click();
  expect(new Date(onOk.mock.lastCall?.[0]).setSeconds(0, 0)).toBe(given.getTime());
  change('time');
  await expect.poll(() => [inBand(90), inBand(280)]).toEqual(['7时', '5分']);
  await view.getByText('完成').click();
  expect(onOk.mock.lastCall?.[0].toTimeString()).toMatch(/^07:05/);
});
