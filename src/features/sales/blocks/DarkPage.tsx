import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';

interface Props {
  title: string;
  goBack: () => void;
  children: ReactNode;
}

/** The frame of a page with a dark title bar. */
export const DarkPage = ({ title, goBack, children }: Props) => (
  <View style={styles.page}>
    <View style={styles.bar}>
      <NavigationBar title={title} goBack={goBack} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  bar: { backgroundColor: colors.slate },
});
