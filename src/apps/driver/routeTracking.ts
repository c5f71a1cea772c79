import { Platform } from 'react-native';
import { host } from '#/platform/host';
import type { NavigationState, PageParams } from '#/platform/navigation';
import { shared } from '#/platform/shared';
import { setStatusBarStyle } from '#/platform/ui/LightStatusBar';
import { appTracer } from '#/shell/common/appTracer';
import { followBackKey } from '#/shell/common/navigatorRegistry';
import { routeState } from '#/shell/common/routeState';
import { ENV_NAME } from '#/shell/driver/environment';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { navigatorRegistry } from '#/shell/driver/navigatorRegistry';
import { loginInfo, sessionInfo } from '#/shell/driver/session';
import { page, pageUrlPrefix } from '#/telemetry/driver/pageAnalytics';
import pageIdMap from '#/telemetry/driver/pageIdMap';
import { pageTransform } from '#/telemetry/pageNames';
import { tracer } from '#/telemetry/tracer';

const APP_ID = 26;

/** Starts the tracer once the signed-in driver is known. */
async function tracerInit() {
  try {
    const user = await loginInfo();
    const device = sessionInfo.deviceInfo;
    if (!user || !device) throw new Error('no sign-in records');
    tracer.init(
      { env: ENV_NAME, routeMap: pageIdMap, routeUrlPrefix: pageUrlPrefix, showLog: true },
      {
        uid: user.userId,
        open_id: '',
        device_id: device.deviceCode,
        sn: '',
        app_version: device.versionName,
        net: await host.device.networkType(),
        city_id: user.cityId,
        area_id: 0,
        app_id: APP_ID,
        app_system: device.platform,
        os_version: host.device.systemVersion,
        mno: await host.device.carrier(),
        tid: device.fingerPrintToken,
      },
    );
  } catch {
    console.error('error');
  }
}

export const driverTracer = appTracer(tracer, tracerInit);

/** The driver's pages all have a light status bar. */
export const setStatusBar = () => setStatusBarStyle('light-content');

/** Prepares the app for the first page that the host names. */
export function routeInit(params?: PageParams) {
  nativeBridge.hideLoading();
  if (Platform.OS === 'android') nativeBridge.setPreventBack(true);
  else nativeBridge.supportPan(true);
  setStatusBar();
  shared.routeCurr = params?.page;
}

/** Keeps what is on screen for reports of crashes and failures. */
export function rememberRoute(level: NavigationState) {
  routeState.routeInfo = level;
  shared.routeCurr = level.routes[level.index];
}

/** Tells the host what leads back from here. */
export function setBackRules(level: NavigationState) {
  if (Platform.OS === 'android') nativeBridge.setPreventBack(true);
  // An iPhone's host closes the whole container, also the pages below this one.
  else nativeBridge.supportPan(level.routes.length === 1);
  followBackKey(level);
}

/** Follows every page switch. */
export function routeListener(_previous: NavigationState | undefined, next: NavigationState | undefined) {
  const level = navigatorRegistry.bottomLevelRoute(next);
  const route = level?.routes[level.index];
  if (!level || !route) return;
  rememberRoute(level);
  setBackRules(level);
  setStatusBar();
  if (level.isTransitioning) return;
  const name = pageTransform(route);
  driverTracer.report(() => page(pageTransform(route)));
  nativeBridge.writeToNativeLogWithString(`PageView…pageEnter:${name}…enter`);
}
