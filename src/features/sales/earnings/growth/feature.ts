import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { growthOperations } from './operations';

const CausesPage = lazyPage(() => import('./causes/CausesPage'));

export const growthFeature = {
  routes: {
    ViewGrowthArea: lazyPage(() => import('./GrowthPage')),
    ViewGrowthDetailed: lazyPage(() => import('./ladder/LadderPage')),
    ViewIntegralDetailed: lazyPage(() => import('./BookingsPage')),
    ViewSubordinatePromoteDetailed: CausesPage,
    ViewSubordinateDimissionDetailed: CausesPage,
    ViewComplaintDetailed: CausesPage,
  },
  operations: growthOperations,
} satisfies SalesFeature;
