import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { bbaContestOperations } from './operations';

export const bbaContestFeature = {
  routes: {
    ViewBBALeague: salesPage(24674, () => import('./ContestPage')),
    ViewMyBBA: salesPage(24675, () => import('./CarPage')),
    ViewBBAPollen: salesPage(24676, () => import('./PollenPage')),
  },
  operations: bbaContestOperations,
} satisfies SalesFeature;
