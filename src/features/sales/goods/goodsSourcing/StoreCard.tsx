import { StyleSheet, Text, View } from 'react-native';
import type { ChosenMerchant } from '../../merchants/merchantSearch/shared/chooseMerchant';

/** The merchant that goods are asked for. */
export const StoreCard = ({ merchant }: { merchant: ChosenMerchant }) => (
  <View style={styles.area}>
    <View style={styles.card}>
      <Text numberOfLines={1} style={styles.name}>
        {merchant.company_name}
      </Text>
      <View style={styles.place}>
        <Text style={styles.note}>{merchant.company_id}</Text>
        <View style={styles.line} />
        <Text numberOfLines={1} style={[styles.note, styles.address]}>
          {merchant.address}
        </Text>
        <Text style={styles.note}>{merchant.distance}</Text>
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  area: { padding: 16, backgroundColor: '#FFFFFF' },
  card: { gap: 6, padding: 12, borderRadius: 6, backgroundColor: '#F5F5F5' },
  name: { fontSize: 14, fontWeight: 'bold', color: '#333333' },
  place: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  note: { fontSize: 12, color: '#666666' },
  line: { width: 1, height: 10, backgroundColor: '#CCCCCC' },
  address: { flex: 1 },
});
