import type { PageNavigation } from '#/platform/navigation';
import { goBack } from '#/shell/common/pageNavigation';
import { routeState } from '#/shell/common/routeState';
import { ENV_NAME } from '#/shell/driver/environment';
import { nativeBridge } from '#/shell/driver/nativeBridge';
import { navigatorRegistry } from '#/shell/driver/navigatorRegistry';
import { captureException } from '#/shell/driver/reports';

function report(error: Error, componentStack: string) {
  error.name = '页面崩溃错误';
  // A page that fails when it is first drawn does so before the switch to it is told.
  routeState.routeInfo = navigatorRegistry.visibleRoutes();
  captureException(error, { extra: componentStack, level: 'fatal', tags: { ...routeState.routeInfo } });
}

/** Reports a popup that failed while drawing. It has closed; the page under it stays. */
export function popupCrashed(error: Error, componentStack: string) {
  report(error, componentStack);
  nativeBridge.showToast('页面发生了错误');
}

/** Reports a page that failed while drawing and, in production, offers the driver a way out. */
export function pageCrashed(navigation: PageNavigation, error: Error, componentStack: string) {
  report(error, componentStack);
  if (ENV_NAME !== 'production') return;
  const hasPageBelow = routeState.routes.length > 1;
  nativeBridge.alert({
    msg: hasPageBelow ? '页面发生了错误，点击确定返回上级' : '页面发生了错误，点击确定重新登录',
    resolve: () => (hasPageBelow ? goBack(navigation) : nativeBridge.showLogin()),
  });
}
