import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const RoadMasterManager = {
  ViewRoadMasterManager: lazyPage(() => import('./RoadMasterPage')),
  ViewDelivery: lazyPage(() => import('./DeliveryPage')),
  ViewDeliveryDetail: lazyPage(() => import('./DeliveryMerchantsPage')),
  ViewDriverManager: lazyPage(() => import('./DriverManagerPage')),
};

export const deliveryStores = { deliveryStore: {} };

export const deliveryActions = {
  deliveryAction: callsOf(operations),
};

export type DeliveryActions = typeof deliveryActions;

export const roadMasterFeature = {
  routes: RoadMasterManager,
  stores: deliveryStores,
  actions: deliveryActions,
  operations,
} satisfies DriverFeature;
