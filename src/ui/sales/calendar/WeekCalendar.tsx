/*
 * Offers days on a dark ground, either as the single week around the chosen day or as months to
 * scroll through. openStatus decides between Week and Months, which take the same props and report
 * a press through onSelectDay in the same form. Neither keeps the choice: the caller must pass the
 * new day back as selected before it is marked.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { weekDays } from '#/platform/days';
import { TouchableWithoutFeedback } from '#/ui/base/core/touchables';
import { Calendar } from '#/ui/common/monthCalendar';
import type { CalendarCell } from '#/ui/common/monthCalendar/MonthWeeks';
import { ThemeProvider } from '#/ui/common/theme/plainStyles';
import { theme } from '#/ui/common/theme/plainTheme';
import { dayText, monthTitle } from '../../common/calendar/dates';
import { colors } from '../../common/theme/colors';

/** Days are texts such as "2024-05-06". */
interface WeekCalendarProps {
  /** Shows months to scroll through instead of the chosen day's week. */
  openStatus: boolean;
  /**
   * Compared as text, so it must be written just as dayText writes days; otherwise no day is
   * marked.
   */
  selected: string;
  /** The bounds of the months. The week takes presses on all of its days. */
  minDate: string;
  maxDate: string;
  onSelectDay: (day: { dateString: string }) => void;
}

/** The dark date chooser above the history of a day. */
export const WeekCalendar = (props: WeekCalendarProps) =>
  props.openStatus ? <Months {...props} /> : <Week {...props} />;

function Week({ selected, onSelectDay }: WeekCalendarProps) {
  // The Sunday on or before the chosen day, to which the values of weekDays are added. For
  // Saturday 2 May 2026 it is 26 April, so a week can run across two months.
  const sunday = dayjs(selected).startOf('week');
  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        {weekDays(0).map(({ label }) => (
          <Text key={label} style={styles.weekDay}>
            {label}
          </Text>
        ))}
      </View>
      <View style={styles.row}>
        {weekDays(0).map(({ value }) => {
          const dateString = dayText(sunday.add(value, 'day'));
          return (
            <TouchableWithoutFeedback key={value} onPress={() => onSelectDay({ dateString })}>
              <View style={styles.day}>
                <View style={[styles.circle, dateString === selected && styles.chosen]}>
                  <Text style={[styles.date, dateString === dayText() && styles.today]}>
                    {dayjs(dateString).date()}
                  </Text>
                </View>
              </View>
            </TouchableWithoutFeedback>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Shared by the theme of the months and the panel of the week, so both views have the same ground.
 */
const ground = colors.slate;
const dark = {
  ...theme,
  $fill_base: ground,
  $fill_body: ground,
  $color_text_base: colors.white,
  $color_text_third: colors.white,
};

function Months({ selected, minDate, maxDate, onSelectDay }: WeekCalendarProps) {
  // Only draws. Which presses count is left to the calendar, which gets the same bounds as its
  // ranges.
  const drawDay = ({ date, dateDay, isValid }: CalendarCell) => {
    if (!isValid) return null;
    const day = dayText(dateDay);
    // Year, month and day stand in that order with leading zeros, so comparing the texts compares
    // the dates: "2026-05-07" comes after "2026-05-06". Both bounds are inside.
    const isOutside = day < minDate || day > maxDate;
    // Either false or the styles for today's text, so it also serves as the condition for the
    // circle. Bold is left out once today is the chosen day.
    const today = day === dayText() && [styles.today, day !== selected && styles.bold];
    // The chosen circle comes after today's and covers it; today's green likewise wins over the
    // dimmed text of a day out of bounds.
    return (
      <View style={[styles.circle, today && styles.todayCircle, day === selected && styles.chosen]}>
        <Text style={[styles.date, isOutside && styles.outside, today]}>{date}</Text>
      </View>
    );
  };
  return (
    <ThemeProvider value={dark}>
      <Calendar
        range={false}
        value={selected}
        ranges={[minDate, maxDate]}
        monthRender={month => <Text style={styles.month}>{monthTitle(month)}</Text>}
        dayRender={drawDay}
        style={styles.months}
        onPress={dateString => onSelectDay({ dateString })}
      />
    </ThemeProvider>
  );
}

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 10, backgroundColor: ground },
  row: { flexDirection: 'row' },
  weekDay: { flex: 1, height: 18, textAlign: 'center', fontSize: 12, lineHeight: 18, color: colors.white },
  day: { flex: 1, height: 40, alignItems: 'center', justifyContent: 'center' },
  circle: { width: 26, height: 26, alignItems: 'center', justifyContent: 'center', borderRadius: 13 },
  todayCircle: { backgroundColor: '#5F5C6E' },
  chosen: { backgroundColor: '#1F1D26' },
  date: { fontSize: 16, color: colors.white },
  outside: { color: '#5F5C6E' },
  today: { color: colors.green },
  bold: { fontWeight: 'bold' },
  months: { backgroundColor: ground },
  month: { flex: 1, textAlign: 'center', fontSize: 16, fontWeight: 'bold', color: colors.white },
});
