import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const LateReasonRoute = {
  ViewLateReason: lazyPage(() => import('./LateReasonPage')),
};

export const lateReasonStores = { lateReasonStore: {} };

export const lateReasonActions = {
  lateReasonAction: callsOf(operations),
};

export type LateReasonActions = typeof lateReasonActions;

export const lateReasonFeature = {
  routes: LateReasonRoute,
  stores: lateReasonStores,
  actions: lateReasonActions,
  operations,
} satisfies DriverFeature;
