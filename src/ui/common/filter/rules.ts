import { Form } from '../forms';

/** What tells the filter bars of the apps apart. */
export interface FilterRules {
  /** For so long after a tap on the header, in ms, further taps are dropped. */
  tapPause: number;
  /** The most that a panel takes of a window under a header with this lower edge. */
  panelHeight: (windowHeight: number, top: number) => number;
  /** Without tabs, which may come later, the bar keeps its place. */
  keepsPlace: boolean;
  /** Shows in the header how many are chosen. */
  showCount: boolean;
  /** How the header writes a tab's title or what is chosen in it. */
  headerText: (text: string) => string;
  /** Draws pills, and the pair of marks of a tab that takes turns, with smaller marks. */
  smallMarks: boolean;
  CheckBox: typeof Form.CheckBox;
  /** Marks chosen check boxes with a tick. */
  showTicks: boolean;
  /** A tap in a sort panel only chooses: a button confirms. */
  confirmSort: boolean;
}

export const driverRules: FilterRules = {
  tapPause: 2000,
  panelHeight: (windowHeight, top) => 0.8 * windowHeight - top,
  keepsPlace: false,
  showCount: true,
  headerText: text => text,
  smallMarks: false,
  CheckBox: Form.CheckBox,
  showTicks: false,
  confirmSort: false,
};
