import { Platform, StatusBar } from 'react-native';
import { emit } from '#/platform/events';
import { host } from '#/platform/host';
import { allowHostSwipe } from '#/platform/hostSwipe';
import type { PageParams } from '#/platform/navigation';
import { router } from '#/platform/router';
import { hideLoadingOnce, ShowSheet, showLoadingOnce, showToast } from './hostDialogs';
import { callMap } from './phoneAndMap';

/** What both apps ask of the phone's host in the same way. */
export const hostBridge = {
  showLogin() {
    emit('RESET_TO_LOGIN');
    host.showLogin();
  },
  /** True lets the host take the back gesture. */
  supportPan: allowHostSwipe,
  reStartApp: (module: string) => host.restart(module),
  checkAppUpdate() {
    if (Platform.OS !== 'android') return;
    host.checkUpdate();
    StatusBar.setHidden(false);
  },
  jumpToModule(module: string, page: string, params: PageParams = {}) {
    // A message or a link may bring the parameters: only the host itself signs somebody in, or brings pages back.
    const { autoAuth, isRecovery, ...own } = params;
    router.push(module, { ...own, page, jumpToModule: true });
  },
  popToParent: () => router.back(),
  setPreventBack: (flag: boolean) => router.preventBack(flag),
  showSheet: ShowSheet,
  showToast,
  showLoading: showLoadingOnce,
  hideLoading: hideLoadingOnce,
  callMap,
};
