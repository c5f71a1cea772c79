import { Component } from 'react';
import type { StatusBarProps, StatusBarStyle } from 'react-native';
import { statusBarHeight, system } from '#dev/simulator/phone';

interface StatusBarState {
  barStyle: StatusBarStyle;
  backgroundColor: StatusBarProps['backgroundColor'];
  /** The app draws under the strip. */
  translucent: boolean;
  hidden: boolean;
}

let base: StatusBarState = {
  barStyle: 'default',
  backgroundColor: undefined,
  translucent: false,
  hidden: false,
};
let state = base;
const entries: StatusBarProps[] = [];
const listeners = new Set<() => void>();

/** How the app wants the strip with clock and battery, for the simulator that draws it. */
export const statusBar = {
  get: () => state,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

function tellListeners() {
  for (const listener of listeners) listener();
}

function show(next: StatusBarState) {
  state = next;
  // Pages set the bar while they are drawn, when no other component may change.
  queueMicrotask(tellListeners);
}

/** The newest entry that sets a value holds. */
function merge() {
  const next = { ...base };
  for (const { barStyle, backgroundColor, translucent, hidden } of entries) {
    if (barStyle != null) next.barStyle = barStyle;
    if (backgroundColor != null) next.backgroundColor = backgroundColor;
    if (translucent != null) next.translucent = translucent;
    if (hidden != null) next.hidden = hidden;
  }
  show(next);
}

/** As on phones, a call shows at once and stays the base under the mounted bars. */
function set(change: Partial<StatusBarState>) {
  base = { ...base, ...change };
  show({ ...state, ...change });
}

export class StatusBar extends Component<StatusBarProps> {
  static currentHeight = system === 'android' ? statusBarHeight : undefined;

  static setBarStyle = (barStyle: StatusBarStyle) => set({ barStyle });
  static setBackgroundColor = (backgroundColor: StatusBarProps['backgroundColor']) =>
    set({ backgroundColor });
  static setTranslucent = (translucent: boolean) => set({ translucent });
  static setHidden = (hidden: boolean) => set({ hidden });
  static setNetworkActivityIndicatorVisible = () => {};

  static pushStackEntry(props: StatusBarProps) {
    const entry = { ...props };
    entries.push(entry);
    merge();
    return entry;
  }
  static popStackEntry(entry: StatusBarProps) {
    const index = entries.indexOf(entry);
    if (index >= 0) entries.splice(index, 1);
    merge();
  }
  static replaceStackEntry(entry: StatusBarProps, props: StatusBarProps) {
    const next = { ...props };
    const index = entries.indexOf(entry);
    if (index >= 0) entries[index] = next;
    merge();
    return next;
  }

  private entry: StatusBarProps | undefined;
  override componentDidMount() {
    this.entry = StatusBar.pushStackEntry(this.props);
  }
  override componentDidUpdate() {
    if (this.entry) this.entry = StatusBar.replaceStackEntry(this.entry, this.props);
  }
  override componentWillUnmount() {
    if (this.entry) StatusBar.popStackEntry(this.entry);
  }
  override render() {
    return null;
  }
}
