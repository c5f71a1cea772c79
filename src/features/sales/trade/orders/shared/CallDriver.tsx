import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { colors } from '#/ui/common/theme/colors';
import { StaticIcon } from '#/ui/sales/StaticIcon';

export const CallDriver = ({ phone }: { phone?: string }) => (
  <TouchableOpacity
    accessibilityRole="button"
    hitSlop={12}
    style={styles.button}
    onPress={() => nativeBridge.callPhone(phone)}
  >
    <StaticIcon icon="icon/icon_tel_blue" size={12} />
    <Text style={styles.text}>联系司机</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { fontSize: 14, lineHeight: 20, color: colors.blue },
});
