import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';

const { V4_API } = apiConstant;

const operations = {
  getLateReasonList: {
    path: `${V4_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`,
  },
  submitLateReason: {
    path: `${V4_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`,
  },
};

export const LateReasonRoute = {
  ViewLateReason: UnbuiltPage,
};

export const lateReasonStores = { lateReasonStore: {} };

export const lateReasonActions = {
  lateReasonAction: callsOf(operations),
};

export const lateReasonFeature: DriverFeature = {
  routes: LateReasonRoute,
  stores: lateReasonStores,
  actions: lateReasonActions,
  operations,
};
