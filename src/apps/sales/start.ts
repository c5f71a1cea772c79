import { advertiseConfig } from '#/features/sales/start/startAdvertisement/feature';
import { on } from '#/platform/events';
import { host } from '#/platform/host';
import { registerEntry } from '#/platform/router';
import { registerIMMessage } from '#/shell/sales/chat/chat';
import { ENTRY_MODULES } from '#/shell/sales/environment';
import { navigatorRegistry } from '#/shell/sales/navigatorRegistry';
import { removeThenAddNotificationObservers } from '#/shell/sales/push/notifications';
import { installOperations } from '#/shell/sales/request/apiClient';
import { routeNames } from '#/shell/sales/routeNames';
import { sessionInfo } from '#/shell/sales/session';
import { setSalesApp } from '#/telemetry/sales/tracerEvents';
import { offerCardServices } from './cardServices';
import { salesOperations, salesPageIds, salesRoutes } from './features';
import { takeScreen } from './routeTracking';
import { salesRoot } from './SalesRoot';

let hasBegun = false;

/** Prepares what all sales modules share. A driver's phone, which opens none of them, need not wait for it. */
export function begin() {
  if (hasBegun) return;
  hasBegun = true;
  routeNames.install(() => salesRoutes);
  installOperations(() => salesOperations);
  setSalesApp({
    user: () => sessionInfo.app,
    visibleRoute: navigatorRegistry.visibleRoute,
    get routeMap() {
      return salesPageIds;
    },
  });
  offerCardServices();
  removeThenAddNotificationObservers();
  registerIMMessage();
  advertiseConfig();
  host.push.init();
  on('didTakeScreenshot', takeScreen);
}

for (const module of ENTRY_MODULES) {
  let Root: ReturnType<typeof salesRoot> | undefined;
  registerEntry(module, () => {
    begin();
    Root ??= salesRoot(module);
    return Root;
  });
}
