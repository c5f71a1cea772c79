import { DriverRootNavigator } from '#/apps/driver/DriverRootNavigator';
import { PickUpRoute, pickUpActions, pickUpFeature } from '#/features/driver/pickUp/feature';
import { type ModuleProps, registerEntry } from '#/platform/router';
import { Provider } from '#/platform/stores';
import { installOperations } from '#/shell/driver/request/apiClient';
import { routeNames } from '#/shell/driver/routeNames';
import { ModuleView } from '#dev/simulator/screen/ModuleView';
import { draw } from './draw';

const routes = { ViewPickUpList: PickUpRoute.ViewPickUpList };
const params = { page: 'ViewPickUpList' };

const Root = (props: ModuleProps) => (
  <Provider {...pickUpActions}>
    <DriverRootNavigator {...props} routes={routes} />
  </Provider>
);

routeNames.install(routes);
installOperations(pickUpFeature.operations);
registerEntry('DRIVER', () => Root);

// The driver app as if the pick-up list were its only page.
draw(<ModuleView module="DRIVER" params={params} />);
