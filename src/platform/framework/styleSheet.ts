import { StyleSheet as WebStyleSheet } from 'react-native-web';

/** The thinnest line is one pixel of the screen, not one layout unit. */
export const StyleSheet = Object.assign(WebStyleSheet, {
  hairlineWidth: 1 / (globalThis.devicePixelRatio || 1),
});
