/*
 * Tests a count-down, a calendar and a paged grid by what they show on the screen. The first runs
 * on a fake clock, the other two on real drags.
 */
import { createRef } from 'react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { drag, screen } from '#dev/testing';
import { Calendar, type CalendarHandle } from './Calendar';
import { DataGrid } from './DataGrid';
import { Timeout } from './Timeout';

test('a count-down counts all hours and stands still at its end', async () => {
  // Timeouts stay real, so that polling for a text can go on while the clock stands still.
  vi.useFakeTimers({ toFake: ['Date', 'setInterval', 'clearInterval'], now: 0 });
  // The end is in seconds from a clock at 0: 3725 is 1:02:05, and 99 more hours make 100:02:05.
  const view = await screen(<Timeout endTime={3725 + 99 * 3600} title="" />);
  const shows = (text: string) => expect.poll(() => view.element().textContent).toBe(text);
  await shows('100:02:05');
  // The interval has to be running before the clock moves, else the steps below would miss it.
  await expect.poll(() => vi.getTimerCount()).toBe(1);
  // 360125 - 5.5 leaves 360119.5 seconds, shown as 100:01:59.
  vi.advanceTimersByTime(5500);
  await shows('100:01:59');
  // This sets the clock past the end without running timers; the next second lets the interval
  // notice.
  vi.setSystemTime(101 * 3600 * 1000);
  vi.advanceTimersByTime(1000);
  await shows('00:00:00');
  expect(vi.getTimerCount()).toBe(0);
});

test('the months can be swiped, and tell only of what the user does', async () => {
  // Collects the reported months, to be compared at the end.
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
  // A jump by code, from May over April to March; any day names its month.
  calendar.current?.scrollToMonth('2026-03-02');
  await expect.element(view.getByText('2026年03月')).toBeVisible();
  await expect.element(view.getByText('3.15')).toBeInViewport();
  // Neither the first month shown nor the jump is reported, just the swipe to May.
  expect(onMonthChanged.mock.calls).toEqual([['2026-05']]);
});

test('figures that fill more than a page can be swiped to', async () => {
  // One more than the eight that fit on a page.
  const names = Array.from({ length: 9 }, (_, index) => `figure ${index + 1}`);
  const view = await screen(
    <DataGrid>
      {names.map(name => (
        <Text key={name}>{name}</Text>
      ))}
    </DataGrid>,
  );
  await expect.element(view.getByText('figure 9')).not.toBeInViewport();
  await drag(view.getByText('figure 6'), { x: -200 });
  await expect.element(view.getByText('figure 9')).toBeInViewport();
});
