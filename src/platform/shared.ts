import type { NativeEventSubscription } from 'react-native';
import type { Route } from './navigation';

export interface RouteProps {
  routes: Route[];
  routeIndex: number;
  routeIsTransitioning: boolean;
  routeKey: string;
}

/** Values that the bundles of both apps share through the runtime's global object. */
interface SharedValues {
  /** The guard against double taps on navigation: open while true. */
  isClick: boolean;
  mBackHandler: NativeEventSubscription | undefined;
  routeProps: RouteProps;
  routeCurr: Route | string | undefined;
  /** While true, a dialog of that kind is open and further ones are dropped. */
  showAlert: boolean;
  showToast: boolean;
  showLoading: boolean;
}

export const shared = globalThis as unknown as SharedValues;
