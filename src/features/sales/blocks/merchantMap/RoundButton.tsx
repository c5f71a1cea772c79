import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { colors } from '#/ui/common/theme/colors';

/** A small button over a map. */
export const RoundButton = (
  props: Pick<TouchableOpacityProps, 'accessibilityLabel' | 'onPress' | 'children'>,
) => <TouchableOpacity accessibilityRole="button" style={styles.button} {...props} />;

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.white,
  },
});
