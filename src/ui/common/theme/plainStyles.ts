import { createContext, useContext } from 'react';
import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { remembered } from '#/platform/remembered';
import { theme } from './plainTheme';

export type Theme = typeof theme;

const ThemeContext = createContext(theme);

/** Gives the components below it another theme. */
export const ThemeProvider = ThemeContext.Provider;
export const useTheme = () => useContext(ThemeContext);

/** A caller's own styles for the named parts of a component. */
export type StyleOverrides<Styles> = {
  [Name in keyof Styles]?: StyleProp<ViewStyle | TextStyle | ImageStyle>;
};

const stylesOf = remembered((factory: (theme: Theme) => object) =>
  remembered((current: Theme) => factory(current)),
);

/** A component's named styles in the current theme. Each one that the caller gives takes the place of ours. */
export const useStyles = <Styles extends object>(
  factory: (theme: Theme) => Styles,
  overrides?: StyleOverrides<Styles>,
) => ({ ...stylesOf(factory)(useTheme()), ...overrides }) as Styles;
