import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { operations } from './operations';

export const GrabOrderRoute = {
  ViewGrabOrderList: UnbuiltPage,
  ViewGrabOrderDetail: UnbuiltPage,
};

export const grabOrderStores = { grabOrderStore: {} };

export const grabOrderActions = {
  grabOrderAction: callsOf(operations),
};

export const grabOrderFeature = {
  routes: GrabOrderRoute,
  stores: grabOrderStores,
  actions: grabOrderActions,
  operations,
} satisfies DriverFeature;
