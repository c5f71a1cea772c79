import { lazyPage } from '#/shell/common/lazyPage';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { operations } from './operations';

export const GrabOrderRoute = {
  ViewGrabOrderList: lazyPage(() => import('./GrabOrderListPage')),
  ViewGrabOrderDetail: lazyPage(() => import('./GrabOrderDetailPage')),
};

export const grabOrderStores = { grabOrderStore: {} };

export const grabOrderActions = {
  grabOrderAction: callsOf(operations),
};

export type GrabOrderActions = typeof grabOrderActions;

export const grabOrderFeature = {
  routes: GrabOrderRoute,
  stores: grabOrderStores,
  actions: grabOrderActions,
  operations,
} satisfies DriverFeature;
