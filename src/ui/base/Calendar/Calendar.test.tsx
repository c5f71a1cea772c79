/*
 * Tests the calendars in a browser, partly by what is painted and partly by what they report.
 * Range bands are read from the colours found at points on the screen, while choices, bounds and
 * leafing are driven by presses. The last test runs the popup under an owner that holds its
 * visibility, from the first day chosen to the closing.
 */
import { useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { type Locator, userEvent } from 'vitest/browser';
import { screen } from '#dev/testing';
import { PortalHost } from '../popup/portal';
import { CalendarPanel, type CalendarType } from './CalendarPanel';
import { MonthCalendar } from './MonthCalendar';
import { PopupCalendar } from './PopupCalendar';

/**
 * Months count from 0, so 4 is May; `may(8, 10)` is the 8th at ten o'clock.
 */
const may = (day: number, hour = 0) => new Date(2024, 4, day, hour);
const month = may(1);
const onChange = vi.fn();
// The tests share this mock, so calls left from one would break the exact counts of the next.
beforeEach(() => onChange.mockClear());

/**
 * A match with either colour of a list counts, which lets `marks` serve calendars with different
 * palettes.
 */
const bands = ['rgb(220, 245, 231)', 'rgb(230, 247, 255)'];
const chosen = ['rgb(21, 187, 92)', 'rgb(24, 144, 255)'];

/** "<" and ">" where a range's band reaches the edge of the day's cell, "*" for a chosen day. */
function marks(view: Locator, day: number) {
  // From the number's text up to its square, and from there to the cell that gives the edges.
  const square = view.getByText(String(day), { exact: true }).element().parentElement as HTMLElement;
  const { left, right, y, height } = (square.parentElement as HTMLElement).getBoundingClientRect();
  const has = (colors: string[]) => (element: Element) =>
    colors.includes(getComputedStyle(element).backgroundColor);
  // Looks through the whole stack of elements at that point, since a band may lie beneath the
  // day's square.
  const reaches = (x: number) => document.elementsFromPoint(x, y + height / 2).some(has(bands));
  // Probes one pixel inside each edge at half height. A chosen day whose band runs on to the right
  // gives "*>".
  return `${reaches(left + 1) ? '<' : ''}${has(chosen)(square) ? '*' : ''}${reaches(right - 1) ? '>' : ''}`;
}

// From a Wednesday to the Tuesday after it, at some time of day.
const range = [may(8, 10), may(14, 18)];

// The expected marks of the two end days differ: in the panel the band reaches the edge that faces
// the range, in the month calendar it reaches neither edge.
test.each([
  {
    calendar: <CalendarPanel type="range" currentMonth={month} selectedDate={range} />,
    first: '*>',
    last: '<*',
  },
  { calendar: <MonthCalendar type="range" month={month} value={range} />, first: '*', last: '*' },
])('a range is one band that breaks only where a week ends', async ({ calendar, first, last }) => {
  const view = await screen(calendar);
  await expect.element(view.getByText('31')).toBeVisible();
  // The 11th is a Saturday and the 12th a Sunday, so the band stops after the one and starts again
  // before the other. The 7th and 15th lie just outside and stay unmarked.
  const looks = [7, 8, 9, 11, 12, 13, 14, 15].map(day => marks(view, day));
  expect(looks).toEqual(['', first, '<>', '<', '>', '<>', last, '']);
});

// Each row holds the type, the days chosen before, the day pressed and the expected report. A
// second day before the first is put in order, and a press on a full range starts a new one. The
// 'mutiple' type keeps the order of the presses and drops a day pressed again.
test.each<[CalendarType, number[], number, unknown]>([
  ['single', [3], 9, may(9)],
  ['range', [], 9, [may(9)]],
  ['range', [9], 3, [may(3), may(9)]],
  ['range', [3, 9], 5, [may(5)]],
  ['mutiple', [9, 3], 5, [may(9), may(3), may(5)]],
  ['mutiple', [9, 3], 9, [may(3)]],
])('in a %s choice of %j a press on %i gives the next one', async (type, before, pressed, after) => {
  const selectedDate = before.map(day => may(day));
  const view = await screen(
    <CalendarPanel<CalendarType> type={type} currentMonth={month} {...{ selectedDate, onChange }} />,
  );
  await view.getByText(String(pressed), { exact: true }).click();
  expect(onChange).toHaveBeenCalledExactlyOnceWith(after);
});

test('days outside the bounds cannot be chosen', async () => {
  // The lower bound is at ten o'clock, yet the 6th can be chosen and is reported at midnight:
  // bounds count by the day and include both ends.
  const bounds = { minDate: may(6, 10), maxDate: may(20) };
  const view = await screen(<MonthCalendar month={month} {...bounds} onChange={onChange} />);
  for (const day of ['5', '6', '21', '20', '7']) {
    // A finger presses where it likes; only the locator would wait for the day to be enabled.
    await userEvent.click(view.getByText(day, { exact: true }), { force: true });
  }
  // The presses on the 5th and the 21st leave no call.
  expect(onChange.mock.calls).toEqual([[may(6)], [may(20)], [may(7)]]);
});

test('without bounds one leafs from this month to the sixth after it', async () => {
  // The 31st is the hard case: six months on, February has no such day, and plain date arithmetic
  // would roll over into March. Faking `Date` alone leaves the timers real, so waiting and polling
  // go on.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 7, 31) });
  const view = await screen(<PopupCalendar poppable={false} />);
  await expect.element(view.getByText('2024年08月')).toBeVisible();
  await expect.element(view.getByText('今天')).toBeVisible();
  await expect.element(view.getByTestId('leftArrow')).not.toBeInTheDocument();
  // Six turns lead from August 2024 to February 2025, where the right arrow must be gone, as the
  // left one is at the start.
  for (let turn = 0; turn < 6; turn++) await view.getByTestId('rightArrow').click();
  await expect.element(view.getByText('2025年02月')).toBeVisible();
  await expect.element(view.getByTestId('rightArrow')).not.toBeInTheDocument();
});

const onConfirm = vi.fn();
const onVisibleChange = vi.fn();

/**
 * The popup's owner: it feeds each reported visibility back as `visible`, and closes through the
 * `close` function handed to `onConfirm`.
 */
function Page() {
  const [visible, setVisible] = useState(true);
  return (
    <PortalHost>
      <PopupCalendar
        type="range"
        minDate={month}
        maxDate={new Date(2024, 6, 1)}
        visible={visible}
        onVisibleChange={next => {
          onVisibleChange(next);
          setVisible(next);
        }}
        onConfirm={(selection, close) => {
          onConfirm(selection);
          close();
        }}
      />
    </PortalHost>
  );
}

test('a range over a month’s end is confirmed and the popup closes', async () => {
  const view = await screen(<Page />);
  await view.getByText('30').click();
  await view.getByTestId('rightArrow').click();
  // `exact` is needed, as "2" is also part of numbers such as 12 and 20.
  await view.getByText('2', { exact: true }).click();
  // The 1st of June 2024 is a Saturday, so the band from May comes in at its left edge and breaks
  // at the right, before the 2nd.
  expect(marks(view, 1)).toBe('<');
  await view.getByText('确认').click();
  expect(onConfirm).toHaveBeenCalledExactlyOnceWith([may(30), new Date(2024, 5, 2)]);
  await expect.element(view.getByTestId('popup')).not.toBeInTheDocument();
  // The popup reports `true` on opening although its owner already had it visible, and `false`
  // twice by the end, so a handler has to bear repeated values.
  expect(onVisibleChange.mock.calls).toEqual([[true], [false], [false]]);
});
