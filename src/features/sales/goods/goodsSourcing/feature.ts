import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { goodsSourcingOperations } from './operations';

export const goodsSourcingFeature = {
  routes: {
    DemandCommodityList: salesRoute(24430, () => import('./RequestListPage')),
    ViewDemandGoods: salesRoute(24751, () => import('./DemandGoodsPage')),
    DemandCommodityNew: salesRoute(24431, () => import('./RequestFormPage')),
  },
  operations: goodsSourcingOperations,
} satisfies SalesFeature;
