import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { bbaContestOperations } from './operations';

export const bbaContestFeature = {
  routes: {
    ViewBBALeague: salesRoute(24674, () => import('./ContestPage')),
    ViewMyBBA: salesRoute(24675, () => import('./CarPage')),
    ViewBBAPollen: salesRoute(24676, () => import('./PollenPage')),
  },
  operations: bbaContestOperations,
} satisfies SalesFeature;
