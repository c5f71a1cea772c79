import { advertiseConfig } from '#/features/sales/start/startAdvertisement/feature';
import { on } from '#/platform/events';
import { host } from '#/platform/host';
import { registerEntry } from '#/platform/router';
import { registerIMMessage } from '#/shell/sales/chat/chat';
import { ENTRY_MODULES } from '#/shell/sales/environment';
import { removeThenAddNotificationObservers } from '#/shell/sales/push/notifications';
import { installOperations } from '#/shell/sales/request/apiClient';
import { routeNames } from '#/shell/sales/routeNames';
import { offerCardServices } from './cardServices';
import { salesOperations, salesRoutes } from './features';
import { takeScreen } from './routeTracking';
import { salesRoot } from './SalesRoot';

routeNames.install(salesRoutes);
installOperations(salesOperations);
offerCardServices();
removeThenAddNotificationObservers();
registerIMMessage();
advertiseConfig();
host.push.init();
on('didTakeScreenshot', takeScreen);

for (const module of ENTRY_MODULES) {
  const Root = salesRoot(module);
  registerEntry(module, () => Root);
}
