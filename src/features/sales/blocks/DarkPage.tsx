import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';

interface Props {
  title?: string;
  /** False takes the back arrow away. */
  onBack?: (() => void) | false;
  /** The page is dark down to its end. */
  isWhole?: boolean;
  children: ReactNode;
}

/** The frame of a page with a dark title bar. */
export const DarkPage = ({ title, onBack, isWhole, children }: Props) => (
  <View style={[styles.page, isWhole && styles.dark]}>
    <View style={styles.dark}>
      <NavigationBar title={title} onBack={onBack} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.ground },
  dark: { backgroundColor: colors.slate },
});
