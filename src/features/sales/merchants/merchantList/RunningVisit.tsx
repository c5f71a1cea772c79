import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { colors } from '#/ui/common/theme/colors';

/** Leads back to the merchant whose visit is under way. */
export const RunningVisit = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.bar} onPress={onPress}>
    <CommonIcon name="ic_notice" size={16} color={colors.white} />
    <Text style={styles.text}>您当前有正在拜访商户</Text>
    <CommonIcon name="ic_arrow_right" size={12} color={colors.white} />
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
