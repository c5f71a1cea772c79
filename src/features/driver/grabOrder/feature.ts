import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';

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
