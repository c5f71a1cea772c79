import dayjs from 'dayjs';
import { dayKey, dayText } from '#/ui/common/calendar/dates';

export const daysAgo = (days: number) => dayKey(dayjs().subtract(days, 'day'));

export function dayLabel(day: string) {
  if (day === dayKey()) return '今天';
  return day === daysAgo(1) ? '昨天' : day;
}

/** Figures go back to the first day of the month before last. */
export const earliestDay = () => dayText(dayjs().startOf('month').subtract(2, 'month'));
