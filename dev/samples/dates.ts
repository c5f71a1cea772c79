import dayjs from 'dayjs';

/** So many days before today; less than none are still to come. */
export const daysAgo = (days: number, format = 'YYYY-MM-DD') => dayjs().subtract(days, 'day').format(format);

/** When the week of a day began. */
export const monday = (day = dayjs()) => day.subtract((day.day() + 6) % 7, 'day').startOf('day');

const today = () => dayjs();
const yesterday = () => dayjs().subtract(1, 'day');
const lastMonth = () => dayjs().subtract(1, 'month');

/** The first and the last day of what figures are asked for. */
export const periods: Record<string, () => [from: dayjs.Dayjs, to: dayjs.Dayjs]> = {
  today: () => [today(), today()],
  yesterday: () => [yesterday(), yesterday()],
  week: () => [monday(), today()],
  month: () => [today().startOf('month'), today()],
  lastMonth: () => [lastMonth().startOf('month'), lastMonth().endOf('month')],
};

/** The same by the numbers that most pages know them by. */
export const periodOf = (dateType: unknown) =>
  periods[['today', 'week', 'yesterday', 'month', 'lastMonth'][Number(dateType)] ?? 'today']();

/** What happened on a day at this time. Before it has come, it happened as the day began. */
export function pastMoment(day: dayjs.Dayjs, time: string) {
  const moment = day.format(`YYYY-MM-DD ${time}`);
  return dayjs(moment).isAfter(dayjs()) ? day.format('YYYY-MM-DD 00:00') : moment;
}

/** So many times of a day, spread over its working hours; today's over the part that has passed. */
export function timesOf(day: dayjs.Dayjs, count: number, format = 'HH:mm') {
  const now = dayjs();
  const [opening, closing] = [day.hour(8).startOf('hour'), day.hour(18).startOf('hour')];
  const end = closing.isAfter(now) ? now : closing;
  const begin = opening.isAfter(end) ? day.startOf('day') : opening;
  const step = end.diff(begin) / (count + 1);
  return Array.from({ length: count }, (_, index) => begin.add(step * (index + 1)).format(format));
}

/** A day of this month; 31 is its last one. */
export const dayOfMonth = (day: number, format = 'YYYY.MM.DD') =>
  dayjs().date(Math.min(day, dayjs().daysInMonth())).format(format);
