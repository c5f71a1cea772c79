import { StyleSheet, TouchableOpacity } from 'react-native';
import { StaticIcon } from '#/common-components/sales/StaticIcon';

/** A cross in place of a title bar's back arrow. */
export const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="返回"
    hitSlop={13}
    style={styles.button}
    onPress={onPress}
  >
    <StaticIcon icon="icon/close_black" size={18} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ button: { flex: 1, justifyContent: 'center' } });
