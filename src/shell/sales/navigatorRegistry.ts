import { on } from '#/platform/events';
import type { Given, Route } from '#/platform/navigation';
import { router } from '#/platform/router';
import { portal } from '#/platform/ui/portal';
import { createNavigatorRegistry } from '#/shell/common/navigatorRegistry';
import { entryModule } from './environment';
import { nativeBridge } from './nativeBridge';
import type { KnownRoutes, RouteName } from './routeNames';
import { logout } from './session';

const registry = createNavigatorRegistry();

export const navigatorRegistry = {
  ...registry,
  /** Opens a page over the one on screen, or in a module of its own when no navigator is open. */
  goPage<Name extends RouteName>(routeName: Name, ...params: Given<KnownRoutes[Name]>) {
    if (registry.navigatorStacks().length > 0) registry.goPage(routeName, ...params);
    else nativeBridge.jumpToModule('V-IRE', routeName, ...params);
  },
  havePage: (state: { routes?: Route[] } | undefined, routeName: string) =>
    state?.routes?.some(route => route.routeName === routeName) ?? false,
  /** Signs out and leaves nothing but the login open. */
  showLogin() {
    logout();
    portal.clear();
    const navigators = registry.navigatorStacks().reverse();
    for (const [index, navigator] of navigators.entries()) {
      // What somebody is typing into a login must stay.
      if (navigator.state?.routes.every(({ routeName }) => routeName === 'ViewLogin')) continue;
      navigator.reset('ViewLogin', { disableAnimation: index > 0 });
    }
  },
};

// The driver app sends it as well. A module that is still starting opens the login by itself.
on('RESET_TO_LOGIN', () => {
  if (router.entries.some(({ module }) => entryModule(module))) navigatorRegistry.showLogin();
});
