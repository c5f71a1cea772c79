import { DeviceEventEmitter } from 'react-native';
import type { ImRooms } from './host/contract';

/** The name of the host's notice that it has stored new sign-in records; hosts send either spelling. */
export const RELOAD_INFO = 'RN_RELOAD_INFO';
export const isReloadNotice = (name: string) => name === RELOAD_INFO || name === 'RELOAD_INFO';

/** Doubtful is what the service may have stored: only its answer is missing. */
export type SendingEnd = 'stored' | 'refused' | 'doubtful';

/** Every event of the shared channel with its payload; `undefined` where it has none. */
interface EventMap {
  // From the host
  CRM_BIRDGE_EVENT: { name: string };
  didTakeScreenshot: undefined;
  HOME_TAB_EVENT: { name: 'main' | 'manager' };
  AppState: { status: string };
  SpeechRecognitionEnd: { param: { recognizedStr: string } };
  TelState: { param: { telState: 0 | 1 } };
  CHANGE_THEME: string | undefined;
  /** This container shows again: the host closed what lay over it, chose its tab, or came back from the background. */
  NATIVE_CONTAINER_APPEAR: { rootTag: number };

  // Within the app
  RESET_TO_LOGIN: undefined;
  /** The user of the open pages has signed in again. For another user they are drawn anew. */
  SIGNED_IN: undefined;
  /** What must not be done twice is on its way to the service. Tells how it ends, and never rejects. */
  SENDING: Promise<SendingEnd>;
  /** What a page has sent was refused, or nobody knows whether it was done: what shows may be out of date. */
  SENT_IN_VAIN: undefined;
  /** The phone is at another place than lists have just asked from: they couldn't wait for it to be found. */
  PLACE_CHANGED: undefined;
  /** The service's settings for the salesperson have come, at the start or later. */
  SETTINGS_LOADED: undefined;
  /** An open page is to know more when it is opened anew. */
  PAGES_CHANGED: undefined;
  /** The driver's module shows again; when it first shows, its page loads by itself. */
  NATIVE_CONTAINER_LIFE_CYCLE: { lifeCycleType: string; currentPage: string | undefined };
  LISTENER_WATER_MARK_CONFIG: { open: boolean } | undefined;
  /** "Mine" is to show this card of his. */
  PersonCenterScrollYOffSet: { cardName: string | undefined };
  /** The unread messages have been counted. */
  refreshRedDot: { showRedDot: boolean };
  MessageUpdate: { msgCount: number | string; screen: string };
  IM_NEW_MESSAGE: ImRooms;
  /** A visit has begun or ended (`ret` 1). */
  visitStatus: { ret: number };
  MicEmitter: { key: string; text: string };
  POPUP_CONFIG_KEY: {
    value?: Record<string, unknown>;
    config?: Record<string, object | undefined>;
    onConfirmPress?: (value: Record<string, unknown>) => void;
  };
  SCAN_CHANEL_CODE_SUCCESS: undefined;
  /** A salesperson has changed the price of goods for a merchant. */
  adjustPriceSuccess: { company_id?: number | string; ssu_id?: number | string; sku_id?: number | string };
}

type Payload<Name extends keyof EventMap> = undefined extends EventMap[Name]
  ? [payload?: EventMap[Name]]
  : [payload: EventMap[Name]];

/** Listens until the returned function is called. */
export function on<Name extends keyof EventMap>(name: Name, listener: (payload: EventMap[Name]) => void) {
  const subscription = DeviceEventEmitter.addListener(name, listener);
  return () => subscription.remove();
}

export function emit<Name extends keyof EventMap>(name: Name, ...[payload]: Payload<Name>) {
  DeviceEventEmitter.emit(name, payload);
}
