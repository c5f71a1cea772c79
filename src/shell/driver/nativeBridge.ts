import { Platform } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { host } from '#/platform/host';
import type { Permission } from '#/platform/host/contract';
import type { Route } from '#/platform/navigation';
import { hostBridge } from '#/shell/common/hostBridge';
import { type AlertOptions, alertOnce, inTurn, showToast } from '#/shell/common/hostDialogs';
import { dial } from '#/shell/common/phoneAndMap';
import { colors } from '#/ui/common/theme/colors';
import { userWork } from './userWork';

export const NativeVibrationType = { success: 'success', failure: 'failure' } as const;

const confirmButton = { name: '确定', textColor: '#0DAF52', backgroundColor: colors.white, key: 'confirm' };

/** For calls that a host may lack or fail without harm to the page. */
function quietly<Args extends unknown[]>(call: (...args: Args) => void) {
  return (...args: Args) => {
    try {
      call(...args);
    } catch (failure) {
      console.log(failure);
    }
  };
}

function permissionStatus(kind: Permission) {
  return async (answer: (json: string) => void) => answer(JSON.stringify(await host.device.permission(kind)));
}

function alert(options: AlertOptions) {
  return alertOnce({
    ...options,
    buttons: options.buttons?.length ? options.buttons : [confirmButton],
    titleDict: { numberOfLines: 0, fontSize: 16 },
    msgDict: { numberOfLines: 7 },
  });
}

/** The driver app's only way to the phone's host and its dialogs. */
export const nativeBridge = {
  ...hostBridge,
  tabbarHidden: (hidden: boolean) => host.hideTabbar(hidden),
  openPageWithUrl: (url: string) => host.openPageWithUrl(url),
  addImageMarkerWithPath: host.addImageMarkerWithPath,
  useNativeEncryptV4: host.useNativeEncryptV4,
  useNativeDecryptV4: host.useNativeDecryptV4,
  getDeviceLocationInfo: (answer: (json: string) => void) => host.getDeviceLocationInfo(answer),
  getManualLocation: (answer: (json: string) => void) => host.getManualLocation(answer),
  tellNativeWhichOnePageWithInfo: (route: Route | undefined) => host.visiblePage(route),
  locationPrivacyStatus: permissionStatus('location'),
  locationPrivacyReuqest: () => host.device.requestPermission('location'),
  cameraPrivacyStatus: permissionStatus('camera'),
  cameraPrivacyReuqest: () => host.device.requestPermission('camera'),
  callNativeAddition: (executePoint: string) => host.additionDone(executePoint),

  writeToNativeLogWithString: quietly((line: string) => host.log(line)),
  callNativeVoiceSpeak: quietly((text: string) => host.speak(text)),
  textToSpeck: quietly((text: string) => host.speak(text)),
  tellNativeVibrationWithType: quietly((kind: keyof typeof NativeVibrationType) => host.vibrate(kind)),
  callNativeAdditionAlert: quietly((refusal: object) =>
    host.additionAlert(Platform.OS === 'android' ? JSON.stringify(refusal) : refusal),
  ),
  openNativeUpdate: quietly(() => host.openUpdate()),

  alert,
  alertInTurn: inTurn(alert, userWork),
  /** Tells whether the number was dialled. */
  async callPhone(number: string | number = '') {
    if (!isEmpty(number)) return dial(number, alert);
    showToast('电话号为空');
    return false;
  },
};
