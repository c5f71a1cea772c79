/*
 * Draws one month as a title over a grid of days and tells its height without drawing it. The
 * looks of a day come from the bounds, the marks and the month it belongs to. Since a press yields
 * a new marks object for the whole list, the memoised Month compares the marks of its own days
 * instead of the object. That works as long as the parent keeps the same Date and the same
 * onDayPress between renders.
 */
import { memo } from 'react';
import { monthCells } from '#/platform/days';
import { DayGrid, type DayLook } from '#/ui/base/Calendar/DayGrid';
import { CStyleSheet, Text, View } from '../primitives';
import { useStyles } from '../theme/Provider';
import type { PlainStyle } from '../theme/resolve';
import { dayText, monthTitle } from './dates';
import { type DayMarks, getDayType } from './marks';

const titleHeight = 48;
const rowHeight = 48;

/**
 * MonthList positions the months by this sum, so it has to agree with the title and cell styles
 * below, which use the same two constants. A last row that is not full counts whole: 34 cells take
 * 5 rows, 48 + 5 * 48 = 288.
 */
export const monthHeight = (month: Date) => titleHeight + Math.ceil(monthCells(month).length / 7) * rowHeight;

export type ResolvedMarks = DayMarks<{ container?: PlainStyle; text?: PlainStyle }>;

interface MonthProps {
  month: Date;
  marks: ResolvedMarks;
  minDate?: string;
  maxDate?: string;
  hideExtraDays: boolean;
  onDayPress: (day: string) => void;
}

function AnyMonth({ month, marks, minDate, maxDate, hideExtraDays, onDayPress }: MonthProps) {
  const styles = useStyles(monthStyles);
  const lookOf = (day: Date): DayLook => {
    // getDayType takes the latest day before the earliest.
    const disabled = getDayType(day, marks, maxDate, minDate) === 'outOfRange';
    const look = marks[dayText(day)]?.customStyles;
    // Days of a neighbouring month are greyed but not disabled by this.
    const isExtra = day.getMonth() !== month.getMonth();
    // Later styles win, so the text colour of a mark shows even on a greyed day.
    return {
      disabled,
      square: [styles.day, look?.container],
      label: [styles.label, (disabled || isExtra) && styles.disabledLabel, look?.text],
      todayMark: [styles.today, look?.text],
    };
  };
  return (
    <View testID={dayText(month).slice(0, 7)}>
      <Text style={styles.title}>{monthTitle(month)}</Text>
      <DayGrid
        month={month}
        extraDays={!hideExtraDays}
        todayLabel="今日"
        style={styles.grid}
        cellStyle={styles.cell}
        squareStyle={styles.day}
        lookOf={lookOf}
        onPress={day => onDayPress(dayText(day))}
      />
    </View>
  );
}

/** A press changes the looks of a few days, and drawing a month takes a cheap phone a while. */
function looksTheSame({ marks, ...before }: MonthProps, { marks: newMarks, ...after }: MonthProps) {
  // Compared by identity: an equal but new Date would draw the month again.
  const isSame = (name: string) => before[name as keyof typeof before] === after[name as keyof typeof after];
  return (
    Object.keys(after).every(isSame) &&
    monthCells(after.month, 0, true).every(cell => {
      const day = dayText(cell?.value);
      // The drawing takes nothing but customStyles from a mark, so changes to its other fields can
      // be ignored.
      return marks[day]?.customStyles === newMarks[day]?.customStyles;
    })
  );
}

export const Month = memo(AnyMonth, looksTheSame);

/**
 * Seven cells of 14.28% make 99.96%, which stays just within the width of a row.
 */
const monthStyles = CStyleSheet.create({
  title: {
    height: titleHeight,
    lineHeight: titleHeight,
    textAlign: 'center',
    fontWeight: 'bold',
    fontSize: '$font_size',
    color: '$text_color',
  },
  grid: {},
  cell: { width: '14.28%', height: rowHeight, justifyContent: 'center' },
  day: { height: 40, width: '100%', alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: '$font_size', color: '$text_color' },
  disabledLabel: { color: '$text_color_forbidden' },
  today: { position: 'absolute', bottom: 1, fontSize: 9, lineHeight: 11, color: '$primary_color' },
});
