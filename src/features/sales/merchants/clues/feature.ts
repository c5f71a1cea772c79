import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { clueOperations } from './operations';

export const cluesFeature = {
  routes: {
    ViewAddClues: salesRoute(24693, () => import('./newClue/NewCluePage')),
    OpenStore: salesRoute(24690, () => import('./CluePage')),
    ViewVisitPoiList: salesRoute(24691, () => import('./ClueVisitsPage')),
  },
  operations: clueOperations,
} satisfies SalesFeature;
