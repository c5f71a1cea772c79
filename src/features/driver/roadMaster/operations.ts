import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import { teamDeliveryOperations } from '#/shell/driver/operations';

const { V2_API } = apiConstant;

export const operations = {
  ...teamDeliveryOperations,
  getRoadDistriceInfo: operation(`${V2_API}/roadDistrictService/roadDistrictService/queryRoadDistriceInfo`),
  querySocialDriversOfRoadMaster: operation(
    '/external/driverTransportCapabilityService/driverTransportCapabilityService/querySocialDriversOfRoadMaster',
  ),
  updateStatusDriverOfRoadMaster: operation(
    '/external/appDriverStatusChangeService/appDriverStatusChangeService/updateStatusDriverOfRoadMaster',
  ),
  queryUserServiceInfo: operation('/external/roadDistrictService/roadDistrictService/queryUserServiceInfo'),
};
