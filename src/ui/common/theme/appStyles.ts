import type { NamedStyles } from './mergeStyles';
import { appPalette } from './palette';
import { getTransformedStyles } from './resolve';
import type { Theme } from './sets';

/** Styles for plain elements, whose values name variables of the palette. No theme changes them. */
export const createAppStyles = <Styles extends NamedStyles>(styles: Styles) =>
  getTransformedStyles(appPalette as unknown as Theme, styles);
