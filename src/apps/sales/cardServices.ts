import type { PageNavigation, PageParams } from '#/platform/navigation';
import { type JumpAction, jumpTo } from '#/shell/sales/jumpTo';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import { goPage } from '#/shell/sales/openPage';
import type { RouteName } from '#/shell/sales/routeNames';
import { sessionInfo } from '#/shell/sales/session';
import { setSalesServices } from '#/ui/sales/services';

/** Cards open pages over the one that shows them. */
const onTop = { push: navigatorRegistry.goPage as PageNavigation['push'] };
const open = (route: string, params?: PageParams) => goPage(onTop, route as RouteName, params);

/** Lets the kit's cards do what their records say. */
export const offerCardServices = () =>
  setSalesServices({
    isManager: () => Boolean(sessionInfo.app.isManager),
    goPage: open,
    jumpTo: action => jumpTo(action as JumpAction, open),
    showToast: text => nativeBridge.showToast(text),
    showSheet: nativeBridge.showSheet,
    callPhone: number => nativeBridge.callPhone(number),
    callMap: nativeBridge.callMap,
  });
