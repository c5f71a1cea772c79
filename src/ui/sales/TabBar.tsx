/*
 * Draws a row of tabs under the content of one of them. An `Item` renders nothing itself: the bar
 * reads the props of its children and draws both the content and the row from them. It keeps no
 * selection of its own, so a press only calls that tab's `onPress`, and the owner has to render
 * again with another `selected` to change the content.
 */
import { Children, isValidElement, type ReactElement, type ReactNode } from 'react';
import {
  type ColorValue,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { bottomHeight } from '../../platform/screen';
import { TouchableOpacity } from '../base/core/touchables';
import { type StyleOverrides, type Theme, useStyles } from '../common/theme/plainStyles';

interface TabBarProps {
  /** `TabBar.Item`s. The owner marks one of them as selected. */
  children?: ReactNode;
  tintColor?: ColorValue;
  unselectedTintColor?: ColorValue;
  barTintColor?: ColorValue;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

type Icon = ImageSourcePropType | ReactElement;

interface ItemProps {
  title?: string;
  selected?: boolean;
  icon?: Icon;
  selectedIcon?: Icon;
  iconStyle?: StyleProp<ImageStyle>;
  /**
   * Drawn only when truthy: the number 0 and an empty string leave no badge, while the string "0"
   * shows one.
   */
  badge?: string | number;
  onPress?: () => void;
  /** Built only while the tab is selected. */
  children?: ReactNode;
}

/** Tells the bar of one tab; the bar draws it. */
const Item = (_: ItemProps) => null;

/** Tabs at the bottom, under the content of the selected one. */
function Bar({ children, barTintColor = 'white', ...props }: TabBarProps) {
  const { tintColor = '#108ee9', unselectedTintColor = '#888' } = props;
  const styles = useStyles(createStyles, props.styles);
  // `toArray` drops null and booleans and gives each child a key, and the filter drops bare text.
  // The key is copied by hand because React keeps it outside the props.
  const tabs = Children.toArray(children)
    .filter(isValidElement<ItemProps>)
    .map(({ key, props: tab }) => ({ key, ...tab }));
  // With tabs 1 and 2 both selected, tab 2 gives the content; with none selected, the first does;
  // without tabs the place stays empty. The content is keyed by its tab, so a change of tab mounts
  // it anew and the state of the previous one is lost.
  const selected = tabs.findLast(tab => tab.selected) ?? tabs[0];
  return (
    <View style={styles.tabbar}>
      <View style={styles.content}>
        {selected && (
          <View key={selected.key} style={[styles.contentItem, styles.contentItemSelected]}>
            {selected.children}
          </View>
        )}
      </View>
      <View style={[styles.tabs, { backgroundColor: barTintColor }]}>
        {tabs.map(tab => {
          // A selected tab without a `selectedIcon` keeps its plain icon. An element is drawn as
          // it is, and only an image source gets `barIcon` and `iconStyle`.
          const icon = (tab.selected && tab.selectedIcon) || tab.icon;
          return (
            <TouchableOpacity
              key={tab.key}
              accessibilityRole="tab"
              style={[styles.barItem, tab.selected && styles.barItemSelected]}
              onPress={tab.onPress}
            >
              <View>
                {!icon || isValidElement(icon) ? (
                  icon
                ) : (
                  <Image source={icon as ImageSourcePropType} style={[styles.barIcon, tab.iconStyle]} />
                )}
                {Boolean(tab.badge) && (
                  <View style={styles.badge}>
                    <Text style={styles.badgeText}>{tab.badge}</Text>
                  </View>
                )}
              </View>
              <Text style={[styles.barItemTitle, { color: tab.selected ? tintColor : unselectedTintColor }]}>
                {tab.title}
              </Text>
            </TouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}

export const TabBar = Object.assign(Bar, { Item });

/**
 * The names are also what the `styles` prop can override. The empty entries draw nothing by
 * themselves but give the selected tab and its content a name to style.
 */
const createStyles = (theme: Theme) =>
  StyleSheet.create({
    tabbar: { flex: 1, paddingBottom: bottomHeight },
    content: { flex: 1 },
    tabs: {
      height: 54,
      flexDirection: 'row',
      borderTopWidth: theme.$border_width_md,
      borderColor: theme.$border_color_base,
    },
    barItem: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    barItemSelected: {},
    barIcon: { width: 28, height: 28, marginTop: 2 },
    barItemTitle: { marginTop: 2, fontSize: theme.$font_size_base },
    contentItem: { flex: 1, backgroundColor: 'white' },
    contentItemSelected: {},
    badge: {
      position: 'absolute',
      top: 0,
      left: 20,
      minWidth: 20,
      height: 20,
      paddingHorizontal: theme.$h_spacing_sm,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 10,
      backgroundColor: theme.$global_base,
    },
    badgeText: { fontSize: theme.$font_size_sm, textAlign: 'center', color: 'white' },
  });
