/*
 * Draws a bar of items and leaves the choice of the active one to its owner. `Tabbar` puts the
 * active name, the colours and a change callback into a context, from which each `TabbarItem`
 * works out whether it is active. A press travels back through that callback to the owner's
 * `onChange`, and the look changes only when the owner passes a new `value`.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { TouchableWithoutFeedback } from './core/touchables';
import { Icon } from './icons/Icon';
import type { IconName } from './icons/iconSvgMap';
import type { ThemeNew } from './theme';
import { useStyleNew, useThemeNew } from './theme/hooks';
import type { StyleOverrides } from './theme/mergeStyles';

interface Bar {
  /** The name of the active item. */
  activeName: unknown;
  /**
   * Left out, either colour is filled in by the item from the theme.
   */
  activeColor?: string;
  inactiveColor?: string;
  onChange: (name: unknown) => void;
}

/**
 * An item outside a bar still works: its own `onPress` is called and the change goes nowhere.
 */
export const TabbarContext = createContext<Bar>({ activeName: '', onChange: () => {} });

/** What the item of this name has to know of its bar. */
export function useTabbarInject(name: unknown) {
  const { activeName, activeColor, inactiveColor, onChange } = useContext(TabbarContext);
  // Names are compared by identity, so an object as a name must be the same object in bar and
  // item. Items that share a name are active together.
  return { activeColor, inactiveColor, active: name === activeName, change: onChange };
}

const createBarStyles = (theme: ThemeNew) => ({
  wrapper: {
    flexDirection: 'row',
    height: theme.tabbar_height,
    backgroundColor: theme.container_bg_color,
  } satisfies ViewStyle,
});

/**
 * `Name` ties `value` to `onChange` for the owner. The items aren't bound by it, as their name is
 * unknown to the types.
 */
interface TabbarProps<Name> {
  /** The name of the active item. Only the bar's owner changes it. */
  value?: Name;
  activeColor?: string;
  inactiveColor?: string;
  onChange?: (name: Name) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createBarStyles>>;
  children?: ReactNode;
}

/** A bar of items of equal width, one of which is active. */
export function Tabbar<Name>({ value, onChange, style, styles, children, ...colors }: TabbarProps<Name>) {
  const { wrapper } = useStyleNew(createBarStyles, styles);
  const { activeColor, inactiveColor } = colors;
  const bar = {
    activeName: value,
    activeColor,
    inactiveColor,
    // The context can't carry the type parameter, so the cast takes the item's name on trust:
    // nothing checks that it is one of the owner's names.
    onChange: (name: unknown) => onChange?.(name as Name),
  };
  return (
    <View style={[wrapper, style]}>
      <TabbarContext.Provider value={bar}>{children}</TabbarContext.Provider>
    </View>
  );
}

const createItemStyles = (theme: ThemeNew) => ({
  wrapper: { flex: 1, alignItems: 'center', justifyContent: 'center' } satisfies ViewStyle,
  textStyle: {
    fontSize: theme.font_size_hint,
    lineHeight: theme.font_size_hint_line_height,
    fontWeight: 'bold',
  } satisfies TextStyle,
});

interface TabbarItemProps {
  name?: unknown;
  /**
   * A function draws the icon itself and is told only whether the item is active; `iconSize` and
   * the item's colour don't reach it.
   */
  icon?: IconName | ((active: boolean) => ReactNode);
  iconSize?: number;
  /** Called before the bar hears of the press. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createItemStyles>>;
  children?: ReactNode;
}

/** An icon over a line of text. */
export function TabbarItem({
  name,
  icon,
  iconSize = 22,
  onPress,
  style,
  children,
  ...props
}: TabbarItemProps) {
  const theme = useThemeNew();
  const styles = useStyleNew(createItemStyles, props.styles);
  const { active, activeColor, inactiveColor, change } = useTabbarInject(name);
  // One colour serves both the text and a named icon.
  const color = active ? activeColor || theme.primary_color : inactiveColor || theme.text_color_sub;
  // Also runs for the item that is already active, so the owner hears of repeated presses. An
  // `onPress` that throws keeps the bar from hearing of this one.
  const press = () => {
    onPress?.();
    change(name);
  };
  return (
    <TouchableWithoutFeedback onPress={press}>
      <View style={[styles.wrapper, style]}>
        {typeof icon === 'function' ? icon(active) : <Icon icon={icon} size={iconSize} color={color} />}
        <Text numberOfLines={1} style={[{ color }, styles.textStyle]}>
          {children}
        </Text>
      </View>
    </TouchableWithoutFeedback>
  );
}
