import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

interface Props {
  label: string;
  /** Of the label's column. */
  width?: number;
  value?: string | number;
  /** Stands in place of the value. */
  children?: ReactNode;
  isWrong?: boolean;
  /** Stands at the end of the row. */
  link?: { text: string; onPress: () => void };
}

/** A line of a record: what it tells, and that. */
export const LabelledRow = ({ label, width = 76, value, children, isWrong, link }: Props) => (
  <View style={styles.row}>
    <Text style={[styles.label, { width }]}>{label}</Text>
    <View style={styles.value}>
      {children ?? <Text style={[styles.text, isWrong && styles.wrong]}>{value}</Text>}
    </View>
    {link && (
      <TouchableOpacity accessibilityRole="button" style={styles.link} onPress={link.onPress}>
        <Text style={styles.linkText}>{link.text}</Text>
        <StaticIcon icon="icon/iOS-arrow/arrow_right_blue_large" size={12} />
      </TouchableOpacity>
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  label: { fontSize: 14, lineHeight: 20, color: colors.grey },
  value: { flex: 1 },
  text: { fontSize: 14, lineHeight: 20, color: colors.ink },
  wrong: { color: colors.red },
  // It is pressed with a thumb in the open: its padding belongs to it.
  link: { marginVertical: -10, marginRight: -10, padding: 10, flexDirection: 'row', alignItems: 'center' },
  linkText: { fontSize: 14, lineHeight: 20, color: colors.blue },
});
