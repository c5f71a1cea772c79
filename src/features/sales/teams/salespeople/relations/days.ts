import dayjs from 'dayjs';
import { dayText } from '#/ui/common/calendar/dates';

/** So many days back changes are known. */
export const KNOWN_DAYS = 90;

export const firstKnownDay = () => dayText(dayjs().subtract(KNOWN_DAYS, 'day'));

export const dayAfter = (day: string, days: number) => dayText(dayjs(day).add(days, 'day'));

/** The same day so many months ago. A day that that month lacks runs on into the next one: 31 March gives 3 March. */
export function monthsAgo(months: number, today = new Date()) {
  return dayText(new Date(today.getFullYear(), today.getMonth() - months, today.getDate()));
}
