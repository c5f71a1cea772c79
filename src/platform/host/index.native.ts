/*
 * Builds the phone's `host` from calls to native modules, with the system chosen once, while this
 * module loads. Members made by `forward` return promises and carry the answer or error for a host
 * that lacks the method. Commands go through `call`, which hands nothing back, texts through
 * `callBack`, events through `listen`. Photos take another way: `pick` runs the image picker and
 * turns its response into a `Photo` or a rejection.
 */
import { Keyboard, NativeModules, Platform } from 'react-native';
import {
  type CameraOptions,
  type ImagePickerResponse,
  launchCamera,
  launchImageLibrary,
} from 'react-native-image-picker';
import { askCameraPermission } from '../cameraPermission';
import type { Host, HostDevice, Photo, PhotoOptions } from './contract';
import { call, callBack, forward, HOST, listen } from './nativeCalls';
import { permission, requestPermission } from './permissions';

const isAndroid = Platform.OS === 'android';
/** Where each system has the members that they don't share. */
const DEVICE = isAndroid ? HOST : 'KZDeviceUtils';
const VIEW = isAndroid ? HOST : 'KZViewUtils';

/**
 * `available` and `startSpeechInput` share this pair, so the check looks for the very method that
 * is called later.
 */
const [SPEECH, startSpeech] = isAndroid ? ['SpeechModule', 'callSpeech'] : [DEVICE, 'getSpeechRecognize'];

/**
 * Without the module or its method this is an empty record, and the defaults in `device` stand.
 * They are spread before these values, so a constant the phone does give wins.
 */
const constants: Partial<HostDevice> = NativeModules.HostDevice?.getConstants?.() ?? {};

/** Photos keep their size unless the picker is told both a width and a height. */
const UNLIMITED = 100_000;

/** An iPhone's best videos are too large to send. Android's only other ones are too small to see anything. */
const videoQuality = isAndroid ? 'high' : 'medium';

/** An iPhone answers twice, and ends the app, when somebody pulls down what doesn't fill the screen. */
const presentationStyle = 'fullScreen';

/**
 * A refusal is shaped like a response of the picker, so `pick` handles it together with the
 * picker's own errors.
 */
const launchAllowedCamera = async (options: CameraOptions): Promise<ImagePickerResponse> =>
  (await askCameraPermission()) ? launchCamera(options) : { errorCode: 'permission' };

/**
 * Resolves only with a picture that has an address and a size. Cancelling rejects without a toast;
 * an error code or an unreadable file shows one and rejects too.
 */
async function pick(open: typeof launchAllowedCamera, options: PhotoOptions): Promise<Photo> {
  const { compressImageQuality = 1, compressImageMaxHeight, mediaType = 'photo' } = options;
  // The picker's type admits only tenths, hence the rounding and the cast: 0.75 becomes 7.5, then
  // 8, then 0.8.
  const quality = (Math.round(compressImageQuality * 10) / 10) as 1;
  const maxHeight = compressImageMaxHeight ?? UNLIMITED;
  // The field that was typed into would get the keyboard again afterwards.
  Keyboard.dismiss();
  const { errorCode, errorMessage, assets } = await open({
    mediaType,
    quality,
    videoQuality,
    presentationStyle,
    maxWidth: UNLIMITED,
    maxHeight,
  });
  // After a cancel there are no assets, so `photo` is undefined. That keeps `isUnreadable` false
  // and the toast away.
  const [photo] = assets ?? [];
  const { uri, fileSize = 0, width = 0, height = 0, type = '', duration } = photo ?? {};
  // One that can't be read has no size either.
  const isUnreadable = photo !== undefined && !(fileSize > 0);
  // Who hasn't cancelled must know why nothing happens.
  if (errorCode || isUnreadable) {
    const msg = errorCode === 'permission' ? '系统需要获取拍照权限' : '未能获取照片，请重试';
    // Not awaited: the caller gets its rejection at once, while the toast is still showing.
    host.dialogs.toast(JSON.stringify({ type: 'info', msg, duration: 2 }));
  }
  if (!uri || isUnreadable) throw new Error(errorMessage ?? errorCode ?? 'User cancelled');
  return { path: uri, size: fileSize, width, height, mime: type, duration };
}

/**
 * `forward` throws an `Error` where it would return any other value, so members given this one
 * reject. For `position` the user reads its text.
 */
const unknownFailure = new Error('未知异常');
/**
 * Does nothing at first, so `watch` and `stopWatch` can call it without asking whether something
 * is watched.
 */
let endWatch = () => {};

