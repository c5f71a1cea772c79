import { View } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { PortalHost } from '#/platform/ui/portal';
import { screen } from '#dev/testing';
import { Calendar } from '.';
import type { CalendarCell } from './MonthWeeks';

const onPress = vi.fn();
const onClose = vi.fn();
beforeEach(() => vi.resetAllMocks());

test('a range is reported from its earlier day on, and the next tap starts another', async () => {
  const view = await screen(
    <Calendar mode="month" value={['2024-06-01', '2024-06-01']} {...{ onPress, onClose }} />,
  );
  const tap = (day: string) => view.getByText(day, { exact: true }).click();
  await tap('20');
  await tap('12');
  expect(onPress).toHaveBeenCalledExactlyOnceWith(['2024-06-12', '2024-06-20']);
  expect(onClose).toHaveBeenCalledOnce();
  await tap('5');
  expect(onPress).toHaveBeenCalledOnce();
});

test('where a button ends the choice, the first tap already counts', async () => {
  const view = await screen(<Calendar mode="month" value="2024-06-01" reportsFirst onPress={onPress} />);
  await view.getByText('20', { exact: true }).click();
  await view.getByText('12', { exact: true }).click();
  expect(onPress.mock.calls).toEqual([[['2024-06-01', '2024-06-20']], [['2024-06-12', '2024-06-12']]]);
});

test('days outside the bounds take no tap, also in months beyond them', async () => {
  const view = await screen(
    <Calendar
      mode="month"
      range={false}
      value="2024-06-10"
      format="M/D"
      ranges={['2024-06-05', '2024-06-20']}
      onPress={onPress}
    />,
  );
  const tap = (day: string) => view.getByText(day, { exact: true }).click({ force: true });
  await tap('4');
  await tap('21');
  await view.getByLabelText('下个月').click();
  await expect.element(view.getByText('2024-07')).toBeVisible();
  await tap('10');
  expect(onPress).not.toHaveBeenCalled();
  await view.getByLabelText('上个月').click();
  await tap('20');
  expect(onPress).toHaveBeenCalledExactlyOnceWith('6/20');
});

test('the list of months opens at the chosen one; a page draws days itself', async () => {
  const cells: CalendarCell[] = [];
  const view = await screen(
    <Calendar
      value={['2024-06-29', '2024-07-02']}
      ranges={['2023-06-10', '2024-08-01']}
      onPress={onPress}
      dayRender={cell => void cells.push(cell)}
    />,
  );
  await expect.element(view.getByText('2024-06')).toBeInViewport();
  const june = (date: number) =>
    cells.find(
      cell =>
        cell.date === date && cell.dateDay < new Date(2024, 6, 1) && cell.dateDay >= new Date(2024, 4, 26),
    );
  expect(june(0)).toMatchObject({ dateDay: new Date(2024, 4, 31), isValid: false });
  expect(june(29)).toMatchObject({ isValid: true, isChecked: true, isStart: true, isInRange: false });
  expect(june(30)).toMatchObject({ isChecked: false, isInRange: true });
});

test('a list of two months shows both where there is room', async () => {
  const view = await screen(
    <View style={{ height: 800 }}>
      <Calendar value="2024-02-10" ranges={['2024-01-01', '2024-02-10']} onPress={onPress} />
    </View>,
  );
  await expect.element(view.getByText('2024-01')).toBeVisible();
});

test('a page can say why a day is refused', async () => {
  const onRefuse = vi.fn();
  const view = await screen(
    <Calendar
      range={false}
      value="2024-02-10"
      ranges={['2024-02-05', '2024-02-10']}
      {...{ onPress, onRefuse }}
    />,
  );
  await view.getByText('4', { exact: true }).click();
  expect(onRefuse).toHaveBeenCalledExactlyOnceWith(new Date(2024, 1, 4));
  expect(onPress).not.toHaveBeenCalled();
});

test('the popup closes after a completed choice', async () => {
  const view = await screen(<PortalHost />);
  Calendar.popup({ range: false, value: '2024-06-10', onPress });
  await view.getByText('15').click();
  expect(onPress).toHaveBeenCalledExactlyOnceWith('2024-06-15');
  await expect.element(view.getByText('2024-06')).not.toBeInTheDocument();
});
