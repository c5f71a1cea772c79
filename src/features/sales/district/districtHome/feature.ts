import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { districtHomeOperations } from './operations';

export const districtHomeFeature = {
  routes: { ViewDistrictHome: lazyPage(() => import('./DistrictHomePage')) },
  operations: districtHomeOperations,
} satisfies SalesFeature;
