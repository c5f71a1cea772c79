/*
 * Registers the pages and service operations for prices in sale areas. Each page is imported
 * through a function. Those shared with other price changes get `areaPrices` along, which makes
 * them work for areas.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { areaPrices } from './areaPrices';
import { areaPricesOperations } from './operations';

/**
 * The pages that receive this are the five that `areaPrices.routes` names, so a route renamed
 * below has to be renamed there too.
 */
const forAreas = { pricesOf: areaPrices };

export const areaPricesFeature = {
  routes: {
    ViewDistrictPriceAdjust: salesRoute(24412, () => import('./AreaRequestsPage')),
    ViewDistPriceAdjustDetail: salesRoute(24413, () => import('./RequestDetailPage')),
    ViewDistPriceAdjustList: salesRoute(24414, () => import('../priceAdjust/shared/ChoicePage'), forAreas),
    ViewDistPriceSearchList: salesRoute(24415, () => import('../priceAdjust/shared/SearchPage'), forAreas),
    ViewDistPriceAdjustEdit: salesRoute(24416, () => import('./RequestPage'), forAreas),
    ViewDistBatchTurnUp: salesRoute(24417, () => import('../priceAdjust/shared/BatchPage'), forAreas),
    ViewDistAddSearch: salesRoute(24418, () => import('../priceAdjust/shared/AdditionPage'), forAreas),
  },
  operations: areaPricesOperations,
} satisfies SalesFeature;
