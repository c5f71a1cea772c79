import { apiConstant } from '#/shell/driver/environment';
import { callsOf, type DriverFeature } from '#/shell/driver/feature';
import { UnbuiltPage } from '#/shell/driver/UnbuiltPage';
import { teamDeliveryOperations } from '../sharedOperations';

const { V2_API } = apiConstant;

const operations = {
  ...teamDeliveryOperations,
  getRoadDistriceInfo: { path: `${V2_API}/roadDistrictService/roadDistrictService/queryRoadDistriceInfo` },
  querySocialDriversOfRoadMaster: {
    path: '/external/driverTransportCapabilityService/driverTransportCapabilityService/querySocialDriversOfRoadMaster',
  },
  updateStatusDriverOfRoadMaster: {
    path: '/external/appDriverStatusChangeService/appDriverStatusChangeService/updateStatusDriverOfRoadMaster',
  },
  queryUserServiceInfo: { path: '/external/roadDistrictService/roadDistrictService/queryUserServiceInfo' },
};

export const RoadMasterManager = {
  ViewRoadMasterManager: UnbuiltPage,
  ViewDelivery: UnbuiltPage,
  ViewDeliveryDetail: UnbuiltPage,
  ViewDriverManager: UnbuiltPage,
};

export const deliveryStores = { deliveryStore: {} };

export const deliveryActions = {
  deliveryAction: callsOf(operations),
};

export const roadMasterFeature: DriverFeature = {
  routes: RoadMasterManager,
  stores: deliveryStores,
  actions: deliveryActions,
  operations,
};
