import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { dayText } from '#/ui/common/calendar/dates';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { dayAfter, firstKnownDay } from './days';

interface Props {
  day: string;
  onChange: (day: string) => void;
  /** Asks for any other day. */
  onChoose: () => void;
}

/** Steps from day to day; a press on the day itself opens a calendar. */
export function DayBar({ day, onChange, onChoose }: Props) {
  const isFirst = day <= firstKnownDay();
  const isLast = day >= dayText();
  return (
    <View style={styles.bar}>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={isFirst}
        hitSlop={10}
        style={[styles.item, isFirst && styles.off]}
        onPress={() => onChange(dayAfter(day, -1))}
      >
        <StaticIcon icon="icon/icon_left_triangle_white" size={10} />
        <Text style={styles.text}>前一天</Text>
      </TouchableOpacity>
      <TouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.item} onPress={onChoose}>
        <Text style={styles.day}>{day}</Text>
        <StaticIcon icon="icon/icon_up_triangle_white" size={10} />
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={isLast}
        hitSlop={10}
        style={[styles.item, isLast && styles.off]}
        onPress={() => onChange(dayAfter(day, 1))}
      >
        <Text style={styles.text}>后一天</Text>
        <StaticIcon icon="icon/icon_right_triangle_white" size={10} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 49,
    paddingHorizontal: 16,
  },
  item: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  off: { opacity: 0.6 },
  text: { fontSize: 14, color: colors.white },
  day: { fontSize: 16, color: colors.white },
});
