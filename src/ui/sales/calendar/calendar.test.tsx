/*
 * Tests the period page and the day chooser on a rendered screen, with the clock standing at the
 * morning of 6 May 2026. The mocks are shared by the tests, so they are reset and the sales
 * services set again before each one. choosePeriod opens the period page and returns the helpers
 * that press a text and check what is shown.
 */
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { screen } from '#dev/testing';
import { type SalesServices, setSalesServices } from '../services';
import { DateRangeView, type DateRangeViewProps } from './DateRangeView';
import { WeekCalendar } from './WeekCalendar';

const onConfirm = vi.fn();
const showToast = vi.fn();
beforeEach(() => {
  // Only Date is replaced, so the timers that rendering and waiting rely on keep running. Months
  // count from 0 here: 4 is May.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 4, 6, 9) });
  vi.resetAllMocks();
  setSalesServices({ showToast: showToast as (text: string) => void } as SalesServices);
});

async function choosePeriod(props: Partial<DateRangeViewProps> = {}) {
  const view = await screen(<DateRangeView onConfirm={onConfirm} onBack={() => {}} {...props} />);
  // Takes the last match, because a text can stand in several places; for a number that is the
  // later month.
  const press = (text: string) => view.getByText(text, { exact: true }).last().click();
  return { view, press, shows: (text: string) => expect.element(view.getByText(text)).toBeVisible() };
}

test('today is the period until another one is chosen; another unit starts from the last day again', async () => {
  const { view, press, shows } = await choosePeriod();
  await press('确定');
  expect(onConfirm).toHaveBeenLastCalledWith({
    dataName: '2026-05-06',
    startData: '20260506',
    endData: '20260506',
    dataType: 1,
    isToday: true,
  });
  // The calendar begins with the month before, so the first 15 is that of April.
  await view.getByText('15', { exact: true }).first().click();
  await shows('查询日期：2026-04-15');
  await press('周');
  // The week is that of the last day, 6 May, and is cut off there; 15 April no longer counts.
  await shows('查询日期：2026.05.03-2026.05.06');
  // This week ends before the last day, so it stays whole, from the 12th to the 18th.
  await view.getByText('15', { exact: true }).first().click();
  await press('确定');
  expect(onConfirm).toHaveBeenLastCalledWith({
    dataName: '2026.04.12-2026.04.18',
    startData: '20260412',
    endData: '20260418',
    dataType: 2,
    isToday: false,
  });
});

test('days after the last one and periods of a daily tab are refused', async () => {
  const { press, shows } = await choosePeriod({ maxDate: '2026-05-05', tabName: '任务' });
  // Today is 6 May, one day after the last day allowed.
  await press('今日');
  expect(showToast).toHaveBeenLastCalledWith('超出了可选日期的范围');
  await press('月');
  expect(showToast).toHaveBeenLastCalledWith('目标和任务只能按照单日查询');
  // Both refusals have left the period unchanged.
  await shows('查询日期：2026-05-05');
});

test('a caller draws the days it knows something about', async () => {
  const { view, press, shows } = await choosePeriod({
    maxDate: '2026-05-06',
    // Only 4 May is drawn by the caller; the other cells go back through render.
    dayRender: ({ render, ...cell }) =>
      cell.dateDay.getMonth() === 4 && cell.date === 4 ? (
        <Text>{cell.isInRange ? '私海已选' : '私海'}</Text>
      ) : (
        render(cell)
      ),
  });
  await expect.element(view.getByText('私海', { exact: true })).toBeVisible();
  await expect.element(view.getByText('7', { exact: true }).last()).toBeVisible();
  // The month now runs from 1 to 6 May, so the 4th lies between its ends.
  await press('月');
  await shows('私海已选');
});

test.each([
  ['2026-05-03', '3'],
  ['2026-05-09', '3'],
  ['2026-05-02', '26'],
])('the week of %s begins on Sunday the %s', async (selected, sunday) => {
  const onSelectDay = vi.fn();
  // 9 May lies after maxDate and its week is still shown, since the week ignores the bounds.
  const bounds = { minDate: '2026-04-01', maxDate: '2026-05-06' };
  const view = await screen(<WeekCalendar openStatus={false} {...{ selected, onSelectDay }} {...bounds} />);
  // The names of the week days hold no digits, so the first match is the first date.
  await expect.element(view.getByText(/^\d+$/).first()).toHaveTextContent(sunday);
  await view.getByText(/^\d+$/).first().click();
  expect(onSelectDay).toHaveBeenCalledWith({ dateString: expect.stringMatching(sunday) });
});

test('the months take presses within their bounds only', async () => {
  const onSelectDay = vi.fn();
  const view = await screen(
    <WeekCalendar
      openStatus
      selected="2026-05-04"
      minDate="2026-04-01"
      maxDate="2026-05-06"
      onSelectDay={onSelectDay}
    />,
  );
  await expect.element(view.getByText('2026年五月')).toBeVisible();
  // 7 May is one day past maxDate. Its press must leave no trace, so the list of calls below holds
  // the 6th alone.
  await view.getByText('7', { exact: true }).last().click({ force: true });
  await view.getByText('6', { exact: true }).last().click();
  expect(onSelectDay.mock.calls).toEqual([[{ dateString: '2026-05-06' }]]);
});
