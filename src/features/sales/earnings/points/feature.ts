/*
 * Ties the route names of the two points pages to their lazily imported modules and to the
 * operations they call.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { pointsOperations } from './operations';

export const pointsFeature = {
  routes: {
    ViewScoreCenter: salesRoute(24346, () => import('./PointsPage')),
    ViewScoreExplain: salesRoute(24347, () => import('./PointsExplanationPage')),
  },
  operations: pointsOperations,
} satisfies SalesFeature;
