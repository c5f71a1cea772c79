import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

export const LateReasonRoute = {
  ViewLateReason: UnbuiltPage,
};

export const lateReasonStores = { lateReasonStore: {} };

export const lateReasonActions = {
  lateReasonAction: callsOf(operations),
};

export const lateReasonFeature = {
  routes: LateReasonRoute,
  stores: lateReasonStores,
  actions: lateReasonActions,
  operations,
} satisfies DriverFeature;
