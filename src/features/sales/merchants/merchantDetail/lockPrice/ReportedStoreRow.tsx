import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import type { LockPriceStoreEntry } from './records';

/** A merchant with reports, and when the latest one was made. */
export const ReportedStoreRow = ({ store, onPress }: { store: LockPriceStoreEntry; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <View style={styles.texts}>
      <View style={styles.line}>
        <StaticIcon icon="icon/icon_shop_gray" style={styles.icon} />
        <Text style={styles.name} numberOfLines={1}>
          {store.company_name}
        </Text>
        <Text style={styles.grey}>{store.company_id}</Text>
      </View>
      <Text style={[styles.grey, styles.time]}>{`最新提报：${store.report_time ?? ''}`}</Text>
    </View>
    <StaticIcon icon="icon/iOS-arrow/arrow_right_grey_large" size={14} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 68,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.silver,
    backgroundColor: colors.white,
  },
  texts: { flex: 1, gap: 6, marginRight: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 16, height: 14 },
  name: { flexShrink: 1, fontSize: 14, color: colors.ink },
  grey: { fontSize: 12, color: colors.grey },
  time: { marginLeft: 22 },
});
