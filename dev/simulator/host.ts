/*
 * Puts together the simulated host that the app calls in place of a native one. Larger parts come
 * from the services; the small ones here read or change phoneState, open a dialog or emit an
 * event. All of it passes through `recorded`, so the calls can be looked up afterwards.
 */
import { emit } from '#/platform/events';
import type { Host } from '#/platform/host/contract';
import { recorded } from './calls';
import { system } from './phone';
import { phoneState } from './phoneState';
import { additionAlert } from './services/additionalTask';
import { camera } from './services/camera';
import {
  closeContainer,
  dismissAdvertise,
  openPageWithUrl,
  restart,
  showAdvertise,
} from './services/containers';
import { device } from './services/device';
import { ask, askText, dialogs } from './services/dialogs';
import { deviceLocationInfo, location, manualLocation } from './services/location';
import { im, push, share } from './services/messages';
import './services/otherApps';
import { photos } from './services/photos';
import { scanBarcode } from './services/scanner';
import { showLogin } from './services/signIn';
import { storage } from './services/storage';

/** For what the phone shows no effect of; the call is recorded. */
const nothing = () => {};

/**
 * `recorded` calls each function without its object, so members must not rely on `this`. It notes
 * the call before running it, which is why even `nothing` leaves a trace.
 */
export const host = recorded<Host>({
  system,
  dialogs,
  storage,
  location,
  device,
  push,
  im,
  share,
  photos,
  camera,

  showLogin,
  allowBackGesture: hostTakesBack => phoneState.update({ hostTakesBack }),
  setMainScreen: nothing,
  hideTabbar: nothing,
  restart,
  closeContainer,
  checkUpdate: nothing,
  openUpdate: () => openPageWithUrl('native://update'),
  openPageWithUrl,
  openWeb: (url, _flag, { title }) => openPageWithUrl(url, title as string | undefined),
  log: nothing,
  analyticsPage: nothing,
  analyticsClick: nothing,
  additionAlert,
  additionDone: nothing,
  visiblePage: nothing,
  fakeLocationApp: (_apps, found) => found(phoneState.get().options.fakeLocationApp),
  showAdvertise,
  dismissAdvertise,
  // Only 'IM' is looked up as the chat option; every other feature gets the answer for speech
  // input.
  available: feature => phoneState.get().options[feature === 'IM' ? 'chat' : 'speechInput'],
  // Any direction other than 'landscape' turns the phone upright.
  orientation: direction => phoneState.update({ landscape: direction === 'landscape' }),
  getDeviceLocationInfo: answer => void deviceLocationInfo().then(answer),
  getManualLocation: answer => void manualLocation().then(answer),
  async startSpeechInput() {
    // The spoken text is typed into a dialog. If that gives no text, the event still goes out with
    // an empty string, so the app hears of an end either way.
    const text = await askText('请说话');
    emit('SpeechRecognitionEnd', { param: { recognizedStr: text ?? '' } });
  },
  speak(text) {
    // With the voice option off nothing is heard, but the call is recorded all the same.
    if (phoneState.get().options.voice) speechSynthesis.speak(new SpeechSynthesisUtterance(text));
  },
  vibrate: nothing,
  async face() {
    const { key } = await ask({
      kind: 'sheet',
      titleDict: { title: '人脸识别' },
      buttons: [{ name: '识别成功', key: 'success' }],
      cancelDict: { name: '取消' },
    });
    // An empty key, as from a dismissed sheet, yields an object without `faceImage`; 'success'
    // yields the sample face.
    return key ? { faceImage: 'sample-face' } : {};
  },
  scanBarcode,
  addImageMarkerWithPath: async () => undefined,
  useNativeEncryptV4: async () => undefined,
  useNativeDecryptV4: async () => undefined,
});
