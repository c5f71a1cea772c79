import { darkTheme } from './dark';
import { defaultTheme, type Theme } from './default';
import { driverTheme } from './driver';

export { borderRadiusConfig, textFontConfig, themeSize } from './size';
export type { Theme };
export { darkTheme, defaultTheme, driverTheme };

export const themes = { default: defaultTheme, dark: darkTheme, driver: driverTheme };
export type ThemeName = keyof typeof themes;
