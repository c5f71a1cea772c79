import { type BottomTabNavigationProp, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { type ComponentType, type ReactNode, useEffect, useMemo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type Frame, type PageNavigation, type PageProps, WayBack } from './navigation';
import { forgetAdded, type LibraryRoute, toRoute } from './routeMoves';

type TabNavigation = BottomTabNavigationProp<ParamListBase>;

/** A tab moves as the page that holds the tabs does, and shows while both it and that page do. */
function tabPageNavigation(holder: PageNavigation, tab: TabNavigation, route: LibraryRoute): PageNavigation {
  return {
    ...holder,
    state: toRoute(route),
    isFocused: () => holder.isFocused() && tab.isFocused(),
    addListener(event, listener) {
      let shows = false;
      let holderShows = false;
      const change = (now: boolean) => {
        if (now === shows) return;
        shows = now;
        if (now === (event === 'focus')) listener();
      };
      const stops = [
        holder.addListener('focus', () => {
          // The host's pages and other apps have covered both without a word.
          if (shows && holderShows && event === 'focus') listener();
          holderShows = true;
          change(tab.isFocused());
        }),
        holder.addListener('blur', () => {
          holderShows = false;
          change(false);
        }),
        tab.addListener('focus', () => change(holder.isFocused())),
        tab.addListener('blur', () => change(false)),
      ];
      return () => {
        for (const stop of stops) stop();
      };
    },
  };
}

interface ScreenProps {
  Page: ComponentType<PageProps>;
  frame: Frame;
  holder: PageNavigation;
  tab: TabNavigation;
  route: LibraryRoute;
}

function TabScreen({ Page, frame: PageFrame, holder, tab, route }: ScreenProps) {
  const navigation = useMemo(() => tabPageNavigation(holder, tab, route), [holder, tab, route]);
  const { key = '' } = route;
  useEffect(() => () => forgetAdded(key), [key]);
  return (
    <PageFrame navigation={navigation}>
      <WayBack.Provider value={undefined}>
        <Page navigation={navigation} />
      </WayBack.Provider>
    </PageFrame>
  );
}

const Tabs = createBottomTabNavigator();

export interface Tab {
  /** The page's route name. */
  name: string;
  /** What a screen reader says for its icon. */
  label: string;
  Page: ComponentType<PageProps>;
  renderIcon: (focused: boolean) => ReactNode;
}

interface TabNavigatorProps extends PageProps {
  tabs: Tab[];
  /** Drawn around every tab's page. */
  frame: Frame;
  /** The room below the icons that belongs to the system. */
  bottomInset: number;
}

/** A page that holds the pages of a home screen above their row of icons. Each loads when it is first shown. */
export const TabNavigator = ({ navigation, tabs, frame, bottomInset }: TabNavigatorProps) => (
  <Tabs.Navigator
    screenOptions={{ headerShown: false }}
    tabBar={({ state, navigation: bar }) => (
      <View style={[styles.bar, { paddingBottom: bottomInset }]}>
        {tabs.map(({ name, label, renderIcon }, index) => (
          <Pressable
            key={name}
            accessibilityRole="tab"
            accessibilityLabel={label}
            accessibilityState={{ selected: index === state.index }}
            style={styles.tab}
            onPress={() => bar.navigate(name)}
          >
            {renderIcon(index === state.index)}
          </Pressable>
        ))}
      </View>
    )}
  >
    {tabs.map(({ name, Page }) => (
      <Tabs.Screen key={name} name={name}>
        {({ navigation: tab, route }) => (
          <TabScreen Page={Page} frame={frame} holder={navigation} tab={tab} route={route} />
        )}
      </Tabs.Screen>
    ))}
  </Tabs.Navigator>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#DDDDDD',
    backgroundColor: '#FFFFFF',
  },
  tab: { flex: 1, height: 49, alignItems: 'center' },
});
