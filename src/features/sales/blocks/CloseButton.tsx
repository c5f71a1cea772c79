import { StyleSheet, TouchableOpacity } from 'react-native';
import { StaticIcon } from '#/common-components/sales/StaticIcon';

interface Props {
  icon: string;
  onPress: () => void;
}

/** A cross in place of a title bar's back arrow. */
export const CloseButton = ({ icon, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="返回"
    hitSlop={13}
    style={styles.button}
    onPress={onPress}
  >
    <StaticIcon icon={icon} size={18} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ button: { flex: 1, justifyContent: 'center' } });
