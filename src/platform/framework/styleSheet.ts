import { StyleSheet as WebStyleSheet } from 'react-native-web';

type Style = Record<string, unknown>;

const flatten = WebStyleSheet.flatten as (...styles: unknown[]) => Style;
const forAllSides = ['inset', 'margin', 'padding'] as const;

export const StyleSheet = Object.assign(WebStyleSheet, {
  /** The thinnest line is one pixel of the screen, not one layout unit. */
  hairlineWidth: 1 / (globalThis.devicePixelRatio || 1),
  /** On phones the more exact name wins, "paddingBottom" over "padding"; in a browser the later one. */
  flatten(...styles: unknown[]): Style {
    const flat = flatten(...styles);
    const first = forAllSides.filter(name => name in flat).map(name => [name, flat[name]]);
    return first.length > 0 ? { ...Object.fromEntries(first), ...flat } : flat;
  },
});
