import { StyleSheet, Text, View } from 'react-native';
import { type Figure, money } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';

interface Props {
  label: string;
  /** In yuan. */
  amount?: Figure;
  /** What the page is about in the end. */
  isTotal?: boolean;
}

export const AmountRow = ({ label, amount = '', isTotal }: Props) => (
  <View style={styles.row}>
    <Text style={[styles.label, isTotal && styles.bold]}>{label}</Text>
    <Text style={isTotal ? styles.total : styles.label}>{`￥${money(amount)}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { fontSize: 14, color: colors.ink },
  bold: { fontWeight: 'bold' },
  total: { fontSize: 18, fontWeight: 'bold', color: colors.vermilion },
});
