import type { ElementType } from 'react';
import type { ColorValue, StyleProp } from 'react-native';
import { useTheme } from '../theme/Provider';
import {
  getTransFormedStyle,
  getTransFormedThemeValue,
  type PlainStyle,
  type ThemeStyle,
} from '../theme/resolve';

interface Themed {
  style?: StyleProp<ThemeStyle>;
  contentContainerStyle?: StyleProp<ThemeStyle>;
  color?: ColorValue;
  placeholderTextColor?: ColorValue;
}

type Resolved<Props> = Omit<Props, 'style' | 'contentContainerStyle'> & {
  style?: PlainStyle;
  contentContainerStyle?: PlainStyle;
};

/** An element's properties with the theme's values in place of their names. */
export function useThemeProps<Props extends Themed>(props: Props): Resolved<Props> {
  const { theme } = useTheme();
  const resolved = {
    ...props,
    style: getTransFormedStyle(theme, props.style),
    contentContainerStyle: getTransFormedStyle(theme, props.contentContainerStyle),
  };
  if (props.color) resolved.color = getTransFormedThemeValue(theme, props.color);
  if (props.placeholderTextColor)
    resolved.placeholderTextColor = getTransFormedThemeValue(theme, props.placeholderTextColor);
  return resolved;
}

/** The framework's element, whose styles may name values of the theme. */
export function themed<Props extends Themed>(Element: ElementType) {
  return function ThemedElement(props: Props) {
    return <Element {...useThemeProps(props)} />;
  };
}
