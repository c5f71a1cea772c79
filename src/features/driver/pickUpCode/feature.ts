import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const PickUpNoRoute = {
  ViewPickUpNo: lazyPage(() => import('./PickUpNoPage')),
};

export const pickUpNoStores = { pickUpNoStore: {} };

export const pickUpNoActions = {
  pickUpNoAction: callsOf(operations, 'Promise'),
};

export type PickUpNoActions = typeof pickUpNoActions;

export const pickUpCodeFeature = {
  routes: PickUpNoRoute,
  stores: pickUpNoStores,
  actions: pickUpNoActions,
  operations,
} satisfies DriverFeature;
