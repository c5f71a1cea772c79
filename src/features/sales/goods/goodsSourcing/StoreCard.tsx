import { StyleSheet, Text, View } from 'react-native';
import type { ChosenMerchant } from '#/features/sales/merchants/merchantSearch/shared/chooseMerchant';
import { colors } from '#/ui/common/theme/colors';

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
  area: { padding: 16, backgroundColor: colors.white },
  card: { gap: 6, padding: 12, borderRadius: 6, backgroundColor: colors.ground },
  name: { fontSize: 14, fontWeight: 'bold', color: colors.ink },
  place: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  note: { fontSize: 12, color: colors.darkGrey },
  line: { width: 1, height: 10, backgroundColor: colors.lightGrey },
  address: { flex: 1 },
});
