/*
 * Draws the parts of a dark head: the path of organisations, the present choice with an arrow, and
 * the tabs for figures. None of them keeps state. What shows comes in as props and a tap goes out
 * through a callback, so a new choice appears only when the owner passes it back in.
 */
import { ScrollView, StyleSheet, Text, type TextProps, TouchableOpacity, View } from 'react-native';
import { colors } from '#/ui/common/theme/colors';
import { deviceWidth } from '#/ui/common/theme/palette';
import { IconButton } from '#/ui/sales/IconButton';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { OrgBreadcrumb } from '../../../blocks/OrgBreadcrumb';
import type { Organisation } from '../records';

interface PathProps {
  path: readonly Organisation[];
  onChoose: (organisation: Organisation) => void;
  onSearch: () => void;
}

/** The way from the top to the organisation that shows; each one on it can be opened. */
export const OrganisationPath = ({ path, onChoose, onSearch }: PathProps) => (
  <View style={styles.pathRow}>
    <OrgBreadcrumb isDark path={path} onPress={onChoose} />
    <IconButton label="搜索" icon="icon/icon_search" size={18} onPress={onSearch} />
  </View>
);

/** What shows now, above what can be chosen in its place. */
export const ChosenText = ({ children, ...text }: TextProps) => (
  <View style={styles.chosen}>
    <Text numberOfLines={1} {...text} style={styles.chosenText}>
      {children}
    </Text>
    <StaticIcon icon="icon/iOS-arrow/arrow_down_grey_small" size={10} />
  </View>
);

/**
 * Makes the whole height of 40 react to a tap. `ChosenText` has no press handling of its own, so
 * it can also stand inside another control that has.
 */
export const ChosenButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={onPress}>
    <ChosenText>{text}</ChosenText>
  </TouchableOpacity>
);

/**
 * With a screen of 375 and 4 fitting tabs, each is at least (375 - 72) / 4 + 8 = 83.75 wide.
 * Longer names widen their tab and the row scrolls.
 */
interface TabsProps {
  /**
   * Serve as React keys too, so no name may occur twice.
   */
  names: readonly string[];
  /**
   * A place in `names`. One outside of it marks no tab.
   */
  active: number;
  /** So many fit beside each other. */
  fitting: number;
  onChoose: (index: number) => void;
}

/** The kinds of figures that the rows can show. */
export const FigureTabs = ({ names, active, fitting, onChoose }: TabsProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.tabs}>
    {names.map((name, index) => (
      <TouchableOpacity
        key={name}
        role="tab"
        aria-selected={index === active}
        style={[styles.tab, { minWidth: (deviceWidth - 72) / fitting + 8 }]}
        onPress={() => onChoose(index)}
      >
        <Text style={[styles.tabText, index === active && styles.activeTab]}>{name}</Text>
        {index === active && <View style={styles.line} />}
      </TouchableOpacity>
    ))}
  </ScrollView>
);

/**
 * `line` is positioned absolutely, so a tab's text does not move when it becomes active.
 * `chosenText` may shrink, which keeps the arrow in sight beside a long name. `tabs` must not
 * grow, or the scroll view would take height from what follows.
 */
const styles = StyleSheet.create({
  pathRow: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 16,
  },
  button: { flexShrink: 1, height: 40, justifyContent: 'center' },
  chosen: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  chosenText: { flexShrink: 1, fontSize: 13, color: colors.white },
  tabs: { flexGrow: 0, paddingHorizontal: 8 },
  tab: { height: 40, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  tabText: { fontSize: 14, color: '#C4C3CB' },
  activeTab: { fontWeight: 'bold', color: colors.white },
  line: {
    position: 'absolute',
    bottom: 4,
    width: 20,
    height: 2,
    borderRadius: 1,
    backgroundColor: colors.green,
  },
});
