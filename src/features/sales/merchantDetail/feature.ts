/*
 * Registers the two lazily loaded pages of the merchant detail and gathers the service operations
 * of six areas in one map. The areas share one set of names: if two used the same one, the later
 * spread would silently replace the earlier.
 */
import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { offerOperations } from './cards/operations';
import { dropProtectOperations } from './dropProtect/operations';
import { lockPriceOperations } from './lockPrice/operations';
import { merchantDetailOperations } from './operations';
import { orderAnalysisOperations } from './orderAnalysis/operations';
import { stewardOperations } from './stewards/operations';

export const merchantDetailFeature = {
  routes: {
    ViewNewStoreDetail: lazyPage(() => import('./NewStoreDetailPage')),
    ViewNewCategory: lazyPage(() => import('./NewCategoryPage')),
  },
  stores: {},
  actions: {},
  operations: {
    ...merchantDetailOperations,
    ...offerOperations,
    ...orderAnalysisOperations,
    ...stewardOperations,
    ...lockPriceOperations,
    ...dropProtectOperations,
  },
} satisfies SalesFeature;
