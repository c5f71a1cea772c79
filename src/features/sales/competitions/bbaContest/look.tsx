import type { ReactNode } from 'react';
import { ImageBackground, StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { DEVICE_WIDTH } from '#/ui/common/layout/measures';
import { colors } from '#/ui/common/theme/colors';
import { getImageUrl } from '#/ui/sales/StaticIcon';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';

export const GOLD = '#D7B37B';
export const DARK_GOLD = '#756143';

/** The black frame of the contest's pages. */
export const BBAPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.page}>
    <NavigationBar title={title} />
    {children}
  </View>
);

/** The picture that the pages begin with, and what stands at its bottom. */
export const BBAHeader = ({ children }: { children: ReactNode }) => (
  <ImageBackground
    source={{ uri: getImageUrl('icon/bba_header_bg') }}
    resizeMode="stretch"
    style={styles.header}
  >
    {children}
  </ImageBackground>
);

export const Tip = ({ value }: { value?: string }) =>
  !isEmpty(value) && <Text style={styles.tip}>{value}</Text>;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.black },
  header: { height: (DEVICE_WIDTH * 279) / 375, justifyContent: 'flex-end', gap: 12, paddingBottom: 12 },
  tip: { marginTop: 16, marginHorizontal: 24, fontSize: 12, textAlign: 'center', color: GOLD },
});
