import dayjs, { type ConfigType } from 'dayjs';
import { CStyleSheet, type StyleProp, type TextStyle, type ViewStyle } from '../primitives';
import { dayText, getSortDays } from './dates';

/** Of a marked day: its cell and its number. */
export type DayStyles = {
  container?: StyleProp<ViewStyle>;
  text?: StyleProp<TextStyle>;
};

/** The looks of the days of a choice. A single day is a range that begins and ends on it. */
export interface RangeStyles<Styles = DayStyles> {
  startDaysStyles?: Styles;
  endDaysStyles?: Styles;
  middleDaysStyles?: Styles;
  singleDayStyles?: Styles;
}

export interface DayMark<Styles = DayStyles> {
  selected: true;
  startingDay?: true;
  endingDay?: true;
  customStyles?: Styles;
}

export type DayMarks<Styles = DayStyles> = Record<string, DayMark<Styles> | undefined>;

const filled = { backgroundColor: '$primary_color', width: '100%', justifyContent: 'center' } as const;
const leftCorners = (radius: number) => ({ borderTopLeftRadius: radius, borderBottomLeftRadius: radius });
const rightCorners = (radius: number) => ({ borderTopRightRadius: radius, borderBottomRightRadius: radius });
const revert = { color: '$text_color_revert' } as const;

export const defaultStartDaysStyles = CStyleSheet.create({
  container: { ...filled, ...leftCorners(4), ...rightCorners(0) },
  text: revert,
});
export const defaultEndDaysStyles = CStyleSheet.create({
  container: { ...filled, ...leftCorners(0), ...rightCorners(4) },
  text: revert,
});
export const defaultMiddleDaysStyles = CStyleSheet.create({
  container: { ...filled, backgroundColor: '$primary_color | 0.15', borderRadius: 0 },
  text: { color: '$text_color' },
});
export const defaultSingleDayStyles = CStyleSheet.create({
  container: { backgroundColor: '$primary_color', width: '100%', borderRadius: 4 },
  text: revert,
});

/** The marks of the days that lie strictly between two. */
export function getBetweenDays<Styles>(first: ConfigType, last: ConfigType, customStyles?: Styles) {
  const marks: DayMarks<Styles> = {};
  for (let day = dayjs(first).add(1, 'day'); day.isBefore(last, 'day'); day = day.add(1, 'day')) {
    marks[dayText(day)] = { selected: true, customStyles };
  }
  return marks;
}

/** The marks of one chosen day, or of a range from the earlier to the later of two. */
export function getMarkedDates<Styles>({
  days,
  startDaysStyles,
  endDaysStyles,
  middleDaysStyles,
  singleDayStyles,
}: RangeStyles<Styles> & { days: readonly ConfigType[] }): DayMarks<Styles> {
  const [first, last = first] = getSortDays([...days]).map(dayText);
  if (!first) return {};
  if (first === last) {
    const single = { selected: true, startingDay: true, endingDay: true } as const;
    return { [first]: { ...single, customStyles: singleDayStyles } };
  }
  return {
    [first]: { selected: true, startingDay: true, customStyles: startDaysStyles },
    ...getBetweenDays(first, last, middleDaysStyles),
    [last]: { selected: true, endingDay: true, customStyles: endDaysStyles },
  };
}

/** What a day is in a calendar with these marks and bounds. */
export function getDayType(
  day: ConfigType,
  marks: DayMarks<unknown>,
  latest?: ConfigType,
  earliest?: ConfigType,
) {
  const text = dayText(day);
  if ((latest && dayText(latest) < text) || (earliest && dayText(earliest) > text)) return 'outOfRange';
  const mark = marks[text];
  if (!mark) return 'default';
  if (mark.startingDay) return mark.endingDay ? 'mark-single' : 'mark-start';
  return mark.endingDay ? 'mark-end' : 'mark-middle';
}
