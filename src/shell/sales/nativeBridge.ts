import { Platform } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { host } from '#/platform/host';
import type { Given, PageParams } from '#/platform/navigation';
import { hostBridge } from '#/shell/common/hostBridge';
import { type AlertOptions, alertOnce, inTurn, showToast } from '#/shell/common/hostDialogs';
import { dial } from '#/shell/common/phoneAndMap';
import { isPhoneNum, removeGap } from '#/shell/common/text';
import { entryModule } from './environment';
import type { KnownRoutes, RouteName } from './routeNames';
import { userWork } from './userWork';

function alert({ titleDict, msgDict, ...options }: AlertOptions) {
  return alertOnce({
    ...options,
    titleDict: { numberOfLines: 0, fontSize: 16, ...titleDict },
    msgDict: { numberOfLines: 7, ...msgDict },
  });
}

const onAndroid = Platform.OS === 'android';

/** The sales apps' only way to the phone's host and its dialogs. */
export const nativeBridge = {
  ...hostBridge,
  /** Opens a page of another module over this one; a module that the phone lacks is ignored. */
  jumpToModule<Name extends RouteName>(module: string, page: Name, ...[params]: Given<KnownRoutes[Name]>) {
    const known = entryModule(module);
    if (known) hostBridge.jumpToModule(known, page, params);
  },
  jumpToWebView: (url: string, flag = true, params: PageParams = {}) => host.openWeb(url, flag, params),
  /** Tells the host whether one of the home tabs is on screen. */
  isMainActivity(flag: boolean) {
    if (onAndroid) host.setMainScreen(flag);
  },
  /** Names an installed app that fakes positions; an iPhone never answers. */
  checkGpsApk(apps: Record<string, string>, found: (name: string) => void) {
    if (onAndroid) host.fakeLocationApp(apps, found);
  },
  /** The recognised text arrives as the event "SpeechRecognitionEnd". */
  callSpeechRecognize() {
    if (host.available('IFLY')) host.startSpeechInput();
  },
  showAdvertise: () => host.showAdvertise(),
  dissmissAdvertise: () => host.dismissAdvertise(),
  alert,
  alertInTurn: inTurn(alert, userWork),
  /** Tells whether the number was dialled. */
  async callPhone(number: string | number = '') {
    if (isPhoneNum(removeGap(String(number)))) return dial(number, alert);
    showToast(isEmpty(number) ? '电话号为空' : '电话号错误');
    return false;
  },
};
