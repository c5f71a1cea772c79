import dayjs from 'dayjs';
import { type ReactNode, useRef, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { monthCells, monthsBetween, nextRange, weekDays } from '#/platform/days';
import { TouchableOpacity } from '#/ui/base/core/touchables';
import { Arrow } from '../Arrow';
import { endAboveEdge } from '../layout/measures';
import { type StyleOverrides, useStyles } from '../theme/plainStyles';
import { type CalendarStyles, createStyles } from './calendarStyles';
import { type CalendarCell, MonthWeeks } from './MonthWeeks';

interface CalendarOptions {
  /** One day or the ends of a range, read when the calendar is first drawn. */
  value?: string | readonly string[];
  /** Of the days that are reported. */
  format?: string;
  /** The first and the last day that may be chosen; a missing one sets no limit. */
  ranges?: readonly (string | undefined)[];
  /** Told of a press on a day outside of them, to say why it can't be chosen. */
  onRefuse?: (day: Date) => void;
  /** The week days from Sunday on. */
  labels?: readonly string[];
  /** "full" lists all months, "month" shows one at a time. */
  mode?: 'full' | 'month';
  monthRender?: (month: Date) => ReactNode;
  /** Draws a whole day. */
  dayRender?: (cell: CalendarCell) => ReactNode;
  onMonthChange?: (month: Date) => void;
  /** Called right after a completed choice was reported. */
  onClose?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<CalendarStyles>;
}

/** The two days of a range, the earlier one first, or the single day. */
export type Choosing =
  | {
      range?: true;
      /** Reports the first day as a range of its own, for a page whose button ends the choice. */
      reportsFirst?: boolean;
      onPress: (days: [string, string]) => void;
    }
  | { range: false; onPress: (day: string) => void };

export type CalendarProps = CalendarOptions & Choosing;

const dayOf = (text?: string) => (text ? dayjs(text).startOf('day').toDate() : undefined);
/** So many months are drawn at first. */
const FIRST_MONTHS = 3;
const sunday = weekDays(0).map(({ label }) => label);

/** A month calendar, in which a day or a range of days is chosen. */
export function Calendar(props: CalendarProps) {
  const { format = 'YYYY-MM-DD', labels = sunday, mode = 'full', monthRender, onMonthChange } = props;
  const styles = useStyles(createStyles, props.styles);
  const list = useRef<FlatList<Date>>(null);
  const [today] = useState(() => new Date());
  const [selection, setSelection] = useState(() =>
    [props.value ?? []].flat().flatMap(day => dayOf(day) ?? []),
  );
  const [month, setMonth] = useState(selection[0] ?? today);
  const [firstDay, lastDay] = (props.ranges ?? []).map(dayOf);

  const press = (day: Date) => {
    const next = props.range === false ? [day] : nextRange(selection, day);
    setSelection(next);
    const [first, last] = next.map(chosen => dayjs(chosen).format(format));
    if (props.range === false) props.onPress(first);
    else if (last || props.reportsFirst) props.onPress([first, last ?? first]);
    if (props.range === false || last) props.onClose?.();
  };
  const weeks = (shown: Date) => (
    <MonthWeeks
      {...{ month: shown, today, selection, firstDay, lastDay, styles, onPress: press }}
      dayRender={props.dayRender}
      onRefuse={props.onRefuse}
    />
  );
  const title = (shown: Date) => {
    const heading = monthRender ? monthRender(shown) : dayjs(shown).format('YYYY-MM');
    return typeof heading === 'string' ? <Text style={styles.sectionHeaderText}>{heading}</Text> : heading;
  };
  const week = (
    <View style={styles.row}>
      {labels.map(label => (
        <View key={label} style={styles.day}>
          <Text style={styles.dayText}>{label}</Text>
        </View>
      ))}
    </View>
  );

  if (mode === 'month') {
    const arrow = (direction: 'left' | 'right', step: number) => (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={step < 0 ? '上个月' : '下个月'}
        style={styles.arrow}
        onPress={() => {
          const next = new Date(month.getFullYear(), month.getMonth() + step);
          setMonth(next);
          onMonthChange?.(next);
        }}
      >
        <Arrow size={14} weight={2} direction={direction} />
      </TouchableOpacity>
    );
    return (
      <View style={props.style}>
        <View style={styles.sectionHeader}>
          {arrow('left', -1)}
          {title(month)}
          {arrow('right', 1)}
        </View>
        {week}
        {weeks(month)}
      </View>
    );
  }

  const yearOn = new Date(today.getFullYear() + 1, today.getMonth());
  const months = monthsBetween(firstDay ?? today, props.ranges ? (lastDay ?? today) : yearOn);
  const heightOf = (name: 'sectionHeader' | 'week') => Number(StyleSheet.flatten(styles[name]).height);
  const heights = months.map(
    shown => heightOf('sectionHeader') + (monthCells(shown, 0, true).length / 7) * heightOf('week'),
  );
  const chosen = months.findIndex(shown => dayjs(shown).isSame(selection[0], 'month'));
  const start = selection.length > 0 ? Math.max(chosen, 0) : 0;
  // A list that begins further down draws the months above only after a scroll, and a short one may fit on the screen.
  const isShort = months.length <= FIRST_MONTHS;
  return (
    <View style={[own.list, props.style]}>
      {week}
      <FlatList
        ref={list}
        data={months}
        contentContainerStyle={endAboveEdge}
        keyExtractor={shown => String(shown.getTime())}
        extraData={[selection, props]}
        initialNumToRender={FIRST_MONTHS}
        windowSize={5}
        initialScrollIndex={isShort ? 0 : start}
        onLayout={() => isShort && list.current?.scrollToIndex({ index: start, animated: false })}
        getItemLayout={(_, index) => ({
          index,
          length: heights[index],
          offset: heights.slice(0, index).reduce((sum, height) => sum + height, 0),
        })}
        renderItem={({ item }) => (
          <View>
            <View style={styles.sectionHeader}>{title(item)}</View>
            {weeks(item)}
          </View>
        )}
      />
    </View>
  );
}

const own = StyleSheet.create({ list: { flex: 1 } });