export const host: Host = {
  system: isAndroid ? 'android' : 'ios',
  dialogs: forward('HostDialogModule', {
    alert: {},
    sheet: {},
    toast: {},
    showLoading: undefined,
    hideLoading: undefined,
  }),
  storage: forward('HostStorage', { getItem: null, setItem: undefined, removeItem: undefined }),
  location: {
    ...forward('HostLocation', {
      position: unknownFailure,
      reverse: unknownFailure,
      searchNearby: [],
      navigate: undefined,
      planRoute: [],
    }),
    // Drops the former listener first, so a second call replaces it and no position is reported
    // twice. Listening begins before the native start, or an early position could be lost.
    watch(listener) {
      endWatch();
      endWatch = listen('HostLocationChange', listener);
      call('HostLocation', 'watch');
    },
    // Harmless when repeated: removing a subscription a second time has no effect.
    stopWatch() {
      endWatch();
      call('HostLocation', 'stopWatch');
    },
  },
  device: {
    appVersion: '',
    uniqueId: '',
    systemVersion: '',
    model: '',
    buildProduct: '',
    hasNotch: false,
    statusBarHeight: 0,
    ...constants,
    ...forward('HostDevice', { networkType: '', carrier: '', isRooted: false, riskFields: {} }),
    onConnection: listener => listen('HostConnectionChange', listener),
    permission,
    requestPermission,
  },
  push: {
    ...forward('HostPush', {
      init: undefined,
      launchMessage: null,
      registrationId: { registerID: '' },
      setBadge: undefined,
    }),
    onMessage: listener => listen('HostPushMessage', listener),
  },
  im: {
    ...forward('HostIM', {
      login: undefined,
      autoLogin: undefined,
      logout: undefined,
      rooms: { param: { dataList: [] } },
      openRoom: undefined,
    }),
    onRooms: listener => listen('HostIMRooms', listener),
    onCardPress: listener => listen('HostIMCardPress', listener),
  },
  share: forward('HostShare', {
    saveToAlbum: unknownFailure,
    shareWeChat: unknownFailure,
    shareDingTalk: unknownFailure,
  }),
  photos: {
    // Only the camera asks for permission first; the album opens directly.
    openCamera: options => pick(launchAllowedCamera, options),
    openAlbum: options => pick(launchImageLibrary, options),
  },
  camera: forward('HostCamera', { capture: unknownFailure, resume: undefined }),

  showLogin: () => call(DEVICE, 'post', 'showLogin', {}),
  allowBackGesture: allowed =>
    isAndroid ? call(HOST, 'setCanBack', allowed) : call('KZCommonViewController', 'supportPan', allowed),
  // On an iPhone the guard stops before `call`, so no missing method is logged there.
  setMainScreen: isMain => isAndroid && call(HOST, 'setIsMainActivity', isMain),
  hideTabbar: hidden => call(DEVICE, 'post', 'tabbarHidden', { hidden }),
  restart: module => call(DEVICE, isAndroid ? 'reStartApp' : 'updateRole', module),
  closeContainer: () => call(DEVICE, 'post', 'closeContainer', {}),
  checkUpdate: () => isAndroid && call(HOST, 'checkAppUpdate'),
  openUpdate: () => call(HOST, 'openNativeUpdate'),
  openPageWithUrl: url => call(HOST, 'openPageWithUrl', url),
  openWeb: (url, flag, params) => call(HOST, 'jumpToWebViewWithUrl', url, flag, params),
  log: line => call(HOST, 'writeToNativeLogWithString', line),
  analyticsPage: json => call(HOST, 'openNativeKZAnalysisPage', json),
  analyticsClick: json => call(HOST, 'openNativeKZAnalysisClick', json),
  additionAlert: refusal => call(HOST, 'callNativeAdditionAlert', refusal),
  additionDone: executePoint => call(HOST, 'callNativeAddition', executePoint),
  visiblePage: route => call(HOST, 'tellNativeWhichOnePageWithInfo', route),
  // `callBack` puts `found` behind `apps`, and answers the empty text itself if the method is
  // missing. On an iPhone `found` isn't called at all, so nothing there may wait for it.
  fakeLocationApp: (apps, found) => isAndroid && callBack('checkGpsApkWithList', '', found, apps),
  showAdvertise: () => call(VIEW, 'showAdvertise'),
  dismissAdvertise: () => call(VIEW, 'dissmissAdvertise'),
  // Looks the modules up directly, since asking for a feature that a host may lack shouldn't log a
  // warning.
  available: feature =>
    Boolean(feature === 'IM' ? NativeModules.HostIM : NativeModules[SPEECH]?.[startSpeech]),
  orientation: direction => call('KZOrientation', direction === 'landscape' ? 'setLandscape' : 'setPortrait'),
  getDeviceLocationInfo: answer => callBack('getDeviceLocationInfo', '', answer),
  // The fallback is an empty record in JSON, not the empty text as above: this answer's type
  // promises text that can be parsed.
  getManualLocation: answer => callBack('getManualLocation', '{}', answer),
  startSpeechInput: () => call(SPEECH, startSpeech),
  speak: text => call(HOST, 'textToSpeak', text),
  vibrate: kind => call(HOST, 'tellNativeVibrationWithType', kind),
  ...forward(HOST, {
    addImageMarkerWithPath: undefined,
    useNativeEncryptV4: undefined,
    useNativeDecryptV4: undefined,
  }),
  ...forward('HostFace', { face: {} }),
  ...forward('HostScanner', { scanBarcode: null }),
};
