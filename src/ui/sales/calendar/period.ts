import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import type { EventMap } from '#/platform/events';

/** What a report covers: a day, a week from Sunday on, or a month. */
export const units = ['day', 'week', 'month'] as const;
export type Unit = (typeof units)[number];

export interface Period {
  unit: Unit;
  start: Dayjs;
  end: Dayjs;
}

/** The day, the week or the month around a day. It ends with the last day that may be chosen. */
export function periodAround(day: ConfigType, unit: Unit, maxDate: ConfigType): Period {
  const end = dayjs(day).endOf(unit);
  return { unit, start: dayjs(day).startOf(unit), end: end.isAfter(maxDate, 'day') ? dayjs(maxDate) : end };
}

/** A period in words. */
export const periodText = ({ unit, start, end }: Period) =>
  unit === 'day' ? start.format('YYYY-MM-DD') : [start, end].map(day => day.format('YYYY.MM.DD')).join('-');

/** A period as the pages that asked for it hear of it. */
export const chosenPeriod = (period: Period): EventMap['TeamCalender'] => ({
  dataName: periodText(period),
  startData: period.start.format('YYYYMMDD'),
  endData: period.end.format('YYYYMMDD'),
  dataType: (units.indexOf(period.unit) + 1) as 1 | 2 | 3,
  isToday: period.unit === 'day' && period.start.isSame(dayjs(), 'day'),
});
