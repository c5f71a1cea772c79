import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props {
  title: string;
  /** On a button that opens a choice of days. */
  date?: string;
  onPress?: () => void;
  /** Draws a line below. */
  border?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Stands at the right. */
  children?: ReactNode;
}

/** The title row of a section with figures. */
export const DateSectionHeader = ({ title, date, onPress, border, style, children }: Props) => (
  <View style={[styles.row, border && styles.border, style]}>
    <Text style={styles.title}>{title}</Text>
    {Boolean(date) && (
      <TouchableOpacity accessibilityRole="button" hitSlop={12} style={styles.date} onPress={onPress}>
        <StaticIcon icon="icon/icon_calendar" size={12} />
        <Text style={styles.dateText}>{date}</Text>
      </TouchableOpacity>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 49,
    paddingHorizontal: 16,
  },
  border: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  title: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  date: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dateText: { fontSize: 14, color: colors.blue },
});
