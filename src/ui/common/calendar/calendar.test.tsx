/*
 * Drives the calendar sheet in a browser as a user would, then checks the functions for marks
 * directly. Each sheet test opens a popup, presses days of spring 2024 and reads the confirmed
 * days from a shared mock. The clock must be set before the sheet opens, because the months, the
 * default last day and the first month shown all depend on today.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Locator } from 'vitest/browser';
import { screen } from '#dev/testing';
import { KZModal } from '../KZModal';
import { Provider } from '../theme/Provider';
import { getSubDaysCount } from './dates';
import { getDayType, getMarkedDates } from './marks';
import type { CalendarSheetOptions } from './PopupCalendarList';

const answer = vi.fn();
let view: Locator;

beforeEach(() => {
  vi.clearAllMocks();
  // Only Date is faked, so timers run as usual. Month 4 is May; an hour before midnight today must
  // still be the 20th.
  vi.useFakeTimers({ toFake: ['Date'], shouldAdvanceTime: true, now: new Date(2024, 4, 20, 23) });
});

/**
 * The promise is not awaited, since it settles when the sheet closes, which happens later in a
 * test.
 */
async function open(options: Partial<CalendarSheetOptions> = {}) {
  view = await screen(<Provider />);
  KZModal.popupCalendarList(options).then(answer);
}

/**
 * Day numbers recur in each month, and without exact a 3 would also match 13 or 30.
 */
const dayOf = (month: string, day: number) =>
  view.getByTestId(`2024-${month}`).getByText(String(day), { exact: true });
const choose = async (...days: number[]) => {
  for (const day of days) await dayOf('05', day).click();
};
const may = (...days: number[]) => days.map(day => `2024-05-${String(day).padStart(2, '0')}`);

// A second press on the 9th leaves the range open, so the 12th can end it. After 9 and 3 the range
// is complete, so the 5th begins a new one. In day mode the list has one entry instead of two.
test.each([
  { pressed: [9], days: may(9, 9), title: '2024年05月09日' },
  { pressed: [9, 3], days: may(3, 9), title: '2024年05月03日-2024年05月09日' },
  { pressed: [9, 9, 12], days: may(9, 12), title: '2024年05月09日-2024年05月12日' },
  { pressed: [9, 3, 5], days: may(5, 5), title: '2024年05月05日' },
  { pressed: [9, 3], chooseType: 'day' as const, days: may(3), title: '2024年05月03日' },
])('presses on $pressed choose $days', async ({ pressed, days, title, chooseType }) => {
  await open({ chooseType });
  await choose(...pressed);
  await expect.element(view.getByText(title)).toBeVisible();
  await view.getByText('确认').click();
  await expect.element(view.getByText(title)).not.toBeInTheDocument();
  expect(answer).toHaveBeenCalledExactlyOnceWith(days);
});

test('a range that is too long stays open until it is shortened or cleared', async () => {
  const onReset = vi.fn();
  await open({ maxRange: 8, onReset });
  await choose(1, 10);
  // The button looks disabled now, but a press on it must still bring up the message.
  await view.getByText('确认').click();
  await expect.element(view.getByText('最多可选择8天')).toBeVisible();
  expect(answer).not.toHaveBeenCalled();

  await view.getByText('重置').click();
  await expect.element(view.getByText('时间选择')).toBeVisible();
  expect(onReset).toHaveBeenCalledOnce();
  // The limit counts the distance, not the days: 1 to 10 is 9 and too long, 1 to 9 is 8 and
  // passes.
  await choose(1, 9);
  await view.getByText('确认').click();
  expect(answer).toHaveBeenCalledExactlyOnceWith(may(1, 9));
});

test('the months end with the bounds, and only days between them can be chosen', async () => {
  // The single day given here is no started range, so the press on 10 April begins one. No maxDate
  // is set, so today, 20 May, is the last day.
  await open({ minDate: '2024-04-10', days: may(2) });
  await dayOf('04', 10).click();
  // A finger presses where it likes; only the locator would wait for the day to be enabled.
  await dayOf('04', 9).click({ force: true });
  await dayOf('05', 21).click({ force: true });
  await dayOf('05', 20).click();
  await view.getByText('确认').click();
  expect(answer).toHaveBeenCalledExactlyOnceWith(['2024-04-10', '2024-05-20']);
  for (const month of ['03', '06'])
    await expect.element(view.getByTestId(`2024-${month}`)).not.toBeInTheDocument();
});

test('a range is marked from its earlier to its later day', () => {
  // The later day comes first, over a leap day. The input must keep this order, although the
  // sorting helper sorts in place.
  const days = ['2024-03-01', '2024-02-28'];
  const marks = getMarkedDates({ days, middleDaysStyles: 'middle' });
  expect(Object.keys(marks)).toEqual(['2024-02-28', '2024-02-29', '2024-03-01']);
  expect(marks['2024-02-29']).toEqual({ selected: true, customStyles: 'middle' });
  expect(days[0]).toBe('2024-03-01');
  const types = ['2024-02-27', ...Object.keys(marks), '2024-03-02'].map(day =>
    getDayType(day, marks, '2024-03-01'),
  );
  expect(types).toEqual(['default', 'mark-start', 'mark-middle', 'mark-end', 'outOfRange']);
  expect(getSubDaysCount(...(days as [string, string]))).toBe(2);
});
