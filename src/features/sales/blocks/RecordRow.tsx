import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import type { Figure } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  name?: ReactNode;
  /** Stands under the name: a day or a period. */
  note?: string;
  amount?: Figure;
  amountColor?: string;
  /** Stands under the amount: a text, or texts of several colours. */
  under?: ReactNode;
  /** Leads to more, from the same place. */
  link?: { text: string; onPress: () => void };
  showLine?: boolean;
}

/** A row of a list of records: what it was, when, and the amount. */
export const RecordRow = ({ name, note, amount, amountColor, under, link, showLine = true }: Props) => (
  <View style={[styles.row, showLine && styles.line]}>
    <View style={styles.texts}>
      <Text style={styles.name}>{name}</Text>
      {!isEmpty(note) && <Text style={styles.note}>{note}</Text>}
    </View>
    <View style={styles.side}>
      <Text style={[styles.name, amountColor && { color: amountColor }]}>{amount}</Text>
      {under !== undefined && <Text style={styles.note}>{under}</Text>}
      {link && (
        <Text accessibilityRole="button" style={styles.link} onPress={link.onPress}>
          {link.text}
        </Text>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  texts: { flex: 1, gap: 4 },
  side: { maxWidth: '60%', alignItems: 'flex-end', gap: 4 },
  name: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 12, color: colors.grey },
  // It is pressed with a thumb in the open: its padding belongs to it.
  link: { margin: -12, padding: 12, fontSize: 12, color: colors.blue },
});
