import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

/** Leads back to the merchant whose visit is under way. */
export const RunningVisit = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.bar} onPress={onPress}>
    <StaticIcon icon="icon/icon_notice_white" />
    <Text style={styles.text}>您当前有正在拜访商户</Text>
    <StaticIcon icon="icon/new/icon_white_arrow_right" size={12} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  bar: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    backgroundColor: colors.slate,
  },
  text: { flex: 1, fontSize: 13, color: colors.white },
});
