/*
 * Lets the user pick a period on a month calendar and hands its two ends to onConfirm. A tap goes
 * from the calendar to choose, which begins a period or completes one. The same range then colours
 * the days in renderDay and fills the texts in the footer, while a second state locks the confirm
 * button as long as an end is still to come.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { isOutside, rangePlace } from '#/platform/days';
import { bottomHeight } from '#/platform/screen';
import { dayKey, dayText } from '#/ui/common/calendar/dates';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { Calendar } from '#/ui/common/monthCalendar';
import type { CalendarCell } from '#/ui/common/monthCalendar/MonthWeeks';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { colors } from '#/ui/common/theme/colors';
import { topHeight } from '#/ui/common/theme/palette';

/**
 * Without a minDate the choice reaches back to the first day of the month before: opened on 15
 * March, to 1 February.
 */
interface Props {
  /** The first and the last day that can be chosen. */
  minDate?: string;
  maxDate?: string;
  /**
   * May come without dashes, as 20210211. Comparisons go through dayText, but an untouched default
   * is handed to onConfirm as it came.
   */
  defaultStartDate?: string;
  defaultEndDate?: string;
  onClose?: () => void;
  onConfirm?: (start: string, end: string) => void;
}

/**
 * The keys have to be written as dayText writes a day, or the lookup finds nothing and the cell
 * shows its number.
 */
const holidays: Record<string, string | undefined> = {
  '2021-02-11': '除夕',
  '2021-02-12': '春节',
  '2021-02-26': '元宵',
};

/** Asks for the first and the last day of a period; tapping a day twice chooses it alone. */
export function DateRangePicker({
  minDate = dayText(dayjs().subtract(1, 'month').startOf('month')),
  maxDate = dayKey(),
  defaultStartDate = dayKey(),
  defaultEndDate = defaultStartDate,
  onClose,
  onConfirm,
}: Props) {
  const { height } = useWindowDimensions();
  const [[start, end], setRange] = useState([defaultStartDate, defaultEndDate]);
  // True from the start, so that the defaults can be confirmed without a tap.
  const [isItemSelected, setIsItemSelected] = useState(true);

  const choose = (day: string) => {
    // Equal ends mean that one day waits for its partner. From 11 to 17, a tap on 20 gives 20 to
    // 20 and locks the button; a tap on 12 then completes the period, and as 12 comes before 20
    // the ends change places. After a single day, 3 to 3, a further tap on 5 stretches it to 3 to
    // 5. Days with dashes sort as text just as they do in time.
    const completes = dayText(start) === dayText(end);
    if (!completes) setRange([day, day]);
    else setRange(day < dayText(start) ? [day, start] : [start, day]);
    setIsItemSelected(completes);
  };

  const toDate = (day: string) => dayjs(day).toDate();
  const renderDay = ({ date, dateDay, isValid }: CalendarCell) => {
    if (!isValid) return null;
    const isToday = dayText(dateDay) === dayText();
    const holiday = holidays[dayText(dateDay)];
    const place = rangePlace(dateDay, [toDate(start), toDate(end)]);
    // A day outside the period has no place at all; whatever is neither that nor the middle is
    // drawn as an end.
    const isEnd = place !== undefined && place !== 'middle';
    return (
      <View style={[styles.day, place === 'middle' && styles.between, isEnd && styles.end]}>
        <Text
          style={[
            styles.dayText,
            holiday && styles.holiday,
            isToday && styles.today,
            isEnd && styles.endText,
            isOutside(dateDay, toDate(minDate), toDate(maxDate)) && styles.outside,
          ]}
        >
          {isToday ? '今日' : (holiday ?? date)}
        </Text>
      </View>
    );
  };

  // The calendar's own range is switched off and its value stays at the default start: the period
  // is visible through renderDay alone.
  return (
    <View style={[styles.screen, { height: height - topHeight }]}>
      <View style={styles.header}>
        <Text style={styles.title}>选择日期</Text>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel="关闭"
          style={styles.close}
          onPress={onClose}
        >
          <CommonIcon name="ic_close" size={18} color="$text_color" />
        </TouchableOpacity>
      </View>
      <Calendar
        range={false}
        value={defaultStartDate}
        ranges={[minDate, maxDate]}
        dayRender={renderDay}
        onPress={choose}
      />
      <View style={styles.footer}>
        <View style={styles.texts}>
          <Text style={styles.text}>{`开始时间：${dayText(start)}`}</Text>
          <Text style={styles.text}>{`结束时间：${dayText(end)}`}</Text>
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          disabled={!isItemSelected}
          style={[styles.confirm, !isItemSelected && styles.invalid]}
          onPress={() => onConfirm?.(start, end)}
        >
          <Text style={styles.confirmText}>确定</Text>
        </TouchableOpacity>
      </View>
    </View>
  );
}

const styles = CStyleSheet.create({
  screen: { flexShrink: 1, paddingBottom: bottomHeight, backgroundColor: '$container_bg_color' },
  header: { height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 16, fontWeight: 'bold', color: '$text_color' },
  close: {
    position: 'absolute',
    right: 0,
    width: 48,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  day: { alignSelf: 'stretch', flex: 1, alignItems: 'center', justifyContent: 'center' },
  between: { backgroundColor: colors.paleBlue },
  end: { borderRadius: 3, backgroundColor: '$primary_color' },
  dayText: { fontSize: 16, color: '$text_color' },
  holiday: { color: '$crm_tag_deep_color3' },
  today: { color: '$primary_color' },
  endText: { color: colors.white },
  outside: { color: '#AEAFB1' },
  footer: { flexDirection: 'row', alignItems: 'center', padding: 16 },
  texts: { flex: 1, gap: 4 },
  text: { fontSize: 14, color: '$text_color' },
  confirm: {
    width: 120,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: '$primary_color',
  },
  invalid: { backgroundColor: '$crm_invalid_color' },
  confirmText: { fontSize: 16, color: colors.white },
});
