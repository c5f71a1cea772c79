import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

export const RoadMasterManager = {
  ViewRoadMasterManager: UnbuiltPage,
  ViewDelivery: UnbuiltPage,
  ViewDeliveryDetail: UnbuiltPage,
  ViewDriverManager: UnbuiltPage,
};

export const deliveryStores = { deliveryStore: {} };

export const deliveryActions = {
  deliveryAction: callsOf(operations),
};

export const roadMasterFeature = {
  routes: RoadMasterManager,
  stores: deliveryStores,
  actions: deliveryActions,
  operations,
} satisfies DriverFeature;
