import { getTransformedStyles, type NamedStyles, type Theme } from '.';
import { appPalette } from './palette';

/** Styles for plain elements, whose values name variables of the palette. No theme changes them. */
export const createAppStyles = <Styles extends NamedStyles>(styles: Styles) =>
  getTransformedStyles(appPalette as unknown as Theme, styles);
