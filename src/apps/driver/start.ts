import { registerEntry } from '#/platform/router';
import { installOperations } from '#/shell/driver/request/apiClient';
import { routeNames } from '#/shell/driver/routeNames';
import { DriverRoot } from './DriverRoot';
import { apiMap, driverRoutes } from './features';

routeNames.install(driverRoutes);
installOperations(apiMap);
registerEntry('DRIVER', () => DriverRoot);
