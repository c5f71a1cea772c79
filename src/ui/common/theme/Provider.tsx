import { type ComponentType, createContext, type ReactNode, useContext, useMemo } from 'react';
import { remembered } from '#/platform/remembered';
import { PortalHost } from '#/platform/ui/portal';
import { WithTheme as BaseKitTheme, ThemeNew } from '#/ui/base/theme';
import { mergeStyles, type NamedStyles, type StyleOverrides } from './mergeStyles';
import { getTransformedStyles } from './resolve';
import { defaultTheme, type Theme } from './sets';

interface ProviderValue {
  /** Laid over the default theme. */
  theme?: Partial<Theme> | null;
  /** Lets whatever is drawn below ask for another theme. */
  onThemeChange?: (theme: Theme) => void;
}

/** Always the same result for a theme, since resolved styles are kept for each theme. */
const completed = remembered((theme: Partial<Theme>): Theme => ({ ...defaultTheme, ...theme }));

export const resolveProviderValue = ({ theme, ...rest }: ProviderValue = { onThemeChange() {} }) => ({
  ...rest,
  theme: completed(theme ?? defaultTheme),
});

const ThemeContext = createContext(resolveProviderValue());

/** The colours that the base kit knows by the same names. */
export const getCommonTheme = remembered((theme: Theme): Partial<ThemeNew> => {
  const colours = Object.entries(theme)
    .map(([token, value]) => [token.slice(1), value] as const)
    .filter(([name, value]) => name in ThemeNew && String(value).startsWith('#'));
  return Object.fromEntries(colours);
});

/** Stands once around the pages of an app: themes both kits and holds their popups. */
export function Provider({ value, children }: { value?: ProviderValue; children?: ReactNode }) {
  const { theme, onThemeChange } = value ?? {};
  const resolved = useMemo(() => resolveProviderValue({ theme, onThemeChange }), [theme, onThemeChange]);
  return (
    <ThemeContext.Provider value={resolved}>
      <BaseKitTheme value={getCommonTheme(resolved.theme)}>
        <PortalHost>{children}</PortalHost>
      </BaseKitTheme>
    </ThemeContext.Provider>
  );
}

export const useTheme = () => useContext(ThemeContext);

/** Hands `{ theme, onThemeChange }` to the function that it gets as its child. */
export const WithTheme = ThemeContext.Consumer;

/** The component with the current theme as its property `theme`. */
export function withTheme<Props extends { theme?: Theme }>(Component: ComponentType<Props>) {
  return (props: Omit<Props, 'theme'> & { theme?: Theme }) => (
    <Component {...({ theme: useTheme().theme, ...props } as Props)} />
  );
}

/** A component's styles with the caller's over them and every token replaced. Steady while both stay the same. */
export function useStyles<Styles extends NamedStyles>(styles: Styles, overrides?: StyleOverrides) {
  const { theme } = useTheme();
  return useMemo(
    () => getTransformedStyles(theme, mergeStyles(styles, overrides)),
    [theme, styles, overrides],
  );
}
