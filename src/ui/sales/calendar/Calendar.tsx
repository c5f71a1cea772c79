/*
 * Shows one month per page between two bounds and leaves the drawing of the days to the caller.
 * Calendar reduces the bounds to month texts and uses them as the key of Months, which builds the
 * pages and holds the current page and the width. A swipe reaches settle, which updates the title
 * and tells the caller; scrollToMonth moves the pager from outside without telling.
 */
import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import { Fragment, type ReactNode, type Ref, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { weekDays } from '#/platform/days';
import { Pager, type PagerHandle } from '#/platform/ui/Pager';
import { colors } from '../../common/theme/colors';
import { deviceWidth } from '../../common/theme/palette';
import { Grid } from '../district/Grid';
import { monthPages } from './monthPages';

export interface CalendarHandle {
  /**
   * Does nothing for a month that has no page.
   */
  scrollToMonth(date: ConfigType): void;
}

interface CalendarProps {
  /** The first and the last month are those of these days; without one it is today's. */
  start?: ConfigType;
  end?: ConfigType;
  /** Its month shows first. */
  visibleDate?: ConfigType;
  /** Draws a day on the page of a month, which is given by its first day. */
  renderItem?: (cell: { item: Dayjs; month: Dayjs }) => ReactNode;
  /** Draws what stands above the week days; null leaves it out. */
  renderHeader?: ((title: string) => ReactNode) | null;
  /** The user has turned to another month. */
  onMonthChanged?: (month: Dayjs) => void;
  weekStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<CalendarHandle>;
}

const monthTitle = (title: string) => <Text style={styles.title}>{title}</Text>;

/** A month calendar to swipe through, whose days the caller draws. */
export function Calendar({ start, end, ...props }: CalendarProps) {
  // Texts stay equal from render to render where new day objects would not. Only a change of month
  // gives Months a new key, and with it fresh pages and a fresh first page.
  const [first, last] = [start, end].map(day => dayjs(day).format('YYYY-MM'));
  return <Months key={`${first} ${last}`} first={first} last={last} {...props} />;
}

interface MonthsProps extends Omit<CalendarProps, 'start' | 'end'> {
  first: string;
  last: string;
}

function Months({ first, last, renderHeader = monthTitle, ...props }: MonthsProps) {
  // There are no pages when the first month lies after the last, which is why the header reads its
  // page with optional access.
  const pages = useMemo(() => monthPages(first, last), [first, last]);
  const pageOf = (date?: ConfigType) =>
    pages.findIndex(({ month }) => month.isSame(date ?? dayjs(), 'month'));
  // Fixed for the life of Months. With pages from March to May, a visible date in April gives 1;
  // one in August is not found, and its -1 becomes 0.
  const [initialPage] = useState(() => Math.max(pageOf(props.visibleDate), 0));
  const [page, setPage] = useState(initialPage);
  // The screen's width serves until the layout reports the real one.
  const [width, setWidth] = useState(deviceWidth);
  const pager = useRef<PagerHandle>(null);

  useImperativeHandle(props.ref, () => ({
    scrollToMonth: date => {
      const wanted = pageOf(date);
      if (wanted === -1) return;
      // Set before the pager moves, so that settle finds the page already current and does not
      // report the move as the user's.
      setPage(wanted);
      pager.current?.setPage(wanted);
    },
  }));
  const settle = (next: number) => {
    if (next === page) return;
    setPage(next);
    props.onMonthChanged?.(pages[next].month);
  };

  return (
    <View style={props.style} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      {renderHeader?.(pages[page]?.month.format('YYYY年MM月') ?? '')}
      <View style={[styles.week, props.weekStyle]}>
        {weekDays(0).map(({ label }) => (
          <Text key={label} style={styles.weekDay}>
            {label}
          </Text>
        ))}
      </View>
      <Pager ref={pager} width={width} height="auto" initialPage={initialPage} onPageSelected={settle}>
        {pages.map(({ month, days }) => (
          <Grid key={month.valueOf()} column={7}>
            {days.map(item => (
              <Fragment key={item.valueOf()}>{props.renderItem?.({ item, month })}</Fragment>
            ))}
          </Grid>
        ))}
      </Pager>
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    marginVertical: 16,
    textAlign: 'center',
    fontSize: 16,
    fontWeight: '500',
    color: colors.ink,
  },
  week: { flexDirection: 'row', marginBottom: 16 },
  weekDay: { flex: 1, textAlign: 'center', fontSize: 12, color: colors.grey } satisfies TextStyle,
});
