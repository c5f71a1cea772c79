import { createContext, type ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { Theme } from './Theme';
import { ThemeNew } from './ThemeNew';

export { Theme, ThemeNew };

export const ThemeContext = createContext(Theme);
export const ThemeContextNew = createContext(ThemeNew);

interface ProviderProps<Tokens> {
  /** Laid over the defaults, key by key. */
  value?: Partial<Tokens> | null;
  children?: ReactNode;
}

export function ThemeProvider({ value, children }: ProviderProps<Theme>) {
  return <ThemeContext.Provider value={{ ...Theme, ...value }}>{children}</ThemeContext.Provider>;
}

/** Gives every control below it the tokens of `ThemeNew`. */
export function WithTheme({ value, children }: ProviderProps<ThemeNew>) {
  return <ThemeContextNew.Provider value={{ ...ThemeNew, ...value }}>{children}</ThemeContextNew.Provider>;
}

/** The window as it was when the app was loaded. */
export const dimen = Dimensions.get('window');
