import dayjs from 'dayjs';

/** So many days before today; less than none are still to come. */
export const daysAgo = (days: number, format = 'YYYY-MM-DD') => dayjs().subtract(days, 'day').format(format);

/** A day of this month; 31 is its last one. */
export const dayOfMonth = (day: number, format = 'YYYY.MM.DD') =>
  dayjs().date(Math.min(day, dayjs().daysInMonth())).format(format);
