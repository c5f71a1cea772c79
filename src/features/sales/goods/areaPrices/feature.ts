import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { areaPrices } from './areaPrices';
import { areaPricesOperations } from './operations';

const forAreas = { pricesOf: areaPrices };

export const areaPricesFeature = {
  routes: {
    ViewDistrictPriceAdjust: salesPage(24412, () => import('./AreaRequestsPage')),
    ViewDistPriceAdjustDetail: salesPage(24413, () => import('./RequestDetailPage')),
    ViewDistPriceAdjustList: salesPage(24414, () => import('../priceAdjust/shared/ChoicePage'), forAreas),
    ViewDistPriceSearchList: salesPage(24415, () => import('../priceAdjust/shared/SearchPage'), forAreas),
    ViewDistPriceAdjustEdit: salesPage(24416, () => import('./RequestPage'), forAreas),
    ViewDistBatchTurnUp: salesPage(24417, () => import('../priceAdjust/shared/BatchPage'), forAreas),
    ViewDistAddSearch: salesPage(24418, () => import('../priceAdjust/shared/AdditionPage'), forAreas),
  },
  operations: areaPricesOperations,
} satisfies SalesFeature;
