/** The number of days of a month, 1 being January. */
export const getDays = (year: number, month: number) => new Date(year, month, 0).getDate();

const labels = ['日', '一', '二', '三', '四', '五', '六'];

/** The seven week days in order from the given one, 0 being Sunday; none without a first day. */
export function weekDays(firstDayOfWeek?: number) {
  if (firstDayOfWeek === undefined) return [];
  const days = labels.map((label, value) => ({ label, value }));
  return [...days.slice(firstDayOfWeek), ...days.slice(0, firstDayOfWeek)];
}

export interface DayCell {
  /** The day at midnight. */
  value: Date;
  label: string;
}

/** The cells of a month's grid of seven columns: blanks before the first day, then each day. */
export function monthCells(month: Date, firstDayOfWeek = 0): (DayCell | undefined)[] {
  const year = month.getFullYear();
  const index = month.getMonth();
  const blanks = (new Date(year, index, 1).getDay() - firstDayOfWeek + 7) % 7;
  const days = Array.from({ length: getDays(year, index + 1) }, (_, day) => ({
    value: new Date(year, index, day + 1),
    label: String(day + 1),
  }));
  return [...Array<undefined>(blanks).fill(undefined), ...days];
}

const dayNumber = (date: Date) => date.getFullYear() * 10000 + date.getMonth() * 100 + date.getDate();

export const isSameDay = (a: Date, b: Date) => dayNumber(a) === dayNumber(b);

export const isOutside = (day: Date, minDate?: Date, maxDate?: Date) =>
  (minDate !== undefined && minDate > day) || (maxDate !== undefined && maxDate < day);

/** A day's place in a chosen range; "single" when the range is that one day. */
export type RangePlace = 'single' | 'start' | 'middle' | 'end';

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
