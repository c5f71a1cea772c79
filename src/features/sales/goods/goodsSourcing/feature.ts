import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { goodsSourcingOperations } from './operations';

export const goodsSourcingFeature = {
  routes: {
    DemandCommodityList: lazyPage(() => import('./RequestListPage')),
    DemandCommodityNew: lazyPage(() => import('./RequestFormPage')),
  },
  operations: goodsSourcingOperations,
} satisfies SalesFeature;
