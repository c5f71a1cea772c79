import type { PageNavigation } from '#/platform/navigation';
import type { AlertOptions } from './hostDialogs';
import type { createNavigatorRegistry } from './navigatorRegistry';
import { goBack } from './pageNavigation';
import { captureException } from './reports';
import { routeState } from './routeState';

interface Shell {
  navigatorRegistry: Pick<ReturnType<typeof createNavigatorRegistry>, 'visibleRoutes' | 'navigatorStacks'>;
  nativeBridge: {
    alertInTurn: (options: AlertOptions) => Promise<string | undefined>;
    showToast: (text: string) => unknown;
    showLogin: () => void;
  };
}

/** What an app does about pages and popups that fail while drawing. */
export function crashHandlers({ navigatorRegistry, nativeBridge }: Shell, offersWayOut = true) {
  function report(error: Error, componentStack: string) {
    error.name = '页面崩溃错误';
    // A page that fails when it is first drawn does so before the switch to it is told.
    routeState.routeInfo = navigatorRegistry.visibleRoutes();
    captureException(error, { extra: componentStack, level: 'fatal', tags: { ...routeState.routeInfo } });
  }
  return {
    /** The popup has closed; the page under it stays. */
    popupCrashed(error: Error, componentStack: string) {
      report(error, componentStack);
      nativeBridge.showToast('页面发生了错误');
    },
    async pageCrashed(navigation: PageNavigation, error: Error, componentStack: string) {
      report(error, componentStack);
      if (!offersWayOut) return;
      const stack = navigatorRegistry.navigatorStacks().at(-1)?.state;
      const hasPageBelow = stack !== undefined && stack.routes.length > 1;
      const pressed = await nativeBridge.alertInTurn({
        msg: hasPageBelow ? '页面发生了错误，点击确定返回上级' : '页面发生了错误，点击确定重新登录',
      });
      if (!pressed) return;
      if (hasPageBelow) goBack(navigation);
      else nativeBridge.showLogin();
    },
  };
}
