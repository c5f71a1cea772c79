import { lazyPage } from '#/shell/common/lazyPage';
import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';

const { V2_API } = apiConstant;

const operations = {
  getPickUpTaskList: { path: `${V2_API}/taskbillService/appTaskbillService/getPickUpTaskbillList` },
  getPickUpDetails: { path: `${V2_API}/pickUpInfoService/pickUpInfoService/getPickUpDetailForNew` },
  getPickUpList: { path: `${V2_API}/pickUpInfoService/pickUpInfoService/getNewCustomerPickUps` },
  confirmPickUp: { path: `${V2_API}/pickUpInfoService/pickUpInfoService/confirmPickUp` },
  driverDelivery: { path: `${V2_API}/pickUpInfoService/pickUpInfoService/driverDelivery` },
  driverScan: { path: `${V2_API}/pickupService/pickupService/pickupDriverScan` },
};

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

export const pickUpFeature: DriverFeature = {
  routes: PickUpRoute,
  stores: pickUpStores,
  actions: pickUpActions,
  operations,
};
