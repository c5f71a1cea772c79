import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { pricePages } from '../priceAdjust/shared/pricePages';
import { areaPrices } from './areaPrices';
import { areaPricesOperations } from './operations';

const areaPage = pricePages(areaPrices);

export const areaPricesFeature = {
  routes: {
    ViewDistrictPriceAdjust: lazyPage(() => import('./AreaRequestsPage')),
    ViewDistPriceAdjustDetail: lazyPage(() => import('./RequestDetailPage')),
    ViewDistPriceAdjustList: areaPage(() => import('../priceAdjust/shared/ChoicePage')),
    ViewDistPriceSearchList: areaPage(() => import('../priceAdjust/shared/SearchPage')),
    ViewDistPriceAdjustEdit: areaPage(() => import('./RequestPage')),
    ViewDistBatchTurnUp: areaPage(() => import('../priceAdjust/shared/BatchPage')),
    ViewDistAddSearch: areaPage(() => import('../priceAdjust/shared/AdditionPage')),
  },
  stores: {},
  actions: {},
  operations: areaPricesOperations,
} satisfies SalesFeature;
