import type { TimeRule } from '../records';

const DAY = 24 * 60;
const HALF_HOUR = 30;
/** No range begins later than this before the end. */
const LATEST_BEGIN = 60;

const twoDigits = (value: number) => String(value).padStart(2, '0');

function minutesOf(time: string) {
  const [hours, minutes] = time.split(':').map(Number);
  return hours * 60 + minutes;
}

/** All ranges that the rule allows, in half hours: their beginnings, each with the ends that go with it. */
export function timeRanges({ begin, end, step }: TimeRule) {
  const first = minutesOf(begin);
  const passesMidnight = minutesOf(end) < first;
  const last = minutesOf(end) + (passesMidnight ? DAY : 0);
  const option = (minutes: number) => {
    const time = passesMidnight ? minutes % DAY : minutes;
    const label = `${twoDigits(Math.floor(time / 60))}:${twoDigits(time % 60)}`;
    return { label, value: label };
  };
  const halfHours = (from: number, to: number) =>
    Array.from({ length: Math.max(0, Math.floor((to - from) / HALF_HOUR) + 1) }, (_, index) => {
      return from + index * HALF_HOUR;
    });
  return halfHours(first, last - Math.max(step, LATEST_BEGIN)).map(time => ({
    ...option(time),
    children: halfHours(time + step, last).map(option),
  }));
}
