import { lazy } from 'react';
import { apiConstant } from '#/app/driver/environment';
import { callsOf, type DriverFeature } from '#/app/driver/feature';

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
  ViewPickUpTaskList: lazy(() => import('./PickUpTaskListPage')),
  ViewPickUpList: lazy(() => import('./PickUpListPage')),
  ViewPickUpDetails: lazy(() => import('./PickUpDetailsPage')),
  ViewPickUpScan: lazy(() => import('./PickUpScanPage')),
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
