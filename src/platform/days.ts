/** The number of days of a month, 1 being January. */
export const getDays = (year: number, month: number) => new Date(year, month, 0).getDate();

const labels = ['日', '一', '二', '三', '四', '五', '六'];

/** The seven week days in order from the given one, 0 being Sunday; none without a first day. */
export function weekDays(firstDayOfWeek?: number) {
  if (firstDayOfWeek === undefined) return [];
  const days = labels.map((label, value) => ({ label, value }));
  return [...days.slice(firstDayOfWeek), ...days.slice(0, firstDayOfWeek)];
}

interface DayCell {
  /** The day at midnight. */
  value: Date;
  label: string;
}

/**
 * The cells of a month's grid of seven columns: each day, and blanks before the first one. With `extraDays` the days of
 * the neighbouring months fill its first and its last row.
 */
export function monthCells(month: Date, firstDayOfWeek = 0, extraDays = false): (DayCell | undefined)[] {
  const year = month.getFullYear();
  const index = month.getMonth();
  const blanks = (new Date(year, index, 1).getDay() - firstDayOfWeek + 7) % 7;
  const length = blanks + getDays(year, index + 1);
  return Array.from({ length: extraDays ? Math.ceil(length / 7) * 7 : length }, (_, place) => {
    if (place < blanks && !extraDays) return undefined;
    const value = new Date(year, index, place - blanks + 1);
    return { value, label: String(value.getDate()) };
  });
}

/** The first day of every month between two dates, whichever is earlier. */
export function monthsBetween(a: Date, b: Date) {
  const [first, last] = a < b ? [a, b] : [b, a];
  const length = (last.getFullYear() - first.getFullYear()) * 12 + last.getMonth() - first.getMonth() + 1;
  return Array.from({ length }, (_, month) => new Date(first.getFullYear(), first.getMonth() + month));
}

const dayNumber = (date: Date) => date.getFullYear() * 10000 + date.getMonth() * 100 + date.getDate();

export const isSameDay = (a: Date, b: Date) => dayNumber(a) === dayNumber(b);

/** Whether a day lies before the first or after the last one; their times of day don't count. */
export const isOutside = (day: Date, minDate?: Date, maxDate?: Date) =>
  (minDate !== undefined && dayNumber(minDate) > dayNumber(day)) ||
  (maxDate !== undefined && dayNumber(maxDate) < dayNumber(day));

/** A day's place in a chosen range; "single" when the range is that one day. */
type RangePlace = 'single' | 'start' | 'middle' | 'end';

/** The place of a day in a selection of one day or two, whichever of them comes first. */
export function rangePlace(day: Date, selection: readonly Date[]): RangePlace | undefined {
  if (selection.length === 0 || selection.length > 2) return undefined;
  const ends = selection.map(dayNumber);
  const first = Math.min(...ends);
  const last = Math.max(...ends);
  const at = dayNumber(day);
  if (at < first || at > last) return undefined;
  if (first === last) return 'single';
  if (at === first) return 'start';
  return at === last ? 'end' : 'middle';
}

/** The selection after a press: a started range is completed in order, anything else starts anew. */
export function nextRange<Day extends Date | string>(selection: readonly Day[], pressed: Day): Day[] {
  if (selection.length !== 1) return [pressed];
  const [started] = selection;
  return started <= pressed ? [started, pressed] : [pressed, started];
}
