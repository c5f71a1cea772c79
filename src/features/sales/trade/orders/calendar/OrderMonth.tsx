import dayjs, { type Dayjs } from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { DotLegend } from '#/features/sales/blocks/DotLegend';
import { monthCells } from '#/platform/days';
import type { Id } from '#/platform/navigation';
import { LoadFailure } from '#/shell/common/LoadFailure';
import { useAnswer } from '#/shell/common/useAnswer';
import { callsOf } from '#/shell/sales/feature';
import { colors } from '#/ui/common/theme/colors';
import { DateChoseGradual } from '#/ui/sales/cards/DateChoseGradual';
import { orderCalendarOperations } from './operations';
import type { DayMark, Need } from './records';

const { getOrderCalendar } = callsOf(orderCalendarOperations);

const MONDAY = 1;
const ORDERED = colors.blue;
const CORE = colors.orange;
const rangeMarks = [
  [ORDERED, '普通下单'],
  [CORE, '核心下单'],
] as const;

/** Only among all goods do some days count more than others. */
const isWholeRange = ({ id }: Need) => !Number(id);

interface GridProps {
  companyId: Id;
  need: Need;
  /** Its first day. */
  month: Dayjs;
  /** The chosen day, if it is one of this month. */
  day?: Dayjs;
  onChoose: (day: Dayjs) => void;
}

function Mark({ mark, color, isChosen }: { mark: DayMark; color: string; isChosen: boolean }) {
  const count = Number(mark.sku_count);
  const ground = { backgroundColor: isChosen ? colors.white : color };
  if (Number(mark.is_display_sku_count) === 0 || !count) return <View style={[styles.dot, ground]} />;
  return (
    <View style={[styles.badge, ground]}>
      <Text style={[styles.count, isChosen && { color: ORDERED }]}>{count}</Text>
    </View>
  );
}

/** The days of a month, with marks on those when the merchant ordered. */
function MonthGrid({ companyId, need, month, day, onChoose }: GridProps) {
  const today = dayjs();
  const answer = useAnswer(() =>
    getOrderCalendar({
      month_type: month.isSame(today, 'month') ? 0 : 1,
      company_id: companyId,
      need_id: need.id,
    }),
  );
  const marks = Array.isArray(answer.value?.rows) ? {} : (answer.value?.rows ?? {});
  const drawDay = (date: Date) => {
    const isFuture = today.isBefore(date, 'day');
    const isChosen = day?.isSame(date, 'day') ?? false;
    const mark = marks[date.getDate()];
    const isCore = Number(mark?.is_frequency_threshold) === 1 && isWholeRange(need);
    return (
      <TouchableOpacity
        disabled={isFuture}
        style={[styles.square, isChosen && styles.chosen]}
        onPress={() => onChoose(dayjs(date))}
      >
        <Text style={[styles.day, isFuture && styles.future, isChosen && styles.chosenDay]}>
          {today.isSame(date, 'day') ? '今日' : date.getDate()}
        </Text>
        {mark && <Mark mark={mark} color={isCore ? CORE : ORDERED} isChosen={isChosen} />}
      </TouchableOpacity>
    );
  };
  return (
    <View>
      <View style={styles.days}>
        {monthCells(month.toDate(), MONDAY).map((cell, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place in the grid
          <View key={place} style={styles.cell}>
            {cell && drawDay(cell.value)}
          </View>
        ))}
      </View>
      {answer.hasFailed && <LoadFailure height={40} onRetry={answer.refresh} />}
    </View>
  );
}

interface Props extends Omit<GridProps, 'month'> {
  /** This month, or the last one. */
  month: Dayjs;
  onChangeMonth: (month: Dayjs) => void;
}

/** When a merchant ordered goods of a category in this month and the last one. */
export function OrderMonth({ onChangeMonth, ...props }: Props) {
  const { month, need } = props;
  const thisMonth = dayjs().startOf('month');
  return (
    <View style={styles.card}>
      <DateChoseGradual
        type="month"
        color={colors.ink}
        dateFormator="YYYY年MM月"
        value={month.toDate()}
        startDate={thisMonth.subtract(1, 'month').toDate()}
        endDate={thisMonth.toDate()}
        onSelectDate={date => onChangeMonth(dayjs(date).startOf('month'))}
      />
      <DotLegend marks={isWholeRange(need) ? rangeMarks : [[ORDERED, '下单']]} />
      <View style={styles.weekDays}>
        {[...'一二三四五六日'].map(day => (
          <Text key={day} style={styles.weekDay}>
            {day}
          </Text>
        ))}
      </View>
      <MonthGrid key={`${need.id} ${month.month()}`} {...props} />
    </View>
  );
}

const WIDTH = '14.28%' as const;

const styles = StyleSheet.create({
  card: { paddingBottom: 12, backgroundColor: colors.white },
  weekDays: { flexDirection: 'row' },
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  weekDay: { width: WIDTH, lineHeight: 32, textAlign: 'center', fontSize: 12, color: colors.grey },
  cell: { width: WIDTH, height: 56, padding: 2 },
  square: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 4 },
  chosen: { backgroundColor: ORDERED },
  day: { fontSize: 14, color: colors.ink },
  future: { color: colors.lightGrey },
  chosenDay: { color: colors.white },
  dot: { position: 'absolute', bottom: 4, width: 8, height: 8, borderRadius: 4 },
  badge: {
    position: 'absolute',
    top: 2,
    right: 2,
    minWidth: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    borderRadius: 8,
  },
  count: { fontSize: 10, lineHeight: 16, color: colors.white },
});
