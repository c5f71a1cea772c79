import { type StyleProp, StyleSheet } from 'react-native';
import type { ThemeStyle } from './resolve';

/** Styles by the names that a component gives its parts. */
export type NamedStyles = Record<string, StyleProp<ThemeStyle>>;
/** A caller's changes to them. */
export type StyleOverrides<Styles = NamedStyles> = { [Name in keyof Styles]?: StyleProp<ThemeStyle> };

/** Lays the overrides over the styles, property by property. What is no style is left out. */
export function mergeStyles<Styles extends NamedStyles>(styles: Styles, overrides?: StyleOverrides): Styles {
  if (!overrides) return styles;
  const merged: NamedStyles = { ...styles };
  for (const [name, style] of Object.entries(overrides)) {
    if (!style || typeof style !== 'object') continue;
    merged[name] = { ...StyleSheet.flatten(styles[name]), ...StyleSheet.flatten(style) };
  }
  return merged as Styles;
}
