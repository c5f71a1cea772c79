import type { Clock } from './clock';
import { animatedViews } from './screen';

/** Of the phone that runs: at first an iPhone. */
export const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
export const insets = { top: 44, right: 0, bottom: 34, left: 0 };

type NativeModule = Record<string, unknown>;

interface Settings {
  system: 'android' | 'ios';
  clock: Clock;
  /** What the host has stored, as JSON. */
  storage: Record<string, string>;
  emit: (event: string, ...args: unknown[]) => void;
  /** From now on, gesture-handler follows the finger on this view. */
  followFinger: (tag: number) => void;
  /** Closes the container on top. */
  closeContainer: () => void;
  isCameraRefused: () => boolean;
  /** Hears of each text that the host shows. */
  onTold: (text: string) => void;
  /** An iPhone's host hears whether its swipe may do so. */
  allowSwipe: (allowed: boolean) => void;
}

function systemConstants(system: Settings['system']) {
  const { scale, fontScale } = size;
  const pixels = {
    width: size.width * scale,
    height: size.height * scale,
    scale,
    fontScale,
    densityDpi: 480,
  };
  return system === 'android'
    ? {
        platform: { Version: 34, Release: '14', Model: 'A7', Brand: 'sample', uiMode: 'normal' },
        Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
      }
    : {
        platform: { osVersion: '17.5', systemName: 'iOS', interfaceIdiom: 'phone' },
        Dimensions: { window: size, screen: size },
      };
}

/** Animations that the phone runs by itself: here they only take their time and end at their goal. */
function createAnimations({ clock, emit }: Settings) {
  const values = new Map<number, number>();
  const running = new Map<number, () => void>();
  return {
    createAnimatedNode: (tag: number, { value = 0 }) => values.set(tag, value),
    setAnimatedNodeValue: (tag: number, value: number) => values.set(tag, value),
    connectAnimatedNodeToView: (_node: number, view: number) => void animatedViews.add(view),
    getValue: (tag: number, answer: (value: number) => void) => answer(values.get(tag) ?? 0),
    startAnimatingNode(
      id: number,
      tag: number,
      { frames = [], toValue, iterations }: { frames?: number[]; toValue?: number; iterations?: number },
      done?: (end: object) => void,
    ) {
      const end = (finished: boolean) => {
        if (!running.delete(id)) return;
        clock.stop(timer);
        if (finished && toValue !== undefined) values.set(tag, toValue);
        const value = values.get(tag);
        emit('onAnimatedValueUpdate', { tag, value });
        done?.({ finished, value });
      };
      const time = iterations === -1 ? Infinity : (frames.length * 1000) / 60 || 300;
      const timer = clock.after(time, () => end(true));
      running.set(id, () => end(false));
    },
    stopAnimation: (id: number) => running.get(id)?.(),
  };
}

/** So long a phone takes until the app gets the photo, once its camera has closed. */
const HANDED_OVER_MS = 1000;

/** What the user has allowed, and the camera, which Android keeps closed until then. */
function createCamera({ system, clock, isCameraRefused }: Settings) {
  const allowed = new Set<string>();
  const photo = {
    uri: 'file:///photos/1.jpg',
    fileSize: 90_000,
    width: 720,
    height: 960,
    type: 'image/jpeg',
  };
  const pick = (_options: object, answer: (result: object) => void) =>
    void clock.after(HANDED_OVER_MS, () => answer({ assets: [photo] }));
  return {
    PermissionsAndroid: {
      shouldShowRequestPermissionRationale: async () => false,
      async requestPermission(permission: string) {
        if (isCameraRefused()) return 'denied';
        allowed.add(permission);
        return 'granted';
      },
    },
    ImagePicker: {
      launchImageLibrary: pick,
      launchCamera(options: object, answer: (result: object) => void) {
        if (system === 'ios' || allowed.has('android.permission.CAMERA')) pick(options, answer);
        else answer({ errorCode: 'others', errorMessage: 'The camera needs a permission' });
      },
    },
  };
}

/** The native modules that React Native and the app need an answer of. */
export function createNativeModules(settings: Settings): Record<string, NativeModule> {
  const { system, storage, closeContainer } = settings;
  const { platform, Dimensions } = systemConstants(system);
  const animations = createAnimations(settings);
  const granted = (answer: (json: string) => void) => answer('{"result":"1"}');
  const links = { canOpenURL: async () => true, openURL: async () => {} };
  const post = (name: string) => name === 'closeContainer' && closeContainer();
  async function tell(options: string) {
    settings.onTold(JSON.parse(options).msg);
    return {};
  }
  const located = (answer: (json: string) => void) => answer('{"longitude":116.4,"latitude":39.9}');
  return {
    ReactDevToolsSettingsManager: { getGlobalHookSettings: () => null },
    SourceCode: { getConstants: () => ({ scriptURL: 'http://localhost:8081/index.bundle' }) },
    PlatformConstants: {
      getConstants: () => ({ reactNativeVersion: { major: 0, minor: 86, patch: 3 }, ...platform }),
    },
    DeviceInfo: { getConstants: () => ({ Dimensions }) },
    AppState: {
      getConstants: () => ({ initialAppState: 'active' }),
      getCurrentAppState: (answer: (state: object) => void) => answer({ app_state: 'active' }),
    },
    SettingsManager: { getConstants: () => ({ settings: {} }) },
    Appearance: { getColorScheme: () => 'light' },
    I18nManager: { getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true }) },
    // As long as the app has no window on Android.
    StatusBarManager: { getConstants: () => ({ HEIGHT: 0 }) },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    RNGestureHandlerModule: {
      install: () => true,
      attachGestureHandler: (_handler: number, view: number) => settings.followFinger(view),
    },
    ...createCamera(settings),
    ImageLoader: { prefetchImage: async () => true },
    LinkingManager: links,
    IntentAndroid: links,
    RNCClipboard: { setString() {}, getString: async () => '' },

    HostStorage: {
      getItem: async (key: string) => storage[key] ?? null,
      setItem: async (key: string, value: string) => {
        storage[key] = value;
      },
      removeItem: async (key: string) => {
        delete storage[key];
      },
    },
    HostDevice: {
      getConstants: () => ({ appVersion: '5.2.0', uniqueId: 'sample-device', statusBarHeight: insets.top }),
      networkType: async () => '4g',
      carrier: async () => '',
      isRooted: async () => false,
      riskFields: async () => ({}),
    },
    HostLocation: {
      position: async () => ({
        location: { latitude: 39.9, longitude: 116.4, address: '朝阳区' },
        reGeocode: { locationDescribe: '' },
      }),
      reverse: async () => ({ address: '朝阳区', province: '北京市', city: '北京市', district: '朝阳区' }),
      searchNearby: async () => [],
    },
    HostIM: { rooms: async () => ({ param: { dataList: [] } }) },
    HostDialogModule: { toast: tell, alert: tell, sheet: async () => ({}) },
    KZHostInterface: {
      locationPrivacyStatus: granted,
      cameraPrivacyStatus: (answer: (json: string) => void) =>
        answer(JSON.stringify({ result: settings.isCameraRefused() ? '2' : '1' })),
      getDeviceLocationInfo: located,
      getManualLocation: located,
      post,
    },
    KZDeviceUtils: { post },
    KZCommonViewController: { supportPan: settings.allowSwipe },
  };
}
