/*
 * Draws the primary button of these pages in green, or in grey while it is disabled. It keeps no
 * state: the caller decides when it can be pressed, as PledgeButton does with its countdown.
 */
import { StyleSheet } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';

interface Props {
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

/** Leads on from the pages between the login and the home tabs. */
export const GreenButton = ({ label, disabled = false, onPress }: Props) => (
  <Button
    type="primary"
    disabled={disabled}
    disabledStyle={styles.disabled}
    style={[styles.button, !disabled && styles.enabled]}
    onPress={onPress}
  >
    {label}
  </Button>
);

const styles = StyleSheet.create({
  button: { marginVertical: 24 },
  enabled: { backgroundColor: colors.green },
  disabled: { backgroundColor: '#9F9F9F' },
});
