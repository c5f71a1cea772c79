import { DriverRootNavigator } from '#/app/driver/DriverRootNavigator';
import { installOperations } from '#/app/driver/request/apiClient';
import { installRouteNames } from '#/app/driver/routeNames';
import { PickUpRoute, pickUpActions, pickUpFeature } from '#/features/driver/pickUp/feature';
import { Provider } from '#/platform/stores';

const routes = { ViewPickUpList: PickUpRoute.ViewPickUpList };
const params = { page: 'ViewPickUpList' };

installRouteNames(routes);
installOperations(
  Object.fromEntries(Object.entries(pickUpFeature.operations).map(([name, { path }]) => [name, path])),
);

/** The driver app as if the pick-up list were its only page. */
export default () => (
  <Provider {...pickUpActions}>
    <DriverRootNavigator routes={routes} params={params} />
  </Provider>
);
