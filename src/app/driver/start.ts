/*
 * Installs the route names and operations first, then registers the DRIVER entry, whose factory
 * returns the root component.
 */
import { registerEntry } from '#/platform/router';
import { DriverRoot } from './DriverRoot';
import { apiMap, driverRoutes } from './features';
import { installOperations } from './request/apiClient';
import { installRouteNames } from './routeNames';

installRouteNames(driverRoutes);
installOperations(apiMap);
registerEntry('DRIVER', () => DriverRoot);
