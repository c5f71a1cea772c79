import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';

interface Props {
  title?: string;
  /** A text to press at the right of the title. */
  right?: string;
  onPressRight?: () => void;
  children: ReactNode;
}

/** The dark frame of a league's pages. */
export const LeaguePage = ({ title, right, onPressRight, children }: Props) => (
  <View style={styles.page}>
    <NavigationBar
      title={title}
      RightComponent={right ? () => <Text style={styles.right}>{right}</Text> : undefined}
      rightAction={onPressRight}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#080D33' },
  right: { fontSize: 14, color: colors.white },
});
