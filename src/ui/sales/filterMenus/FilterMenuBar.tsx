/*
 * Draws a row of menu names, each with an arrow that tells whether the menu is open. It holds no
 * state: the page passes the key of the open menu and gets the key of a pressed one back. The look
 * picks the colours, the kind of arrow and the layout, which is equal shares of the row on light
 * ground and menus packed to the right on dark.
 */
import type { StyleProp } from 'react-native';
import { CommonIcon } from '../../common/icons/CommonIcon';
import { CStyleSheet, Text, View } from '../../common/primitives';
import { colors } from '../../common/theme/colors';
import { deviceWidth } from '../../common/theme/palette';
import type { ViewStyle } from '../../common/theme/resolve';
import { StaticIcon } from '../StaticIcon';
import { TouchTick } from '../TouchTick';

export interface FilterMenu {
  /**
   * Has to be unique within the bar, as it marks the open menu and also serves as the React key.
   */
  key: string;
  name: string;
  /** Something is chosen in the menu. */
  filter?: boolean;
  /** What the filter modal shows for the menu. */
  type?: 'dropFilter' | 'multiColumnFilter' | 'multiModuleFilter' | 'chips' | 'sort';
  /** The name of the click. */
  tickModule?: string;
}

interface FilterMenuBarProps {
  look?: keyof typeof looks;
  filters?: readonly FilterMenu[];
  /** The key of the open menu. */
  activeMenu?: string;
  /**
   * Also called for the menu that is open, so the page decides whether a second press closes it.
   */
  onPress?: (key: string) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * For a name, open goes before chosen, and chosen before the plain colour: an open menu with a
 * choice in it has the open colour.
 */
const looks = {
  light: { ground: colors.white, name: colors.ink, chosen: colors.blue, open: colors.blue },
  dark: { ground: colors.slate, name: colors.white, chosen: '#95A5C7', open: colors.green },
};

/** Between dark menus, and after the last one. */
const GAP = (deviceWidth - 320) / 5;

/** The filter menus above a list of merchants. The page keeps which one is open. */
export function FilterMenuBar({
  look = 'light',
  filters = [],
  activeMenu = '',
  ...props
}: FilterMenuBarProps) {
  const { onPress, style } = props;
  // The ground goes to the bar, and the three colours left over go to the names and arrows.
  const { ground, ...color } = looks[look];
  return (
    <View style={[styles.bar, look === 'dark' && styles.atEnd, { backgroundColor: ground }, style]}>
      {filters.map(({ key, name, filter, type, tickModule }) => {
        const isOpen = key === activeMenu;
        // Of the types, just sort matters here. It gets at least an equal share, 25% with four
        // menus, and may grow wider than that for a long name. The dark style comes last and takes
        // this minimum away again.
        return (
          <TouchTick
            key={key}
            role="tab"
            aria-selected={isOpen}
            tickModule={tickModule}
            // An order that is cut off says nothing.
            style={[
              styles.menu,
              type === 'sort' && [styles.whole, { minWidth: `${100 / filters.length}%` }],
              look === 'dark' && styles.narrow,
            ]}
            onPress={() => onPress?.(key)}
          >
            <Text
              numberOfLines={1}
              style={[
                styles.name,
                type !== 'sort' && styles.chosen,
                { color: isOpen ? color.open : filter ? color.chosen : color.name },
              ]}
            >
              {name}
            </Text>
            {look === 'dark' ? (
              <StaticIcon
                icon={`icon/iOS-arrow/arrow_${isOpen ? 'up_green' : 'down_grey'}_middle`}
                size={18}
              />
            ) : (
              <CommonIcon
                name={isOpen ? 'ic_fold' : 'ic_spread'}
                size={11}
                color={isOpen ? color.open : colors.lightGrey}
              />
            )}
          </TouchTick>
        );
      })}
    </View>
  );
}

/**
 * A basis of 0 gives growing menus equal widths whatever their names. The whole style turns
 * shrinking off, and narrow leaves that as it is, so a sort menu isn't squeezed on dark ground
 * either. Despite its name, chosen caps the name of every menu but sort at 62, with or without a
 * choice. On a screen 375 wide, GAP is (375 - 320) / 5 = 11.
 */
const styles = CStyleSheet.create({
  bar: { flexDirection: 'row' },
  atEnd: { justifyContent: 'flex-end', gap: GAP, paddingRight: GAP },
  menu: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    paddingHorizontal: 4,
  },
  narrow: { flexGrow: 0, flexBasis: 'auto', minWidth: 0 },
  whole: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  name: { flexShrink: 1, fontSize: 12 },
  chosen: { maxWidth: 62 },
});
