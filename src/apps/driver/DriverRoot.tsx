/*
 * Hands the driver features' route table to the navigator, together with the props that the host
 * gave the module.
 */
import type { ModuleProps } from '#/platform/router';
import { DriverRootNavigator } from './DriverRootNavigator';
import { driverRoutes } from './features';

export function DriverRoot(props: ModuleProps) {
  return <DriverRootNavigator {...props} routes={driverRoutes} />;
}
