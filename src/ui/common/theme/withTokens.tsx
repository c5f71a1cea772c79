import type { ComponentType } from 'react';
import type { StyleProp } from 'react-native';
import { useTheme } from './Provider';
import { getTransFormedStyle, getTransformedStyles, type ThemeStyle } from './resolve';

interface Styled {
  style?: unknown;
  styles?: object;
}

export type WithTokens<Props extends Styled> = Omit<Props, 'style' | 'styles'> & {
  style?: StyleProp<ThemeStyle>;
  styles?: { [Name in keyof NonNullable<Props['styles']>]?: StyleProp<ThemeStyle> };
};

/** A control of the base kit, which knows no theme values, for pages that name them in `style` and `styles`. */
export function withTokens<Props extends Styled>(Control: ComponentType<Props>) {
  return ({ style, styles, ...rest }: WithTokens<Props>) => {
    const { theme } = useTheme();
    const resolved = {
      style: getTransFormedStyle(theme, style),
      styles: getTransformedStyles(theme, styles),
    };
    return <Control {...({ ...rest, ...resolved } as unknown as Props)} />;
  };
}
