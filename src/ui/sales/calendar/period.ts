import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import { dayKey, dayText } from '#/ui/common/calendar/dates';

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
  unit === 'day' ? dayText(start) : [start, end].map(day => day.format('YYYY.MM.DD')).join('-');

/** How reports name the kind of a period: 1 day, 2 week, 3 month. */
export const dataTypeOf = (unit: Unit) => (units.indexOf(unit) + 1) as 1 | 2 | 3;

/** A period as reports ask for it: its name, its days as "YYYYMMDD" and its kind. */
export interface ChosenPeriod {
  dataName: string;
  startData: string;
  endData: string;
  dataType: ReturnType<typeof dataTypeOf>;
  isToday: boolean;
}

export const chosenPeriod = (period: Period): ChosenPeriod => ({
  dataName: periodText(period),
  startData: dayKey(period.start),
  endData: dayKey(period.end),
  dataType: dataTypeOf(period.unit),
  isToday: period.unit === 'day' && period.start.isSame(dayjs(), 'day'),
});
