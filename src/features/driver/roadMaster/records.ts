/** Where a road master's drivers deliver. */
export interface RoadDistrict {
  routeId?: string | number;
  routeName?: string;
}

/** What a road master runs. */
export interface UserService {
  positionId?: string | number;
  serviceId?: string | number;
}

export interface SocialDriver {
  driverName?: string;
  /** See `driverStates`. */
  status?: number;
  driverTel?: string;
  userOrgId?: string | number;
  spMapId?: string | number;
}
