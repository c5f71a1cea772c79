import dayjs, { type ConfigType } from 'dayjs';

/** A day as the calendars take and report it: "YYYY-MM-DD". Without one it is today. */
export const dayText = (day?: ConfigType) => dayjs(day).format('YYYY-MM-DD');

/** A day as the gateway names it: "20261224". Without one it is today. */
export const dayKey = (day?: ConfigType) => dayjs(day).format('YYYYMMDD');

const monthNames = '一二三四五六七八九十'.split('').concat('十一', '十二');
export const monthTitle = (month: Date) => `${month.getFullYear()}年${monthNames[month.getMonth()]}月`;

/** The months between two dates, whichever is earlier; none unless both are given. */
export function getBetweenMonths(a?: ConfigType, b?: ConfigType) {
  if (!a || !b) return undefined;
  return Math.abs(dayjs(a).startOf('month').diff(dayjs(b).startOf('month'), 'month'));
}

/** Sorts the list itself, from the earliest on unless another order than "positive" is asked for. */
export function getSortDays<Day extends ConfigType>(days: Day[] = [], order = 'positive') {
  const sign = order === 'positive' ? 1 : -1;
  return days.sort((a, b) => sign * dayjs(a).diff(b));
}

export const getSubDaysCount = (a: ConfigType, b: ConfigType) =>
  Math.round(Math.abs(dayjs(a).diff(b)) / 86_400_000);
