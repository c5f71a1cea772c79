/*
 * Draws the DRIVER module with a route table that holds a single page. Route names and the
 * navigator share that table, while the operations are those of the whole pick-up feature. All
 * three are set up before the module is drawn.
 */
import { DriverRootNavigator } from '#/apps/driver/DriverRootNavigator';
import { pickUpFeature } from '#/features/driver/pickUp/feature';
import { type ModuleProps, registerEntry } from '#/platform/router';
import { installOperations } from '#/shell/driver/request/apiClient';
import { routeNames } from '#/shell/driver/routeNames';
import { ModuleView } from '#dev/simulator/screen/ModuleView';
import { draw } from './draw';

const routes = { ViewPickUpList: pickUpFeature.routes.ViewPickUpList };
const params = { page: 'ViewPickUpList' };

/**
 * Routes come after the spread, so they win over any in the props.
 */
const Root = (props: ModuleProps) => <DriverRootNavigator {...props} routes={routes} />;

routeNames.install(() => routes);
installOperations(() => pickUpFeature.operations);
registerEntry('DRIVER', () => Root);

// The driver app as if the pick-up list were its only page.
draw(<ModuleView module="DRIVER" params={params} />);
