import dayjs from 'dayjs';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { monthCells } from '#/platform/days';
import type { Id } from '#/platform/navigation';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { useAnswer } from '#/shell/common/useAnswer';
import { colors } from '#/ui/common/theme/colors';
import { SegmentedButtons } from '#/ui/sales/controls/SegmentedButtons';
import { CalendarItem } from '../merchantDetail/shared/CalendarItem';
import { isPurchaseDay, purchaseDays } from '../merchantDetail/shared/purchaseDays';

const MONDAY = 1;
const BLUE = colors.blue;
const months = [
  { name: '本月', before: 0 },
  { name: '上月', before: 1 },
];

interface Props {
  companyId: Id;
  /** Nothing is marked without goods. */
  skuId?: number | string;
}

/** The days of this month or the last one on which a merchant bought goods. Other goods get a calendar of their own. */
export function PurchaseCalendar({ companyId, skuId }: Props) {
  const [before, setBefore] = useState(0);
  const answer = useAnswer(id => (id === undefined ? undefined : purchaseDays(companyId, id)), skuId);
  const today = dayjs();
  const month = today.startOf('month').subtract(before, 'month');
  const cells = monthCells(month.toDate(), MONDAY);
  return (
    <View style={styles.calendar}>
      <View style={styles.header}>
        <Text style={styles.today}>{today.format('YYYY年MM月DD日')}</Text>
        <SegmentedButtons buttons={months} type="slider" onPress={chosen => setBefore(chosen.before)} />
      </View>
      <View style={styles.legend}>
        <View style={styles.dot} />
        <Text style={styles.legendText}>已购买</Text>
      </View>
      <View style={styles.days}>
        {[...'一二三四五六日'].map(day => (
          <Text key={day} style={[styles.cell, styles.weekday]}>
            {day}
          </Text>
        ))}
        {cells.map((cell, index) => {
          const day = dayjs(cell?.value);
          const isToday = day.isSame(today, 'day');
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a day is its place in the month
            <View key={index} style={styles.cell}>
              {cell && (
                <CalendarItem
                  type={day.isAfter(today, 'day') ? 'gray' : 'normal'}
                  text={isToday ? '今日' : cell.label}
                  color={isToday ? '#0000FF' : undefined}
                  dots={isPurchaseDay(day, answer.value ?? {}) ? [BLUE] : []}
                />
              )}
            </View>
          );
        })}
      </View>
      {answer.hasFailed && <LoadFailure height={40} onRetry={answer.refresh} />}
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { paddingBottom: 16, backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    paddingHorizontal: 16,
  },
  today: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  legend: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 30, paddingHorizontal: 16 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: BLUE },
  legendText: { fontSize: 12, color: colors.grey },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '14.28%' },
  weekday: { fontSize: 14, lineHeight: 44, textAlign: 'center', color: colors.grey },
});
