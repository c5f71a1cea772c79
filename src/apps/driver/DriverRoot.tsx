import type { ModuleProps } from '#/platform/router';
import { Provider } from '#/platform/stores';
import { DriverRootNavigator } from './DriverRootNavigator';
import { DriverActions, DriverStore, driverRoutes } from './features';

export function DriverRoot(props: ModuleProps) {
  return (
    <Provider {...DriverActions} {...DriverStore}>
      <DriverRootNavigator {...props} routes={driverRoutes} />
    </Provider>
  );
}
