import dayjs, { type Dayjs } from 'dayjs';
import { dayKey } from '#/ui/common/calendar/dates';
import type { BonusDay } from '../records';

export type Edge = 'start' | 'medium' | 'end' | 'signal';

const WHITE = 1;

/** The days of the campaign in order. Today is always among them. */
export function campaignDays(list: readonly BonusDay[] = [], today = dayjs()): BonusDay[] {
  const added = { date: dayKey(today), status: 2, status_desc: '', is_order: 0, is_grey: 0 };
  return [...list, added].sort((one, other) => Number(one.date) - Number(other.date));
}

/** The coloured bands, each from its first to its last day. A day with a label ends its band. */
export function bandsOf(days: readonly BonusDay[]) {
  const coloured = days.filter(({ status }) => Number(status) !== WHITE);
  const lastStatus = Number(coloured.at(-1)?.status);
  const bands = new Map<string, { first?: string; last?: string }>();
  let labels = 0;
  for (const { date, status, is_grey, status_desc } of coloured) {
    const key = [status, is_grey, labels].join();
    bands.set(key, { first: bands.get(key)?.first ?? date, last: date });
    if (status_desc && Number(status) !== lastStatus) labels += 1;
  }
  return [...bands.values()];
}

/** Tells how the calendar draws a day. */
export function dayLooks(days: readonly BonusDay[]) {
  const bands = bandsOf(days);
  const firstDays = new Set(bands.map(({ first }) => first));
  const lastDays = new Set(bands.map(({ last }) => last));
  const known = new Map([...days].reverse().map(day => [day.date, day]));
  return (day: Dayjs) => {
    const date = dayKey(day);
    const [isFirst, isLast] = [firstDays.has(date), lastDays.has(date)];
    const edge: Edge = isFirst ? (isLast ? 'signal' : 'start') : isLast ? 'end' : 'medium';
    return { edge, record: known.get(date) };
  };
}
