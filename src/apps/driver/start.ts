import { registerEntry } from '#/platform/router';
import { installOperations } from '#/shell/driver/request/apiClient';
import { routeNames } from '#/shell/driver/routeNames';
import { DriverRoot } from './DriverRoot';
import { driverOperations, driverRoutes } from './features';

routeNames.install(() => driverRoutes);
installOperations(() => driverOperations);
registerEntry('DRIVER', () => DriverRoot);
