import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { districtHomeOperations } from './operations';

export const districtHomeFeature = {
  routes: { ViewDistrictHome: salesRoute(24311, () => import('./DistrictHomePage')) },
  operations: districtHomeOperations,
} satisfies SalesFeature;
