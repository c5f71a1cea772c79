import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';

const { V4_API } = apiConstant;

const operations = {
  submitPickUpNo: {
    path: `${V4_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`,
  },
  getPickUpNoMessage: {
    path: `${V4_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`,
  },
};

export const PickUpNoRoute = {
  ViewPickUpNo: UnbuiltPage,
};

export const pickUpNoStores = { pickUpNoStore: {} };

export const pickUpNoActions = {
  pickUpNoAction: callsOf(operations, 'Promise'),
};

export const pickUpCodeFeature: DriverFeature = {
  routes: PickUpNoRoute,
  stores: pickUpNoStores,
  actions: pickUpNoActions,
  operations,
};
