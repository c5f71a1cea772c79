import { CStyleSheet } from './primitives';

const { hairlineWidth } = CStyleSheet;

/** The line below a row, which begins where the row's text does. */
export const rowLine = {
  height: hairlineWidth,
  // Rows that end between two units would hide each other's lines in some browsers.
  marginBottom: 1 - hairlineWidth,
  marginLeft: 16,
  backgroundColor: '$border_color',
} as const;
