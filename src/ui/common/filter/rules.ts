/** What tells the filter bars of the apps apart. */
export interface FilterRules {
  /** For so long after a tap on the header, in ms, further taps are dropped. */
  tapPause: number;
  /** The part of the window, from its top, that a panel may reach down to. */
  reach: number;
  /** Shows in the header how many are chosen. */
  showCount: boolean;
  /** How the header writes a tab's title or what is chosen in it. */
  headerText: (text: string) => string;
  /** Marks chosen check boxes with a tick. */
  showTicks: boolean;
  /** A tap in a sort panel only chooses: a button confirms. */
  confirmSort: boolean;
}

export const driverRules: FilterRules = {
  tapPause: 2000,
  reach: 0.8,
  showCount: true,
  headerText: text => text,
  showTicks: false,
  confirmSort: false,
};
