/*
 * Lists the months between the bounds under a fixed row of week days. The ranges around today and
 * the bounds give the months, their heights give the offsets, and with both the list can open at
 * the wanted month without measuring the ones above it. Marks and presses are handed through to
 * each Month, in a form that lets it skip drawing.
 */
import dayjs from 'dayjs';
import { useCallback, useMemo, useRef } from 'react';
import { monthsBetween, weekDays } from '#/platform/days';
import { CStyleSheet, FlatList, type StyleProp, Text, View, type ViewStyle } from '../primitives';
import { dayText } from './dates';
import { Month, monthHeight, type ResolvedMarks } from './Month';

const labels = weekDays(0).map(({ label }) => `周${label}`);

export interface MonthListProps {
  minDate?: string;
  maxDate?: string;
  /** The months before and after the current one, as far as the bounds allow. */
  pastScrollRange?: number;
  futureScrollRange?: number;
  /** Its month shows first. */
  firstShown?: string;
  marks: ResolvedMarks;
  onDayPress: (day: string) => void;
  hideExtraDays?: boolean;
  scrollEnabled?: boolean;
  showScrollIndicator?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Months below each other to scroll through, under the names of the week days. */
export function MonthList(props: MonthListProps) {
  const { minDate, maxDate, pastScrollRange = 50, futureScrollRange = 50, firstShown, marks } = props;
  const { hideExtraDays = true } = props;

  // As text it stays equal until the day changes, so the memo below holds between renders.
  const today = dayText();
  // "YYYY-MM-DD" texts sort like their dates, which a bound without leading zeros would break. On
  // 2024-05-20 the range of 50 reaches back to 2020-03-20; a minDate of 2024-04-10 is later and
  // wins.
  const months = useMemo(() => {
    const from = dayText(dayjs(today).subtract(pastScrollRange, 'month'));
    const to = dayText(dayjs(today).add(futureScrollRange, 'month'));
    const first = minDate && minDate > from ? minDate : from;
    const last = maxDate && maxDate < to ? maxDate : to;
    return monthsBetween(dayjs(first).toDate(), dayjs(last).toDate());
  }, [today, pastScrollRange, futureScrollRange, minDate, maxDate]);
  // Each month starts where those before it end: heights of 288 and 336 put the third at 624.
  const offsets = useMemo(() => {
    let end = 0;
    return months.map(month => {
      const offset = end;
      end += monthHeight(month);
      return offset;
    });
  }, [months]);

  // A Month that skips drawing keeps the press it got first. Reading the handler from the ref lets
  // that function stay the same and still reach the newest onDayPress, which knows the current
  // choice.
  const latest = useRef(props);
  latest.current = props;
  const press = useCallback((day: string) => latest.current.onDayPress(day), []);
  // With April and May in the list, 2024-05-02 gives index 1 and a day in February index 0. A day
  // in August finds none (-1), and the last month is taken.
  const wanted = dayjs(firstShown ?? today).startOf('month');
  // Where the bounds leave it out, the nearest month shows.
  const shown = months.findIndex(month => !wanted.isAfter(month));

  // The months array stays the same after a press, so extraData is what tells the list to render
  // its rows again.
  return (
    <View style={[styles.list, props.style]}>
      <View style={styles.week}>
        {labels.map(day => (
          <Text key={day} style={styles.weekDay}>
            {day}
          </Text>
        ))}
      </View>
      <FlatList
        data={months}
        extraData={marks}
        keyExtractor={dayText}
        initialScrollIndex={shown === -1 ? months.length - 1 : shown}
        initialNumToRender={2}
        maxToRenderPerBatch={1}
        windowSize={3}
        getItemLayout={(_, index) => ({ index, offset: offsets[index], length: monthHeight(months[index]) })}
        scrollEnabled={props.scrollEnabled}
        showsVerticalScrollIndicator={props.showScrollIndicator}
        renderItem={({ item: month }) => (
          <Month {...{ month, marks, minDate, maxDate, hideExtraDays }} onDayPress={press} />
        )}
      />
    </View>
  );
}

const styles = CStyleSheet.create({
  list: { flex: 1 },
  week: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    borderBottomWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
  },
  weekDay: { flex: 1, textAlign: 'center', fontSize: '$font_size_hint', color: '$text_color_sub' },
});
