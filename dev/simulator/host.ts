import type { Host } from '#/platform/host/contract';
import { recorded } from './calls';
import { system } from './phone';
import { device } from './services/device';
import { dialogs } from './services/dialogs';
import { deviceLocationInfo, location } from './services/location';
import { im, push, share } from './services/messages';
import { additionAlert, closeContainer, openPageWithUrl, restart, showLogin } from './services/pages';
import { storage } from './services/storage';
import { phoneState } from './state';

export const host: Host = recorded<Host>({
  system,
  dialogs,
  storage,
  location,
  device,
  push,
  im,
  share,

  showLogin,
  allowBackGesture: backGesture => phoneState.update({ backGesture }),
  setMainScreen() {},
  hideTabbar() {},
  restart,
  closeContainer,
  checkUpdate() {},
  openUpdate: () => openPageWithUrl('native://update'),
  openPageWithUrl,
  openWeb: (url, _flag, { title }) => openPageWithUrl(url, title as string | undefined),
  log() {},
  analyticsPage() {},
  analyticsClick() {},
  additionAlert,
  additionDone() {},
  visiblePage() {},
  fakeLocationApp: (_apps, found) => found(phoneState.current.options.fakeLocationApp),
  showAdvertise() {},
  dismissAdvertise() {},
  available: feature => phoneState.current.options[feature === 'IM' ? 'chat' : 'speechInput'],
  orientation: direction => phoneState.update({ landscape: direction === 'landscape' }),
  getDeviceLocationInfo: answer => void deviceLocationInfo().then(answer),
  getManualLocation: answer => void deviceLocationInfo('by hand').then(answer),
  startSpeechInput() {},
  speak(text) {
    if (phoneState.current.options.voice) speechSynthesis.speak(new SpeechSynthesisUtterance(text));
  },
  vibrate() {},
  face: async () => ({}),
  scanBarcode: async () => null,
});
