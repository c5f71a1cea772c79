import { createNavigatorRegistry } from '#/app/shell/navigatorRegistry';

export const navigatorRegistry = createNavigatorRegistry();
