import { on } from '#/platform/events';
import { registerEntry } from '#/platform/router';
import { ENTRY_MODULES } from '#/shell/sales/environment';
import { installOperations } from '#/shell/sales/request/apiClient';
import { routeNames } from '#/shell/sales/routeNames';
import { offerCardServices } from './cardServices';
import { salesOperations, salesRoutes } from './features';
import { takeScreen } from './routeTracking';
import { salesRoot } from './SalesRoot';

routeNames.install(salesRoutes);
installOperations(salesOperations);
offerCardServices();
on('didTakeScreenshot', takeScreen);

for (const module of ENTRY_MODULES) {
  const Root = salesRoot(module);
  registerEntry(module, () => Root);
}
