/*
 * Draws one row of a message list as a button: an icon, a title with the date beside it, a
 * subtitle, and a mark over the upper left corner when something is new. A date given as a number
 * goes through messageDate, while one in words is shown as it came; a missing one leaves its place
 * empty. The row keeps no state, so what it shows follows from its props alone.
 */
import dayjs from 'dayjs';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** When a message came; today and yesterday by their names. */
function messageDate(time: number) {
  const moment = dayjs(time);
  // Compares calendar days in the device's time zone, not spans of 24 hours: at 00:10 a message
  // from 23:50 already counts as yesterday's, though it is 20 minutes old.
  const isOn = (day: dayjs.Dayjs) => moment.isSame(day, 'day');
  if (isOn(dayjs())) return moment.format('今天 HH:mm');
  if (isOn(dayjs().subtract(1, 'day'))) return moment.format('昨天 HH:mm');
  // The Chinese characters are no format tokens and come through as written. The year isn't shown.
  return moment.format('MM月DD日 HH:mm');
}

interface Props {
  icon?: ReactNode;
  title?: string;
  subTitle?: string;
  /** In milliseconds, or in words. */
  date?: number | string;
  /** Marks the corner: there is something new. */
  newTag?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** A message, or the latest of its kind. */
export const MessageCell = ({ icon, title, subTitle, date, newTag, style, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" style={[styles.cell, style]} onPress={onPress}>
    {icon}
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {Boolean(date) && (
          <Text style={styles.date}>{typeof date === 'number' ? messageDate(date) : date}</Text>
        )}
      </View>
      <Text numberOfLines={1} style={styles.subTitle}>
        {subTitle}
      </Text>
    </View>
    {newTag && <StaticIcon icon="icon/card_new" size={28} style={styles.new} />}
  </TouchableOpacity>
);

/**
 * The hidden overflow is what cuts the mark, which is placed absolutely, to the rounded corner of
 * the cell.
 */
const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  new: { position: 'absolute', top: 0, left: 0 },
  texts: { flex: 1, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: colors.ink },
  date: { fontSize: 12, color: colors.grey },
  subTitle: { fontSize: 12, lineHeight: 18, color: colors.grey },
});
