import { dayText } from '#/ui/common/calendar/dates';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import type { DayRecord } from './records';

const getIconView = (backgroundColor: string, text: string, color = 'white') => (
  <View style={[styles.badge, { backgroundColor }]}>
    <Text style={[styles.badgeText, { color }]}>{text}</Text>
  </View>
);

interface Props {
  date: { dateString: string; day: number };
  state?: 'disabled';
  /** The selected day, as YYYY-MM-DD. */
  selectDate: string;
  businessInfo?: DayRecord;
}

/** A day of the attendance calendar: its marks, its number, and a tick when the driver attended. */
export function AttendanceDayCell({ date, state, selectDate, businessInfo = {} }: Props) {
  const { iconArray = [], isAttendance } = businessInfo;
  const { dateString, day } = date;
  const selectedLook = dateString === dayText() ? styles.selectedToday : styles.selected;
  return (
    <View style={[styles.cell, selectDate === dateString && selectedLook]}>
      <View style={styles.marks}>
        {iconArray.map(({ iconBackgroundColor, iconText }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: marks may be equal
          <View key={place}>{getIconView(iconBackgroundColor, iconText)}</View>
        ))}
      </View>
      <Text style={[styles.day, state === 'disabled' && styles.disabled]}>{day}</Text>
      <View style={styles.marks}>
        {isAttendance === 1 && <CommonIcon name="ic_tick" size={11} color="$primary_color" />}
      </View>
    </View>
  );
}

const styles = CStyleSheet.create({
  cell: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  selected: { backgroundColor: '#FEF4D5' },
  selectedToday: { backgroundColor: '#c1cbd7' },
  marks: { minHeight: 16, flexDirection: 'row', gap: 2 },
  badge: { width: 16, height: 16, borderRadius: 8, alignItems: 'center', justifyContent: 'center' },
  badgeText: { fontSize: 10, lineHeight: 14 },
  day: { fontSize: 16, lineHeight: 20, color: 'black' },
  disabled: { color: 'grey' },
});
