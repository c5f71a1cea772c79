/*
 * Draws a row of tabs and keeps the index of the active one itself. A press first moves the active
 * index and then tells the parent, which can't change the active tab through a prop later on.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TouchableOpacity } from '#/ui/base/core/touchables';
import { colors } from '../../common/theme/colors';

interface TabsProps<Tab extends { title?: string }> {
  tabs: readonly Tab[];
  /** Read when the tabs are first drawn. */
  initialTab?: number;
  /** Between two tabs. */
  space?: number;
  /**
   * Called on every press, also when the tab is already active.
   */
  onPreessTab?: (tab: Tab, index: number) => void;
  /** Takes the place of a tab's title and line. */
  renderTab?: (tab: Tab, index: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
  tabBarTextStyle?: StyleProp<TextStyle>;
  /**
   * Laid over tabBarTextStyle, so it needs to name just what differs.
   */
  tabBarActiveTextStyle?: StyleProp<TextStyle>;
  tabBarUnderlineStyle?: StyleProp<ViewStyle>;
}

/** A row of titles, the active one underlined. */
export function Tabs<Tab extends { title?: string }>({
  tabs,
  initialTab = 0,
  space = 26,
  ...props
}: TabsProps<Tab>) {
  // The index stays as it is when the tabs change, so another tab may then be active at the same
  // place.
  const [active, setActive] = useState(initialTab);
  return (
    <View role="tablist" style={[styles.row, { gap: space }, props.style]}>
      {tabs.map((tab, index) => {
        // A custom renderTab isn't given this flag; a parent that draws the active tab differently
        // has to follow the presses itself.
        const isActive = index === active;
        return (
          <TouchableOpacity
            // biome-ignore lint/suspicious/noArrayIndexKey: a tab is its place
            key={index}
            role="tab"
            aria-selected={isActive}
            style={styles.tab}
            onPress={() => {
              setActive(index);
              props.onPreessTab?.(tab, index);
            }}
          >
            {props.renderTab ? (
              props.renderTab(tab, index)
            ) : (
              <>
                <Text
                  style={[
                    styles.title,
                    props.tabBarTextStyle,
                    isActive && [styles.activeTitle, props.tabBarActiveTextStyle],
                  ]}
                >
                  {tab.title}
                </Text>
                <View style={[styles.line, props.tabBarUnderlineStyle, !isActive && styles.noLine]} />
              </>
            )}
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * An inactive tab keeps its line and merely makes it transparent, so titles don't move when the
 * active tab changes. That style comes last, so a background colour in tabBarUnderlineStyle shows
 * on the active tab alone.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 30 },
  tab: { justifyContent: 'center' },
  title: { color: colors.darkGrey },
  activeTitle: { color: colors.blue },
  line: { height: 2, marginTop: 3, backgroundColor: colors.blue },
  noLine: { backgroundColor: 'transparent' },
});
