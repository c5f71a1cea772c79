import { getDays } from '#/platform/days';

const units = { year: '年', month: '月', day: '日', hour: '时', minute: '分', second: '秒' };

export type DateField = keyof typeof units;

/** The columns of each kind of date wheel. */
export const dateModes = {
  year: ['year'],
  month: ['year', 'month'],
  date: ['year', 'month', 'day'],
  datehour: ['year', 'month', 'day', 'hour'],
  datetime: ['year', 'month', 'day', 'hour', 'minute'],
  time: ['hour', 'minute'],
  timesecond: ['hour', 'minute', 'second'],
} satisfies Record<string, DateField[]>;

export type DateMode = keyof typeof dateModes;

interface DateOption {
  value: number;
  label: string;
  readonly children?: DateOption[];
}

/** The numbers of a range with their unit. What lies below each is made when it is looked at. */
export function numberOptions(
  field: DateField,
  from: number,
  to: number,
  childrenOf?: (value: number) => DateOption[] | undefined,
): DateOption[] {
  return Array.from({ length: Math.max(to - from + 1, 0) }, (_, index) => ({
    value: from + index,
    label: `${from + index}${units[field]}`,
    get children() {
      return childrenOf?.(from + index);
    },
  }));
}

const partsOf = (date: Date): Record<DateField, number> => ({
  year: date.getFullYear(),
  month: date.getMonth() + 1,
  day: date.getDate(),
  hour: date.getHours(),
  minute: date.getMinutes(),
  second: date.getSeconds(),
});

/** The options of a date wheel, from the earliest day to the latest. Times of day are never restricted. */
export function dateTree(fields: readonly DateField[], minDate: Date, maxDate: Date): DateOption[] {
  const min = partsOf(minDate);
  const max = partsOf(maxDate);

  function below(depth: number, year = 0, month = 0): DateOption[] | undefined {
    const field = fields[depth];
    const next = depth + 1;
    const inFirst = year === min.year;
    const inLast = year === max.year;
    switch (field) {
      case undefined:
        return undefined;
      case 'year':
        return numberOptions(field, min.year, max.year, value => below(next, value));
      case 'month':
        return numberOptions(field, inFirst ? min.month : 1, inLast ? max.month : 12, value =>
          below(next, year, value),
        );
      case 'day':
        return numberOptions(
          field,
          inFirst && month === min.month ? min.day : 1,
          inLast && month === max.month ? max.day : getDays(year, month),
          () => below(next),
        );
      default:
        return numberOptions(field, 0, field === 'hour' ? 23 : 59, () => below(next));
    }
  }
  return below(0) ?? [];
}

/** A date's values in the columns of a wheel. */
export function dateValues(fields: readonly DateField[], date: Date) {
  const parts = partsOf(date);
  return fields.map(field => parts[field]);
}

/**
 * The date that the picked values name; what they leave open is taken from `now`. All parts are set at once, and
 * a day that the picked month lacks becomes its last one: set one by one on the 31st they would name another month.
 */
export function dateOf(
  fields: readonly DateField[],
  values: readonly (number | undefined)[],
  now = new Date(),
) {
  const parts = partsOf(now);
  for (const [index, field] of fields.entries()) parts[field] = values[index] ?? parts[field];
  const { year, month, day, hour, minute, second } = parts;
  const lastDay = getDays(year, month);
  return new Date(year, month - 1, Math.min(day, lastDay), hour, minute, second, now.getMilliseconds());
}
