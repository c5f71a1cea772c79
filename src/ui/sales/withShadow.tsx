/*
 * Wraps a component in a rounded, filled card and passes its props on unchanged.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../common/theme/plainTheme';

/** Draws a component on a card that throws a shadow. */
export const withShadow =
  () =>
  <Props extends object>(Component: ComponentType<Props>) =>
  (props: Props) => (
    <View style={styles.card}>
      <Component {...props} />
    </View>
  );

/**
 * Read only when a card renders, after the module has loaded, so it can stand below its use.
 */
const styles = StyleSheet.create({
  card: {
    borderRadius: theme.$radius_sm,
    backgroundColor: theme.$fill_base,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.1)',
  },
});
