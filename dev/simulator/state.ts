import type { Place } from '#/platform/host/contract';
import type { PageParams } from '#/platform/navigation';
import { places } from '#dev/samples/places';

/** What people and tests choose for the phone. */
export interface Options {
  /** Where the phone is. */
  position: Place;
  /** Where the user says it is; the phone's own position when none was picked by hand. */
  manualPosition: Place | null;
  /** The text that position requests fail with; empty when they succeed. */
  positionFailure: string;
  /** Seconds until a position arrives. */
  positionDelay: number;
  location: '0' | '1' | '2';
  camera: '0' | '1' | '2';
  network: 'wifi' | '4g' | '2g' | 'none';
  rooted: boolean;
  /** Name of an installed app that fakes positions. */
  fakeLocationApp: string;
  speechInput: boolean;
  chat: boolean;
  /** The browser's voice speaks what the app has spoken. */
  voice: boolean;
  savingFails: boolean;
}

export const initialOptions: Options = {
  position: places[0],
  manualPosition: null,
  positionFailure: '',
  positionDelay: 0,
  location: '1',
  camera: '1',
  network: '4g',
  rooted: false,
  fakeLocationApp: '',
  speechInput: true,
  chat: true,
  voice: false,
  savingFails: false,
};

export interface HostCall {
  name: string;
  args: unknown[];
}

export interface Button {
  name: string;
  key: string;
  textColor?: string;
  backgroundColor?: string;
  fontSize?: number;
  bold?: boolean | 0 | 1;
}

export interface Line {
  title?: string;
  msg?: string;
  fontSize?: number;
  color?: string;
  bold?: boolean;
  textAlign?: 'left' | 'center' | 'right';
  numberOfLines?: number;
}

export interface Dialog {
  id: number;
  kind: 'alert' | 'sheet';
  direction?: 'row' | 'column';
  titleDict?: Line;
  msgDict?: Line;
  /** From the last to the first. */
  buttons?: Button[];
  cancelDict?: Button;
  answer(key: string): void;
}

/** One of the host's screens: an entry module of the app or a page of the host's own. */
export type Container = { id: number } & (
  | { kind: 'module'; module: string; params: PageParams }
  | { kind: 'native' | 'web'; url: string; title?: string }
);

interface State {
  options: Options;
  storage: Readonly<Record<string, string>>;
  containers: readonly Container[];
  dialogs: readonly Dialog[];
  toast: { type: string; msg: string } | null;
  loading: { msg: string } | null;
  calls: readonly HostCall[];
  landscape: boolean;
  backGesture: boolean;
}

let state: State = {
  options: initialOptions,
  storage: {},
  containers: [],
  dialogs: [],
  toast: null,
  loading: null,
  calls: [],
  landscape: false,
  backGesture: true,
};

const watchers = new Set<() => void>();

export const phoneState = {
  get current() {
    return state;
  },
  update(change: Partial<State>) {
    state = { ...state, ...change };
    for (const watcher of watchers) watcher();
  },
  /** Calls back after every change until the returned function is called. */
  watch(watcher: () => void) {
    watchers.add(watcher);
    return () => {
      watchers.delete(watcher);
    };
  },
};

let lastId = 0;
export const newId = () => ++lastId;
