import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { clueOperations } from './operations';

export const cluesFeature = {
  routes: {
    ViewAddClues: salesPage(24693, () => import('./newClue/NewCluePage')),
    OpenStore: salesPage(24690, () => import('./CluePage')),
    ViewVisitPoiList: salesPage(24691, () => import('./ClueVisitsPage')),
  },
  operations: clueOperations,
} satisfies SalesFeature;
