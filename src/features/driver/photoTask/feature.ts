import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';

const { V4_API } = apiConstant;

const operations = {
  getPhotographList: {
    path: `${V4_API}/additionTaskQueryService/additionTaskQueryService/getAdditionTaskDetailList`,
  },
  submitPhotographList: {
    path: `${V4_API}/additionTaskOperateService/additionTaskOperateService/additionTaskSubmit`,
    loading: false,
  },
};

export const PhotographTaskRoute = {
  ViewPhotographTaskList: UnbuiltPage,
};

export const photographTaskStores = { photographTaskStore: {} };

export const photographTaskActions = {
  photographTaskAction: callsOf(operations),
};

export const photoTaskFeature: DriverFeature = {
  routes: PhotographTaskRoute,
  stores: photographTaskStores,
  actions: photographTaskActions,
  operations,
};
