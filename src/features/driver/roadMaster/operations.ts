/*
 * Describes the calls for a road master's district, drivers and service, together with the
 * delivery calls that the shared pages use. The district is asked under V2_API, the others written
 * here under /external.
 */
import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/common/operation';
import { apiConstant } from '#/shell/driver/environment';
import { teamDeliveryOperations } from '#/shell/driver/operations';
import type { RoadDistrict, SocialDriver, UserService } from './records';

const { V2_API } = apiConstant;

/**
 * A change of state is told apart under once by driver and new status together, so disabling a
 * driver and then enabling him are two different changes.
 */
export const operations = {
  ...teamDeliveryOperations,
  getRoadDistriceInfo: operation<RoadDistrict, void>(
    `${V2_API}/roadDistrictService/roadDistrictService/queryRoadDistriceInfo`,
  ),
  querySocialDriversOfRoadMaster: operation<SocialDriver[], { spId: Id }>(
    '/external/driverTransportCapabilityService/driverTransportCapabilityService/querySocialDriversOfRoadMaster',
  ),
  updateStatusDriverOfRoadMaster: operation<
    unknown,
    Pick<SocialDriver, 'userOrgId' | 'spMapId'> & { status: number }
  >('/external/appDriverStatusChangeService/appDriverStatusChangeService/updateStatusDriverOfRoadMaster', {
    once: ['spMapId', 'status'],
  }),
  queryUserServiceInfo: operation<UserService, void>(
    '/external/roadDistrictService/roadDistrictService/queryUserServiceInfo',
  ),
};
