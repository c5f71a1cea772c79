import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';

const { V4_API } = apiConstant;

const operations = {
  getDriverTaskbillList: { path: `${V4_API}/taskbillRnService/taskbillRnService/getDriverTaskbillList` },
  startDeliver: { path: `${V4_API}/taskbillService/appTaskbillService/startDistribute` },
  getMerchantList: { path: `${V4_API}/customerListService/customerListService/getCustomerListForNew` },
};

export const DeliverRoute = {
  ViewDeliverTask: UnbuiltPage,
  ViewMerchantMap: UnbuiltPage,
};

export const deliverTaskStores = { deliverTaskStore: {} };

export const deliverTaskActions = {
  deliverTaskAction: callsOf(operations),
};

export const deliveryFeature: DriverFeature = {
  routes: DeliverRoute,
  stores: deliverTaskStores,
  actions: deliverTaskActions,
  operations,
};
