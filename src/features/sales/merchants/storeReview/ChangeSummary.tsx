import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';
import type { StoreChange } from './records';

interface Props {
  change: StoreChange;
  onShowMap: () => void;
}

/** What a merchant wants to be called and where he is now, above what was known. */
export const ChangeSummary = ({ change, onShowMap }: Props) => (
  <View style={styles.block}>
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.hint}>修改后信息</Text>
        <Text style={styles.name}>{change.target_name || change.base_name}</Text>
        <Text style={styles.address}>{change.target_address}</Text>
      </View>
      <TouchableOpacity accessibilityRole="button" style={styles.map} onPress={onShowMap}>
        <CommonIcon name="ic_position_fill" size={24} color={colors.blue} />
        <Text style={styles.mapText}>查看地图</Text>
        <Text style={styles.hint}>{`相距${change.distance ?? ''}`}</Text>
      </TouchableOpacity>
    </View>
    <Text style={styles.hint}>原信息</Text>
    <Text style={styles.address}>{change.base_name}</Text>
    <Text style={styles.address}>{change.base_address}</Text>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 6 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 6 },
  hint: { fontSize: 12, color: colors.grey },
  name: { fontSize: 16, fontWeight: 'bold', color: colors.ink },
  address: { fontSize: 14, lineHeight: 20, color: colors.darkGrey },
  map: { alignItems: 'center', gap: 4 },
  mapText: { fontSize: 12, color: colors.green },
});
