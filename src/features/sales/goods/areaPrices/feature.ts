import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { areaPrices } from './areaPrices';
import { areaPricesOperations } from './operations';

const forAreas = { pricesOf: areaPrices };

export const areaPricesFeature = {
  routes: {
    ViewDistrictPriceAdjust: lazyPage(() => import('./AreaRequestsPage')),
    ViewDistPriceAdjustDetail: lazyPage(() => import('./RequestDetailPage')),
    ViewDistPriceAdjustList: lazyPage(() => import('../priceAdjust/shared/ChoicePage'), forAreas),
    ViewDistPriceSearchList: lazyPage(() => import('../priceAdjust/shared/SearchPage'), forAreas),
    ViewDistPriceAdjustEdit: lazyPage(() => import('./RequestPage'), forAreas),
    ViewDistBatchTurnUp: lazyPage(() => import('../priceAdjust/shared/BatchPage'), forAreas),
    ViewDistAddSearch: lazyPage(() => import('../priceAdjust/shared/AdditionPage'), forAreas),
  },
  operations: areaPricesOperations,
} satisfies SalesFeature;
