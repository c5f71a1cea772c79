/*
 * Keeps the chosen day or range, turns it into marks for the months and works out how far the list
 * scrolls. A press goes from a month through MonthList to the handler here, which computes the
 * next choice, stores it and then reports it. The new choice gives new marks, and these flow back
 * down to the months.
 */
import { useMemo } from 'react';
import { nextRange } from '#/platform/days';
import { useDraft } from '#/ui/base/core/useDraft';
import { useStyles } from '../theme/Provider';
import { dayText, getBetweenMonths } from './dates';
import { MonthList, type MonthListProps } from './MonthList';
import {
  type DayStyles,
  defaultEndDaysStyles,
  defaultMiddleDaysStyles,
  defaultSingleDayStyles,
  defaultStartDaysStyles,
  getMarkedDates,
  type RangeStyles,
} from './marks';

/** Days as "YYYY-MM-DD": one, the first and the last of a range, or none. A started range has one day twice. */
export type ChosenDays = readonly string[];
/**
 * One shared array, so that a caller without days passes the same list to useDraft at each render.
 * A literal [] as the default would be another list every time.
 */
export const nothing: ChosenDays = [];

export interface CalendarListProps
  extends Omit<MonthListProps, 'marks' | 'onDayPress' | 'firstShown'>,
    RangeStyles<DayStyles> {
  chooseType?: 'day' | 'range';
  /** Another list takes the place of what the user has chosen. */
  days?: ChosenDays;
  onDayPress?: (press: { curDay: string; curRange: ChosenDays }) => void;
}

/**
 * Two equal days are a range that waits for its end. From none, a press on the 9th gives [9, 9],
 * then the 3rd gives [3, 9]; that one is complete, so the 5th starts again with [5, 5]. A list of
 * a single day does not count as started either.
 */
function choiceAfter(pressed: string, [first, last]: ChosenDays) {
  const started = first && first === last ? [first] : [];
  const [from, to = from] = nextRange(started, pressed);
  return [from, to];
}

/** Months to scroll through and choose a day or a range in. */
export function CalendarList({
  chooseType = 'range',
  days = nothing,
  maxDate = dayText(),
  minDate,
  onDayPress,
  startDaysStyles,
  endDaysStyles,
  middleDaysStyles,
  singleDayStyles,
  ...list
}: CalendarListProps) {
  const [chosen, setChosen] = useDraft(days, days);

  const start = useStyles(defaultStartDaysStyles, startDaysStyles);
  const end = useStyles(defaultEndDaysStyles, endDaysStyles);
  const middle = useStyles(defaultMiddleDaysStyles, middleDaysStyles);
  const single = useStyles(defaultSingleDayStyles, singleDayStyles);
  // Marks carry these style objects themselves, and Month compares them by identity. While the
  // objects stay the same, a day that keeps its role needs no new drawing.
  const marks = useMemo(
    () =>
      getMarkedDates({
        days: chosen,
        startDaysStyles: start,
        endDaysStyles: end,
        middleDaysStyles: middle,
        singleDayStyles: single,
      }),
    [chosen, start, end, middle, single],
  );

  const press = (curDay: string) => {
    const curRange = chooseType === 'day' ? [curDay] : choiceAfter(curDay, chosen);
    setChosen(curRange);
    onDayPress?.({ curDay, curRange });
  };
  // The bounds set the ranges, but list is spread after them, so a caller's own range wins.
  // Without maxDate the last day is today, which gives 0 months ahead; without minDate the range
  // is undefined and MonthList falls back to its 50.
  return (
    <MonthList
      futureScrollRange={getBetweenMonths(maxDate, dayText())}
      pastScrollRange={getBetweenMonths(minDate, dayText())}
      {...list}
      minDate={minDate}
      maxDate={maxDate}
      firstShown={chosen[0]}
      marks={marks}
      onDayPress={press}
    />
  );
}
