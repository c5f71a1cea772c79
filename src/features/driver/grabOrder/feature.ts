import { apiConstant } from '#/app/driver/environment';
import { callsOf, type DriverFeature } from '#/app/driver/feature';
import { UnbuiltPage } from '#/app/driver/UnbuiltPage';

const { V2_API } = apiConstant;

const operations = {
  getOrderTaskList: {
    path: `${V2_API}/scrambleOrderService/scrambleOrderService/queryWaitScrambleOrderList`,
  },
  grabOrder: { path: `${V2_API}/scrambleOrderService/scrambleOrderService/scrambleOrder` },
  getOrderDetail: { path: `${V2_API}/scrambleOrderService/scrambleOrderService/queryScrambleOrderDetail` },
};

export const GrabOrderRoute = {
  ViewGrabOrderList: UnbuiltPage,
  ViewGrabOrderDetail: UnbuiltPage,
};

export const grabOrderStores = { grabOrderStore: {} };

export const grabOrderActions = {
  grabOrderAction: callsOf(operations),
};

export const grabOrderFeature: DriverFeature = {
  routes: GrabOrderRoute,
  stores: grabOrderStores,
  actions: grabOrderActions,
  operations,
};
