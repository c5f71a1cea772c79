import dayjs from 'dayjs';
import type { ChosenPeriod, Unit } from '#/ui/sales/calendar/period';
import { units } from '#/ui/sales/calendar/period';

/** What a dashboard covers. Its days are written as "20261224". */
export interface Range {
  start: string;
  end: string;
  type: Unit;
}

export const dayRange = (day: string): Range => ({ start: day, end: day, type: 'day' });

export const rangeOf = ({ startData, endData, dataType }: ChosenPeriod): Range => ({
  start: dataType === 1 ? endData : startData,
  end: endData,
  type: units[dataType - 1],
});

export function rangeText({ start, end, type }: Range) {
  const [first, last] = [start, end].map(day => dayjs(day).format('YYYY年MM月DD日'));
  if (type === 'month') return dayjs(start).format('YYYY年MM月');
  return type === 'week' ? `${first}-${last}` : first;
}
