/*
 * Draws a line with a caption on the left and a sum of money on the right. The caller words the
 * caption, as it knows whether invoices or orders are counted. While the sum or its money is
 * missing, a dash takes the place of the amount.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { money } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import type { InvoiceSum } from './records';

/** Stands above a list: how many rows it has in all, and what they come to. */
export const SumBand = ({ text, sum }: { text: string; sum?: InvoiceSum }) => (
  <View style={styles.band}>
    <Text style={styles.text}>{text}</Text>
    <Text style={styles.money}>{isEmpty(sum?.money) ? '-' : `¥${money(sum?.money)}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    marginBottom: 12,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  text: { fontSize: 14, color: colors.darkGrey },
  money: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
});
