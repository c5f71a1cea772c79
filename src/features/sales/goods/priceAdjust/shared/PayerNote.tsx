import { StyleSheet, Text } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import type { Prices } from './prices';

/** Says whose prices are changed, where more than one merchant pays them. */
export const PayerNote = ({ prices: { payer } }: { prices: Prices }) =>
  payer ? <Text style={styles.note}>{payer}</Text> : null;

const styles = StyleSheet.create({
  note: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    fontSize: 12,
    lineHeight: 18,
    color: colors.blue,
    backgroundColor: '#EBF1FE',
  },
});
