import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { BoundMerchant } from './records';

/** A merchant that a steward looks after. */
export const CompanyCard = ({ info }: { info: BoundMerchant }) => (
  <View style={styles.card}>
    <View style={styles.line}>
      <StaticIcon icon="icon/icon_shop_gray" size={14} />
      <Text style={styles.name} numberOfLines={1}>
        {info.company_name}
      </Text>
      <Text style={styles.id}>{info.company_id}</Text>
    </View>
    <View style={styles.line}>
      <StaticIcon icon="icon/gray_location" size={14} />
      <Text style={styles.address}>{info.address}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 4, marginHorizontal: 12, padding: 12, borderRadius: 8, backgroundColor: colors.white },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, maxWidth: 218, fontSize: 14, fontWeight: 'bold', color: colors.ink },
  id: { fontSize: 14, color: colors.grey },
  address: { flex: 1, fontSize: 12, color: colors.grey },
});
