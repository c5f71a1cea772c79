/*
 * Draws a row that cannot be edited, with a title on the left and a sum, formatted by money and
 * marked as yuan, aligned to the right.
 */
import { StyleSheet, Text } from 'react-native';
import { type Figure, money } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';
import { Item } from '#/ui/sales/formRows/Item';

/** What it comes to in the end, in yuan. */
export const TotalRow = ({ title, amount = '' }: { title: string; amount?: Figure }) => (
  <Item title={title} right={<Text style={styles.amount}>{`¥${money(amount)}`}</Text>} />
);

const styles = StyleSheet.create({
  amount: { flex: 1, fontSize: 14, textAlign: 'right', color: colors.vermilion },
});
