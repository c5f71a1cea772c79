import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { ScrollTabBar, type ScrollTabBarProps } from '#/ui/sales/filterMenus/ScrollTabBar';

interface Props extends Pick<ScrollTabBarProps, 'activeTab' | 'updateTab'> {
  tabs: NonNullable<ScrollTabBarProps['tabs']>;
  styleType?: 'normal' | 'dark';
  /** The share of the window's width that it spans. */
  containerLength?: number;
}

/** Small tabs of one width. Of more than four, the fifth shows by half, so that people see that there is more. */
export function TabStrip({ tabs, styleType = 'normal', containerLength = 1, ...bar }: Props) {
  const { width } = useWindowDimensions();
  const look = looks[styleType];
  return (
    <View style={look.strip}>
      <ScrollTabBar
        {...bar}
        tabs={tabs}
        tabWidth={Math.floor((width * containerLength) / Math.min(tabs.length, 4.5))}
        barColor={colors.green}
        textStyle={[styles.title, look.title]}
        selectedTextStyle={[styles.title, look.active]}
      />
    </View>
  );
}

const styles = StyleSheet.create({ title: { fontSize: 12, fontWeight: 'normal' } });

const looks = {
  normal: StyleSheet.create({ strip: {}, title: { color: colors.grey }, active: { color: colors.ink } }),
  dark: StyleSheet.create({
    strip: { backgroundColor: colors.slate },
    title: { color: colors.white },
    active: { color: colors.white },
  }),
};
