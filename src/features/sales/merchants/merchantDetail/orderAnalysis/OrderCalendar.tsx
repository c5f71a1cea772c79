import dayjs, { type Dayjs } from 'dayjs';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DotLegend } from '#/features/sales/blocks/DotLegend';
import { monthCells } from '#/platform/days';
import { bottomHeight } from '#/platform/screen';
import { dayKey } from '#/ui/common/calendar/dates';
import { Good } from '#/ui/common/cards/Good/Good';
import { colors } from '#/ui/common/theme/colors';
import { DateChoseGradual } from '#/ui/sales/cards/DateChoseGradual';
import { IconButton } from '#/ui/sales/IconButton';
import { CalendarItem } from '../shared/CalendarItem';
import { isPurchaseDay } from '../shared/purchaseDays';
import type { AnalysisGoodsRow } from './OrderAnalysis';
import type { GoodsCalendar } from './records';

interface Props {
  item: AnalysisGoodsRow;
  /** When the merchant bought them. */
  order: GoodsCalendar;
  /** When he became the salesperson's own, in seconds. */
  join: number;
  /** The first and the last day of the period that the page shows. */
  range: { start: string; end: string };
  onClose: () => void;
}

const BOUGHT = colors.blue;
const JOINED = colors.vermilion;

/** How a day looks in the calendar, among the days of its month. */
export function dayLook(day: Dayjs, { order, join, range }: Pick<Props, 'order' | 'join' | 'range'>) {
  const today = dayjs();
  const isBought = isPurchaseDay(day, order);
  const key = dayKey(day);
  const isInRange = key >= range.start && key <= range.end;
  const type = day.isAfter(today, 'day') ? 'gray' : isInRange ? 'blue' : 'normal';
  return {
    type,
    text: day.isSame(today, 'day') ? '今天' : String(day.date()),
    dots: [...(isBought ? [BOUGHT] : []), ...(join && day.isSame(dayjs.unix(join), 'day') ? [JOINED] : [])],
    style: type === 'blue' && [key === range.start && styles.first, key === range.end && styles.last],
  } as const;
}

/** The days of this month and the last one on which a merchant bought something. */
export function OrderCalendar({ item, onClose, ...marks }: Props) {
  const thisMonth = dayjs().startOf('month');
  const months = [thisMonth.subtract(1, 'month'), thisMonth];
  const [shown, show] = useState(1);
  const list = useRef<ScrollView>(null);
  const [secondTop, setSecondTop] = useState(0);

  return (
    <View style={styles.sheet}>
      <View style={styles.header}>
        <Text style={styles.title}>订单日历</Text>
        <IconButton label="关闭" icon="icon/close_gray" size={14} style={styles.close} onPress={onClose} />
      </View>
      <Good data={item} />
      <DateChoseGradual
        type="month"
        color={colors.ink}
        dateFormator="YYYY年MM月"
        value={months[shown].toDate()}
        startDate={months[0].toDate()}
        endDate={thisMonth.toDate()}
        onSelectDate={date => {
          const month = dayjs(date).isSame(thisMonth, 'month') ? 1 : 0;
          show(month);
          list.current?.scrollTo({ y: month * secondTop });
        }}
      />
      <DotLegend
        marks={[
          [BOUGHT, '已购买'],
          [JOINED, '加入私海时间'],
        ]}
      />
      <ScrollView
        ref={list}
        style={styles.months}
        scrollEventThrottle={100}
        onScroll={({ nativeEvent }) => show(nativeEvent.contentOffset.y > secondTop / 2 ? 1 : 0)}
      >
        {months.map((month, index) => (
          <View
            key={month.month()}
            onLayout={({ nativeEvent }) => {
              if (index === 0) return;
              const { y } = nativeEvent.layout;
              setSecondTop(y);
              list.current?.scrollTo({ y, animated: false });
            }}
          >
            <Text style={styles.month}>{month.format('YYYY年MM月')}</Text>
            <Month month={month} {...marks} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

function Month({ month, ...marks }: { month: Dayjs } & Pick<Props, 'order' | 'join' | 'range'>) {
  const days = monthCells(month.toDate(), 0, true).map(cell => dayjs(cell?.value));
  return Array.from({ length: days.length / 7 }, (_, week) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a week is its place in the month
    <View key={week} style={styles.week}>
      {days.slice(week * 7, week * 7 + 7).map(day => (
        <CalendarItem
          key={day.date()}
          {...(day.isSame(month, 'month') ? dayLook(day, marks) : { type: 'empty' })}
        />
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  sheet: {
    paddingBottom: Math.max(12, bottomHeight),
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.white,
  },
  header: { height: 48, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  close: { position: 'absolute', right: 16 },
  months: { height: 360, paddingHorizontal: 12 },
  month: { height: 40, lineHeight: 40, textAlign: 'center', fontSize: 14, color: colors.grey },
  week: { flexDirection: 'row', marginBottom: 4 },
  first: { borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  last: { borderTopRightRadius: 4, borderBottomRightRadius: 4 },
});
