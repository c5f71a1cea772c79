import type { Id } from '#/platform/navigation';

/** Where a road master's drivers deliver. */
export interface RoadDistrict {
  routeId?: Id;
  routeName?: string;
}

/** What a road master runs. */
export interface UserService {
  positionId?: Id;
  serviceId?: Id;
}

export interface SocialDriver {
  driverName?: string;
  /** See `driverStates`. */
  status?: number;
  driverTel?: string;
  userOrgId?: Id;
  spMapId?: Id;
}
