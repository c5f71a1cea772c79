import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { pointsOperations } from './operations';

export const pointsFeature = {
  routes: {
    ViewScoreCenter: lazyPage(() => import('./PointsPage')),
    ViewScoreExplain: lazyPage(() => import('./BookingsPage')),
  },
  operations: pointsOperations,
} satisfies SalesFeature;
