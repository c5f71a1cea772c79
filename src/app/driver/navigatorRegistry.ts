/*
 * Creates the registry that the driver app's modules share, and gives page analytics its
 * visibleRoute function to ask for the current page.
 */
import { createNavigatorRegistry } from '#/app/shell/navigatorRegistry';
import { setVisibleRoute } from '#/telemetry/driver/pageAnalytics';

export const navigatorRegistry = createNavigatorRegistry();
setVisibleRoute(navigatorRegistry.visibleRoute);
