import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { goodsSourcingOperations } from './operations';

export const goodsSourcingFeature = {
  routes: {
    DemandCommodityList: salesPage(24430, () => import('./RequestListPage')),
    DemandCommodityNew: salesPage(24431, () => import('./RequestFormPage')),
  },
  operations: goodsSourcingOperations,
} satisfies SalesFeature;
