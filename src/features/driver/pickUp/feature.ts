import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const PickUpRoute = {
  ViewPickUpTaskList: lazyPage(() => import('./PickUpTaskListPage')),
  ViewPickUpList: lazyPage(() => import('./PickUpListPage')),
  ViewPickUpDetails: lazyPage(() => import('./PickUpDetailsPage')),
  ViewPickUpScan: lazyPage(() => import('./PickUpScanPage')),
};

export const pickUpStores = { pickUpStore: {} };

export const pickUpActions = {
  pickUpAction: callsOf(operations, 'Promise'),
};

/** The actions as the feature's pages get them. */
export type PickUpActions = typeof pickUpActions;

export const pickUpFeature = {
  routes: PickUpRoute,
  stores: pickUpStores,
  actions: pickUpActions,
  operations,
} satisfies DriverFeature;
