/*
 * Draws the face of a menu bar entry: one line of text followed by an arrow or an icon of the
 * caller's. It holds no state; whoever renders it says whether it is open or selected. The
 * exported menuEntry style is used both here and by the pressable around it, so that both layers
 * stretch alike.
 */
import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Icon } from '../icons/Icon';
import type { ThemeNew } from '../theme';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';

/**
 * A long text shrinks and is cut to one line, which leaves the arrow its room.
 */
const createStyles = (theme: ThemeNew) => ({
  wrapper: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: theme.dropdown_item_height,
    paddingHorizontal: theme.dropdown_menu_item_padding_h,
    backgroundColor: theme.container_bg_color,
  } satisfies ViewStyle,
  itemText: {
    flexShrink: 1,
    marginRight: theme.menu_text_margin_r,
    fontSize: theme.font_size_sm,
    color: theme.text_color_secondary,
  },
  itemTextActive: { color: theme.primary_color },
});

interface DropdownMenuItemProps {
  text?: string;
  /** Open: highlighted, with its arrow upwards. */
  active?: boolean;
  /** Highlighted only. */
  selected?: boolean;
  /** Takes the place of the arrow. */
  icon?: ReactNode;
  /**
   * Applies to the built-in arrow; an icon that is passed in keeps its own size.
   */
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** An entry of the menu bar. */
export function DropdownMenuItem(props: DropdownMenuItemProps) {
  const { text, active = false, selected, icon, iconSize = 8, style, styles } = props;
  const { wrapper, itemText, itemTextActive } = useStyleNew(createStyles, styles);
  // The arrow takes its colour as a prop, not from the styles, so overriding itemTextActive
  // recolours the text but not the arrow.
  const { primary_color, text_color_secondary } = useThemeNew();
  const highlighted = active || selected;
  return (
    <View style={menuEntry}>
      <View style={[wrapper, style]}>
        <Text style={[itemText, highlighted && itemTextActive]} numberOfLines={1}>
          {text}
        </Text>
        {icon || (
          <Icon
            icon={active ? 'icon_up_filled' : 'icon_down_filled'}
            size={iconSize}
            color={highlighted ? primary_color : text_color_secondary}
          />
        )}
      </View>
    </View>
  );
}

/** An equal share of the bar, whatever padding is in it. */
export const menuEntry: ViewStyle = { flex: 1, flexDirection: 'row' };
