import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const DeliverRoute = {
  ViewDeliverTask: lazyPage(() => import('./DeliverTaskPage')),
  ViewMerchantMap: lazyPage(() => import('./MerchantMapPage')),
};

export const deliverTaskStores = { deliverTaskStore: {} };

const { getMerchantList, ...listOperations } = operations;

export const deliverTaskActions = {
  deliverTaskAction: { ...callsOf(listOperations), ...callsOf({ getMerchantList }, 'Promise') },
};

export type DeliverTaskActions = typeof deliverTaskActions;

export const deliveryFeature = {
  routes: DeliverRoute,
  stores: deliverTaskStores,
  actions: deliverTaskActions,
  operations,
} satisfies DriverFeature;
