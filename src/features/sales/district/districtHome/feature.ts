import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { districtHomeOperations } from './operations';

export const districtHomeFeature = {
  routes: { ViewDistrictHome: salesPage(24311, () => import('./DistrictHomePage')) },
  operations: districtHomeOperations,
} satisfies SalesFeature;
