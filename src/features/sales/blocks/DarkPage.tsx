import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';

interface Props {
  title: string;
  onBack?: () => void;
  children: ReactNode;
}

/** The frame of a page with a dark title bar. */
export const DarkPage = ({ title, onBack, children }: Props) => (
  <View style={styles.page}>
    <View style={styles.bar}>
      <NavigationBar title={title} onBack={onBack} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  bar: { backgroundColor: colors.slate },
});
