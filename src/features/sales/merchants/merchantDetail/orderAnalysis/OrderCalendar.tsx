import dayjs, { type Dayjs } from 'dayjs';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { DotLegend } from '#/features/sales/blocks/DotLegend';
import { bottomHeight } from '#/platform/screen';
import { dayKey } from '#/ui/common/calendar/dates';
import { Good } from '#/ui/common/cards/Good/Good';
import { colors } from '#/ui/common/theme/colors';
import { Calendar, type CalendarHandle } from '#/ui/sales/calendar/Calendar';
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
  const lastMonth = thisMonth.subtract(1, 'month');
  const [shown, show] = useState(thisMonth);
  const calendar = useRef<CalendarHandle>(null);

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
        value={shown.toDate()}
        startDate={lastMonth.toDate()}
        endDate={thisMonth.toDate()}
        onSelectDate={date => {
          show(dayjs(date));
          calendar.current?.scrollToMonth(date);
        }}
      />
      <DotLegend
        marks={[
          [BOUGHT, '已购买'],
          [JOINED, '加入私海时间'],
        ]}
      />
      <Calendar
        ref={calendar}
        start={lastMonth}
        renderHeader={null}
        onMonthChanged={show}
        renderItem={({ item: day, month }) => (
          <CalendarItem {...(day.isSame(month, 'month') ? dayLook(day, marks) : { type: 'empty' })} />
        )}
      />
    </View>
  );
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
  first: { borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  last: { borderTopRightRadius: 4, borderBottomRightRadius: 4 },
});
