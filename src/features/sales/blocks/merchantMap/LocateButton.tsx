import { StyleSheet, TouchableOpacity } from 'react-native';
import { StaticIcon } from '#/common-components/sales/StaticIcon';

interface Props {
  /** The map's middle is where the user is. */
  isHere: boolean;
  onPress: () => void;
}

/** Takes a map back to the user. */
export const LocateButton = ({ isHere, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel="回到我的位置"
    style={styles.button}
    onPress={onPress}
  >
    <StaticIcon
      icon={isHere ? 'icon/icon_on_currentLocation' : 'icon/icon_off_currentLocation'}
      size={isHere ? 16 : 18}
    />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: '#FFFFFF',
  },
});
