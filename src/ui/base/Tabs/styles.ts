/*
 * Turns a theme into the named styles of the tab row, its titles, the capsules and the underline,
 * with sizes and colours taken from the theme. The row and its titles share one height, so a title
 * fills the row from top to bottom. The underline is fixed to the bottom edge only: its left edge,
 * width and offset are added by `Titles` after this style. The empty entries change nothing by
 * themselves and give overrides a name to use.
 */
import type { ViewStyle } from 'react-native';
import type { ThemeNew } from '../theme';
import type { StyleOverrides } from '../theme/mergeStyles';

/** The named styles of `Tabs` and of each `Tab`. */
export const createStyles = (theme: ThemeNew) => ({
  tabsWrapper: {
    flexDirection: 'row',
    height: theme.tab_item_height,
    backgroundColor: theme.container_bg_color,
  } satisfies ViewStyle,
  tabItemWrapper: {
    height: theme.tab_item_height,
    paddingHorizontal: theme.tab_item_hor_padding,
    alignItems: 'center',
    justifyContent: 'center',
  } satisfies ViewStyle,
  defaultItemWrapper: {
    position: 'relative',
    flexDirection: 'row',
    alignItems: 'center',
  } satisfies ViewStyle,
  /** Added to the titles of a fixed row, and of one that scrolls. */
  tabItemEDWrapper: {},
  tabItemScrollWrapper: {},
  capsuleWrapper: {
    position: 'relative',
    height: theme.capsule_height,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: theme.capsule_padding,
    borderRadius: theme.capsule_border_radius,
    backgroundColor: theme.page_bg_color,
  } satisfies ViewStyle,
  capsuleActiveWrapper: { backgroundColor: theme.primary_color },
  capsuleActiveText: { color: theme.text_color_revert },
  tabItemText: { fontSize: theme.font_size_sm, color: theme.text_color, textAlignVertical: 'center' },
  tabItemTextActive: { color: theme.primary_color },
  activeText: { color: theme.primary_color },
  tabItemIcon: { marginRight: theme.tab_item_icon_margin_right },
  underline: {
    position: 'absolute',
    bottom: 0,
    height: theme.underline_height,
    borderRadius: theme.underline_border_radius,
    backgroundColor: theme.primary_color,
  } satisfies ViewStyle,
  childWrapper: {},
});

/**
 * Taken from the function's result, so a style added or renamed above changes this type too.
 */
export type Styles = ReturnType<typeof createStyles>;
export type TabsStyles = StyleOverrides<Styles>;
