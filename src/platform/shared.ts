import type { Route } from './navigation';

export interface RouteProps {
  routes: Route[];
  routeIndex: number;
  routeIsTransitioning: boolean;
  routeKey: string;
}

type Fields = Record<string, unknown>;

/** What the apps ask of the tracer that records their events. */
export interface AppTracer {
  /** `passed` true makes the page the current one without recording a view. */
  page(path?: string, params?: Fields, passed?: boolean | number): void;
  click(spm: string, params?: Fields, track?: string[]): void;
  updateParam(fields: Fields): void;
  requestRisk(fields: Fields): void;
}

interface SharedValues {
  /** The guard against double taps on navigation: open while true. */
  isClick: boolean;
  mBackHandler?: { remove(): void };
  routeProps: RouteProps;
  routeCurr?: Route | string;
  /** Set when the tracer is started; page views before that are not reported. */
  tracer?: AppTracer;
  /** While true, a dialog of that kind is open and further ones are dropped. */
  showAlert: boolean;
  showToast: boolean;
  showLoading: boolean;
}

/** What both apps share while they run. */
export const shared: SharedValues = {
  isClick: true,
  routeProps: { routes: [], routeIndex: 0, routeIsTransitioning: true, routeKey: '' },
  showAlert: false,
  showToast: false,
  showLoading: false,
};
