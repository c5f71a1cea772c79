/*
 * Frames a page with a title bar on a slate ground and supplies the wide button that leads on from
 * it. The frame only lays out what it gets; moving on and going back are left to the callbacks of
 * the page.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { Button } from '#/ui/sales/Button';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';

interface Props {
  title: string;
  /** Without it there is no back arrow. */
  onBack?: (() => void) | false;
  children: ReactNode;
}

/** The frame of the pages between the login and the home tabs. */
export const DarkPage = ({ title, onBack, children }: Props) => (
  <View style={styles.page}>
    <NavigationBar title={title} onBack={onBack} />
    {children}
  </View>
);

interface GreenButtonProps {
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * The enabled green is left out while the button is disabled, so it doesn't compete with the grey
 * of disabledStyle.
 */
export const GreenButton = ({ label, disabled = false, onPress }: GreenButtonProps) => (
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
  page: { flex: 1, backgroundColor: colors.slate },
  button: { marginVertical: 24 },
  enabled: { backgroundColor: colors.green },
  disabled: { backgroundColor: '#9F9F9F' },
});
