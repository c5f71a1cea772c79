/*
 * Draws the competitor's icon and name in one row, so that the report card and the merchant's
 * state page show it alike.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** The competitor that merchants are reported for. */
export const CompetitorName = () => (
  <View style={styles.row}>
    <StaticIcon icon="icon/quaylo" size={18} />
    <Text style={styles.name}>Quaylo送货</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
});
