import dayjs from 'dayjs';
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { Text } from '#/ui/common/primitives';
import { screen } from '#dev/testing';
import { DateChoseGradual } from '.';

const day = (text: string) => dayjs(text).toDate();

test.each([
  ['day', '2024-03-01', '前一天', '2024-02-29'],
  ['day', '2024-12-31', '后一天', '2025-01-01'],
  ['month', '2024-03-31', '前一月', '2024-02-01'],
  ['month', '2024-01-31', '后一月', '2024-02-01'],
] as const)('a step by a %s from %s, %s, leads to %s', async (type, from, step, to) => {
  const select = vi.fn();
  const view = await screen(
    <DateChoseGradual
      type={type}
      value={day(from)}
      startDate="2023-01-01"
      endDate="2026-01-01"
      color="#000000"
      onSelectDate={select}
    />,
  );
  await view.getByText(step).click();
  await expect.element(view.getByText(to)).toBeVisible();
  expect(select.mock.calls.map(([date]) => dayjs(date).format('YYYY-MM-DD'))).toEqual([to]);
});

test('the bounds can be reached but not passed', async () => {
  const select = vi.fn();
  const view = await screen(<DateChoseGradual color="#000000" onSelectDate={select} />);
  await view.getByText('后一天').click();
  await view.getByText('后一天').click({ force: true });
  expect(select).toHaveBeenCalledOnce();
});

function Report() {
  const [shown, show] = useState('2024-03-10');
  return (
    <>
      <DateChoseGradual value={day(shown)} startDate="2024-01-01" endDate="2024-12-31" color="#000000" />
      <Text onPress={() => show('2024-03-10 ')}>again</Text>
      <Text onPress={() => show('2024-05-01')}>May</Text>
    </>
  );
}

test('only another day of the page takes the place of the chosen one', async () => {
  const view = await screen(<Report />);
  await view.getByText('后一天').click();
  await view.getByText('again').click();
  await expect.element(view.getByText('2024-03-11')).toBeVisible();
  await view.getByText('May').click();
  await expect.element(view.getByText('2024-05-01')).toBeVisible();
});
