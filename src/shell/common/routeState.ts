import type { NavigationState } from '#/platform/navigation';
import { type RouteProps, shared } from '#/platform/shared';

/** The navigation state on screen, for reports of crashes and failures. */
export const routeState = {
  get routes() {
    return shared.routeProps.routes;
  },
  get routeInfo(): RouteProps {
    return shared.routeProps;
  },
  /** A value without routes is ignored. */
  set routeInfo(state: NavigationState | undefined) {
    if (!state?.routes) return;
    shared.routeProps = {
      routes: state.routes,
      routeIndex: state.index,
      routeIsTransitioning: state.isTransitioning,
      routeKey: state.key,
    };
  },
};
