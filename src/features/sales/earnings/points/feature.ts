import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { pointsOperations } from './operations';

export const pointsFeature = {
  routes: {
    ViewScoreCenter: salesPage(24346, () => import('./PointsPage')),
    ViewScoreExplain: salesPage(24347, () => import('./PointsExplanationPage')),
  },
  operations: pointsOperations,
} satisfies SalesFeature;
