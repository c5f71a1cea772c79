import { createNavigatorRegistry } from '#/shell/common/navigatorRegistry';
import { setVisibleRoute } from '#/telemetry/driver/pageAnalytics';

export const navigatorRegistry = createNavigatorRegistry();
setVisibleRoute(navigatorRegistry.visibleRoute);
