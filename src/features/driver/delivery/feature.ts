import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

export const DeliverRoute = {
  ViewDeliverTask: UnbuiltPage,
  ViewMerchantMap: UnbuiltPage,
};

export const deliverTaskStores = { deliverTaskStore: {} };

export const deliverTaskActions = {
  deliverTaskAction: callsOf(operations),
};

export const deliveryFeature = {
  routes: DeliverRoute,
  stores: deliverTaskStores,
  actions: deliverTaskActions,
  operations,
} satisfies DriverFeature;
