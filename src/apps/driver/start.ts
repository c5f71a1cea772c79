import { registerEntry } from '#/platform/router';
import { installOperations } from '#/shell/driver/request/apiClient';
import { installRouteNames } from '#/shell/driver/routeNames';
import { DriverRoot } from './DriverRoot';
import { apiMap, driverRoutes } from './features';

installRouteNames(driverRoutes);
installOperations(apiMap);
registerEntry('DRIVER', () => DriverRoot);
