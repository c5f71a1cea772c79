/*
 * Lets the user choose a day, week or month and hands it over when confirmed. The chosen period is
 * the only state that changes: presses on the tabs and on the calendar replace it through
 * periodAround, and the heading, the tabs and the drawn days are all read from it. Confirming
 * turns it into the form that reports use. Since the calendar works with single days, placeIn
 * works out where each cell lies in the period.
 */
import dayjs, { type ConfigType } from 'dayjs';
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TouchableOpacity } from '#/ui/base/core/touchables';
import { dayText } from '#/ui/common/calendar/dates';
import { Calendar } from '#/ui/common/monthCalendar';
import type { CalendarCell } from '#/ui/common/monthCalendar/MonthWeeks';
import { colors } from '../../common/theme/colors';
import { salesServices } from '../services';
import { PageHeader } from '../titleBars/PageHeader';
import {
  type ChosenPeriod,
  chosenPeriod,
  type Period,
  periodAround,
  periodText,
  type Unit,
  units,
} from './period';

export interface DateRangeViewProps {
  /** The last day that may be chosen. */
  maxDate?: ConfigType;
  /** The day that is chosen at first; the last one, if it is missing. */
  date?: ConfigType;
  /** Whether the day, its week or its month is chosen at first. */
  dataType?: ChosenPeriod['dataType'];
  /** The tab that the period is for. Some can only be asked for single days. */
  tabName?: string;
  /** Draws a whole day; `render` draws it as usual. */
  dayRender?: (cell: CalendarCell & { render: (cell: CalendarCell) => ReactNode }) => ReactNode;
  onConfirm: (period: ChosenPeriod) => void;
  onBack: () => void;
  /** Told of every press by its name, before anything else comes of it. */
  onClick?: (click: Unit | 'date' | 'back' | 'confirm') => void;
}

const labels = { day: '日', week: '周', month: '月' };
/**
 * With one of these tabs the period stays a single day, whatever dataType asks for.
 */
const tabsOfDays = ['目标', '任务'];

/** A page on which the period of a report is chosen by day, by week or by month. */
export function DateRangeView({
  tabName = '',
  dataType = 1,
  dayRender,
  onClick,
  ...props
}: DateRangeViewProps) {
  const hasOnlyDays = tabsOfDays.includes(tabName);
  // Read once when the page opens; a later change of the prop has no effect. Without the prop it
  // is the moment of opening, so today is the last day.
  const [maxDate] = useState(() => dayjs(props.maxDate));
  // The kinds count from 1 and the units from 0: dataType 2 picks units[1], the week.
  const [period, setPeriod] = useState(() =>
    periodAround(props.date ?? maxDate, hasOnlyDays ? 'day' : units[dataType - 1], maxDate),
  );
  const { showToast } = salesServices();

  const chooseUnit = (unit: Unit) => {
    if (unit !== 'day' && hasOnlyDays) showToast('目标和任务只能按照单日查询');
    else if (unit !== period.unit) setPeriod(periodAround(maxDate, unit, maxDate));
    onClick?.(unit);
  };
  const chooseDay = (day: string) => {
    onClick?.('date');
    // The calendar below is given a first day but no last one, so later days can be pressed and
    // are turned down here. Comparing whole days keeps the last day itself allowed at any hour. A
    // refused press leaves the period as it was.
    if (dayjs(day).isAfter(maxDate, 'day')) showToast('超出了可选日期的范围');
    else setPeriod(periodAround(day, period.unit, maxDate));
  };
  // Day works out its place in the period by itself, so a caller's dayRender can pass its cell on
  // to this without adding anything.
  const render = (cell: CalendarCell) => <Day cell={cell} period={period} />;

  return (
    <View style={styles.page}>
      <PageHeader
        title="选择日期"
        onBack={() => {
          onClick?.('back');
          props.onBack();
        }}
        right={
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={12}
            onPress={() => {
              onClick?.('confirm');
              props.onConfirm(chosenPeriod(period));
            }}
          >
            <Text style={styles.confirm}>确定</Text>
          </TouchableOpacity>
        }
      />
      <View style={styles.choice}>
        <View role="tablist" style={styles.units}>
          {units.map(unit => {
            const isActive = unit === period.unit;
            return (
              <TouchableOpacity
                key={unit}
                role="tab"
                aria-selected={isActive}
                style={[styles.unit, isActive && styles.activeUnit]}
                onPress={() => chooseUnit(unit)}
              >
                <Text style={[styles.unitText, isActive && styles.activeText]}>{labels[unit]}</Text>
              </TouchableOpacity>
            );
          })}
        </View>
        <Text style={styles.period}>{`查询日期：${periodText(period)}`}</Text>
      </View>
      <Calendar
        range={false}
        value={dayText(maxDate)}
        ranges={[dayText(dayjs().subtract(1, 'month').startOf('month'))]}
        dayRender={dayRender ? cell => dayRender({ ...cell, ...placeIn(period, cell), render }) : render}
        style={styles.calendar}
        onPress={chooseDay}
      />
    </View>
  );
}

/** The calendar itself only knows of single days. */
function placeIn({ start, end }: Period, { dateDay }: CalendarCell) {
  const day = dayjs(dateDay);
  // For the week of 3 to 6 May, the 3rd and the 6th are checked and the 4th and 5th are in range.
  // A period of one day has its start and end on the same cell, and nothing is in range.
  const isChecked = day.isSame(start, 'day') || day.isSame(end, 'day');
  return { isChecked, isInRange: !isChecked && day.isAfter(start) && day.isBefore(end) };
}

function Day({ cell, period }: { cell: CalendarCell; period: Period }) {
  const day = dayjs(cell.dateDay);
  if (!cell.isValid) return null;
  const { isChecked, isInRange } = placeIn(period, cell);
  // Today is taken from the clock and not from maxDate, so the label stays on the real day even
  // when that day can't be chosen.
  const isToday = day.isSame(dayjs(), 'day');
  // Later styles win: the ends cover the tint of the range, and a day still to come keeps its grey
  // text even where it is an end.
  return (
    <View style={[styles.day, isInRange && styles.between, isChecked && styles.end]}>
      <Text
        style={[styles.dayText, isChecked && styles.activeText, day.isAfter(dayjs()) && styles.futureText]}
      >
        {isToday ? '今日' : cell.date}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  confirm: { fontSize: 14, color: colors.ink },
  choice: { height: 90, paddingTop: 10, paddingHorizontal: 16 },
  units: { flexDirection: 'row', gap: 16 },
  unit: {
    flex: 1,
    height: 40,
    alignItems: 'center',
    paddingTop: 11,
    borderRadius: 2,
    backgroundColor: colors.ground,
  },
  activeUnit: { backgroundColor: '#3A75ED' },
  unitText: { fontSize: 14, color: colors.ink },
  activeText: { color: colors.white },
  period: { marginTop: 16, fontSize: 14, color: colors.ink },
  calendar: { backgroundColor: colors.white },
  day: { alignSelf: 'stretch', flex: 1, alignItems: 'center', justifyContent: 'center' },
  between: { backgroundColor: colors.paleBlue },
  end: { borderRadius: 3, backgroundColor: colors.blue },
  dayText: { fontSize: 16, color: colors.ink },
  futureText: { color: '#AEAFB1' },
});
