import { Platform } from 'react-native';
import { onBackKey } from '#/platform/backKey';
import type { NavigationState, Navigator, PageParams, Route } from '#/platform/navigation';
import { fromBelow } from '#/platform/openModules';
import { router } from '#/platform/router';
import { shared } from '#/platform/shared';

type Level = Pick<NavigationState, 'routes' | 'index'>;

/** The innermost state on the path of current routes, whose own current route is a page. */
export function bottomLevelRoute<State extends Partial<Level>>(state?: State): State | undefined {
  const current = state?.routes?.[state.index ?? 0];
  if (!current) return undefined;
  return current.routes ? (bottomLevelRoute(current) as State | undefined) : state;
}

export function removeBackHandler() {
  shared.mBackHandler?.remove();
  shared.mBackHandler = undefined;
}

/** The next press of the phone's back key closes the module, unless the page deals with it. */
function leaveOnBackKey() {
  removeBackHandler();
  shared.mBackHandler = onBackKey('navigator', () => {
    router.back();
    removeBackHandler();
    return true;
  });
}

/** With one page left, the phone's back key returns to what was there before the module. */
export function followBackKey(level: Pick<Level, 'routes'>) {
  if (Platform.OS !== 'android') return;
  if (level.routes.length === 1) leaveOnBackKey();
  else removeBackHandler();
}

/** Keeps an app's mounted navigators, that of the module on top last, for code that has no page at hand. */
export function createNavigatorRegistry() {
  let mounted: { navigator: Navigator; moduleId: number }[] = [];
  const navigators = () => [...mounted].sort(fromBelow).map(({ navigator }) => navigator);
  /** The page that was told to leave: it still seems to be on screen until its module has gone. */
  let leaving: string | undefined;
  const registry = {
    bottomLevelRoute,
    removeBackHandler,
    addNavigator: (navigator: Navigator, moduleId: number) => void mounted.push({ navigator, moduleId }),
    deleteNavigator(navigator: Navigator) {
      mounted = mounted.filter(other => other.navigator !== navigator);
    },
    navigatorStacks: navigators,
    /** The route on screen. */
    visibleRoute(): Route | undefined {
      const levels = navigators().map(navigator => bottomLevelRoute(navigator.state));
      return levels.map(level => level?.routes[level.index]).findLast(Boolean);
    },
    /** Whether the page with this key is open, on screen or covered. */
    isOpen: (key: string) =>
      navigators().some(navigator =>
        bottomLevelRoute(navigator.state)?.routes.some(route => route.key === key),
      ),
    visibleRoutes: () => bottomLevelRoute(navigators().at(-1)?.state),
    reset(routeName: string, params?: PageParams) {
      navigators().at(-1)?.reset(routeName, params);
      return navigators().length > 0;
    },
    /** Closes the page on top; with none below, the module, when another one is open under it. */
    goBack() {
      const level = registry.visibleRoutes();
      const key = level?.routes[level.index]?.key;
      if (key !== undefined && navigators().at(-1)?.goBack(key)) return true;
      if (navigators().length < 2) return false;
      router.back();
      return true;
    },
    /** Closes the page with this key, unless the user has left it or gone on. Tells whether the page is on screen. */
    leave(key: string | undefined) {
      const isOnScreen = registry.visibleRoute()?.key === key;
      if (isOnScreen && key !== leaving) {
        leaving = key;
        registry.goBack();
      }
      return isOnScreen;
    },
    goPage: (routeName: string, params?: PageParams) => navigators().at(-1)?.push(routeName, params),
  };
  return registry;
}
