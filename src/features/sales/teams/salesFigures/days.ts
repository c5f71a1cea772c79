import dayjs from 'dayjs';

/** A day as the compass services name it: "20261223". */
export const dayKey = (daysAgo = 0) => dayjs().subtract(daysAgo, 'day').format('YYYYMMDD');

export function dayLabel(day: string) {
  if (day === dayKey()) return '今天';
  return day === dayKey(1) ? '昨天' : day;
}

/** Figures go back to the first day of the month before last. */
export const earliestDay = () => dayjs().startOf('month').subtract(2, 'month').format('YYYY-MM-DD');
