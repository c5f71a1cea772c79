import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import { monthCells, monthsBetween } from '#/platform/days';

interface MonthPage {
  /** Its first day. */
  month: Dayjs;
  /** Whole weeks from Sunday on. */
  days: Dayjs[];
}

/** The months between two days, each filled up with the days after it to the same number of weeks. */
export function monthPages(start?: ConfigType, end?: ConfigType): MonthPage[] {
  const [first, last] = [dayjs(start), dayjs(end)];
  if (first.isAfter(last, 'month')) return [];
  const months = monthsBetween(first.toDate(), last.toDate());
  const length = Math.max(...months.map(month => monthCells(month, 0, true).length));
  return months.map(date => {
    const month = dayjs(date);
    const sunday = month.subtract(month.day(), 'day');
    return { month, days: Array.from({ length }, (_, place) => sunday.add(place, 'day')) };
  });
}
