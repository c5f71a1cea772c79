import type { DialogButton, DialogText, ImRoom, Place, PushMessage } from '#/platform/host/contract';
import type { PageParams } from '#/platform/navigation';
import { sampleRooms } from '#dev/samples/messages';
import { places } from '#dev/samples/places';

/** What people and tests choose for the phone. */
export interface Options {
  /** Where the phone is. */
  position: Place;
  /** Where the user says he is; the phone's own position when he picked none by hand. */
  manualPosition: Place | null;
  /** The text that position requests fail with; empty when they succeed. */
  positionFailure: string;
  /** Seconds until a position arrives. */
  positionDelay: number;
  /** "0" not asked yet, "1" granted, "2" denied. */
  location: '0' | '1' | '2';
  camera: '0' | '1' | '2';
  /** With "3g", each answer takes 0.3 to 1.5 s. */
  network: 'wifi' | '4g' | '3g' | 'none';
  rooted: boolean;
  /** Name of an installed app that fakes positions. */
  fakeLocationApp: string;
  speechInput: boolean;
  chat: boolean;
  /** The browser speaks what the app has spoken. */
  voice: boolean;
  /** Saving to the album and sharing fail. */
  sharingFails: boolean;
  /** The message whose press started the app. */
  launchMessage: PushMessage | null;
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
  sharingFails: false,
  launchMessage: null,
};

interface HostCall {
  name: string;
  args: unknown[];
}

export interface DialogContent {
  kind: 'alert' | 'sheet';
  direction?: 'row' | 'column';
  titleDict?: DialogText;
  msgDict?: DialogText;
  /** From left to right, or from the bottom up. */
  buttons?: DialogButton[];
  cancelDict?: Partial<DialogButton>;
  /** The dialog asks for a text. */
  asksText?: boolean;
}

export interface Dialog extends DialogContent {
  id: number;
  /** Closes the dialog with the pressed button's key; the empty one dismisses it. */
  answer(key?: string, text?: string): void;
}

/** One of the host's screens: an entry module of the app, a page of the host's own, or a web page. */
export type ContainerContent =
  | { kind: 'module'; module: string; params: PageParams }
  | { kind: 'native' | 'web'; url: string; title?: string };
export type Container = ContainerContent & {
  id: number;
  /** The name of the host's tab that shows it. */
  tab?: string;
};

interface PhoneState {
  /** The installed entry modules of the app with the names of their pages. */
  modules: Readonly<Record<string, string[]>>;
  options: Options;
  storage: Readonly<Record<string, string>>;
  /** From the first opened to the one on top. */
  containers: readonly Container[];
  dialogs: readonly Dialog[];
  toast: { type: string; msg: string; end(): void } | null;
  loading: { msg: string } | null;
  calls: readonly HostCall[];
  /** The chats with merchants. */
  rooms: readonly ImRoom[];
  landscape: boolean;
  /** The host may take the back key and the back gesture. */
  hostTakesBack: boolean;
  inBackground: boolean;
}

let state: PhoneState = {
  modules: {},
  options: initialOptions,
  storage: {},
  containers: [],
  dialogs: [],
  toast: null,
  loading: null,
  calls: [],
  rooms: sampleRooms,
  landscape: false,
  hostTakesBack: true,
  inBackground: false,
};

const watchers = new Set<() => void>();
let telling = false;

function tellWatchers() {
  telling = false;
  for (const watcher of watchers) watcher();
}

export const phoneState = {
  get: () => state,
  update(change: Partial<PhoneState>) {
    state = { ...state, ...change };
    // The app calls the host while it draws, when no other component may change.
    if (!telling) queueMicrotask(tellWatchers);
    telling = true;
  },
  /** Calls back after changes until the returned function is called. */
  watch(watcher: () => void) {
    watchers.add(watcher);
    return () => {
      watchers.delete(watcher);
    };
  },
};

export function setOption<Name extends keyof Options>(name: Name, value: Options[Name]) {
  phoneState.update({ options: { ...state.options, [name]: value } });
}

let lastId = 0;
export const newId = () => ++lastId;
