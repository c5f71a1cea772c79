import { createContext, type ReactNode, useMemo } from 'react';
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
  const tokens = useMemo(() => ({ ...Theme, ...value }), [value]);
  return <ThemeContext.Provider value={tokens}>{children}</ThemeContext.Provider>;
}

/** Gives every control below it the tokens of `ThemeNew`. */
export function WithTheme({ value, children }: ProviderProps<ThemeNew>) {
  const tokens = useMemo(() => ({ ...ThemeNew, ...value }), [value]);
  return <ThemeContextNew.Provider value={tokens}>{children}</ThemeContextNew.Provider>;
}

/** The window as it was when the app was loaded. */
export const dimen = Dimensions.get('window');
