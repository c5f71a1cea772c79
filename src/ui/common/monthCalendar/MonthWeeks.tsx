import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { isOutside, isSameDay, monthCells, rangePlace } from '#/platform/days';
import { TouchableOpacity } from '#/ui/base/core/touchables';
import type { CalendarStyles } from './calendarStyles';

export interface CalendarCell {
  /** Counted in the shown month: 0 or less before it, more than it has after it. */
  date: number;
  dateDay: Date;
  /** Whether the day belongs to the shown month. Others take no taps. */
  isValid: boolean;
  isChecked: boolean;
  isInRange: boolean;
  isStart: boolean;
  isEnd: boolean;
}

interface MonthWeeksProps {
  month: Date;
  today: Date;
  selection: readonly Date[];
  firstDay?: Date;
  lastDay?: Date;
  dayRender?: (cell: CalendarCell) => ReactNode;
  onPress: (day: Date) => void;
  /** A day outside the limits was pressed. */
  onRefuse?: (day: Date) => void;
  styles: CalendarStyles;
}

/** A month's days, a row for each week from Sunday on. */
export function MonthWeeks(props: MonthWeeksProps) {
  const { month, today, selection, firstDay, lastDay, dayRender, onPress, onRefuse, styles } = props;
  const days = monthCells(month, 0, true).flatMap(day => day?.value ?? []);
  const blanks = new Date(month.getFullYear(), month.getMonth()).getDay();

  const cell = (day: Date, index: number) => {
    const isValid = day.getMonth() === month.getMonth();
    const place = isValid ? rangePlace(day, selection) : undefined;
    const look: CalendarCell = {
      date: index + 1 - blanks,
      dateDay: day,
      isValid,
      isChecked: place !== undefined && place !== 'middle',
      isInRange: place === 'middle',
      isStart: place === 'start' || place === 'single',
      isEnd: place === 'end' || (place === 'single' && selection.length === 2),
    };
    const isRefused = isOutside(day, firstDay, lastDay);
    const isToday = isSameDay(day, today);
    return (
      <TouchableOpacity
        key={index}
        disabled={!isValid || (isRefused && !onRefuse)}
        style={[
          styles.date,
          !dayRender && [look.isChecked && styles.checked, look.isInRange && styles.inRange],
        ]}
        onPress={() => (isRefused ? onRefuse?.(day) : onPress(day))}
      >
        {dayRender
          ? dayRender(look)
          : isValid && (
              <Text
                style={[
                  styles.dateText,
                  look.isChecked && styles.checkedText,
                  isToday && styles.todayText,
                  isRefused && styles.invalidText,
                ]}
              >
                {isToday ? '今日' : day.getDate()}
              </Text>
            )}
      </TouchableOpacity>
    );
  };

  return Array.from({ length: days.length / 7 }, (_, week) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a week is its place in the month
    <View key={week} style={styles.week}>
      {days.slice(week * 7, week * 7 + 7).map((day, column) => cell(day, week * 7 + column))}
    </View>
  ));
}
