/*
 * Swipes the calendar from April to May, then moves it to March by its handle, and compares what
 * the caller hears.
 */
import { createRef } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { drag, screen } from '#dev/testing';
import { Calendar, type CalendarHandle } from './Calendar';

test('the months can be swiped, and tell only of what the user does', async () => {
  const onMonthChanged = vi.fn();
  const calendar = createRef<CalendarHandle>();
  const view = await screen(
    <Calendar
      ref={calendar}
      start="2026-03-31"
      end="2026-05-01"
      visibleDate="2026-04-30"
      onMonthChanged={month => onMonthChanged(month.format('YYYY-MM'))}
      renderItem={({ item, month }) => item.isSame(month, 'month') && <Text>{item.format('M.D')}</Text>}
    />,
  );
  await expect.element(view.getByText('2026年04月')).toBeVisible();
  await drag(view.getByText('4.15'), { x: -200 });
  await expect.element(view.getByText('2026年05月')).toBeVisible();
  calendar.current?.scrollToMonth('2026-03-02');
  await expect.element(view.getByText('2026年03月')).toBeVisible();
  // The title could change without the pager, so a day of March has to be in view too.
  await expect.element(view.getByText('3.15')).toBeInViewport();
  // Only the swipe is reported; the opening month and the move by handle are not.
  expect(onMonthChanged.mock.calls).toEqual([['2026-05']]);
});
