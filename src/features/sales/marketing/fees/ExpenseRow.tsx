import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { IconButton } from '#/ui/sales/IconButton';
import type { Expense } from './records';

/** What was spent on a merchant. Only the arrow leads to him. */
export const ExpenseRow = ({ expense, onPress }: { expense: Expense; onPress: () => void }) => (
  <View style={styles.row}>
    <View style={styles.merchant}>
      <Text numberOfLines={1} style={styles.name}>
        {expense.company_name ?? '-'}
      </Text>
      <Text style={styles.note}>{expense.company_id}</Text>
    </View>
    <View style={styles.amount}>
      <Text style={styles.name}>{expense.money ?? '-'}</Text>
      <Text style={styles.note}>{expense.show_time ?? '-'}</Text>
    </View>
    <IconButton
      label={`查看${expense.company_name ?? ''}`}
      icon="icon/iOS-arrow/arrow_right_grey_large"
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  merchant: { flex: 1, gap: 4 },
  amount: { alignItems: 'flex-end', gap: 4 },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  note: { fontSize: 12, color: colors.grey },
});
