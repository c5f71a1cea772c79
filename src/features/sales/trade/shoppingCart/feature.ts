import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { shoppingCartOperations } from './operations';

export const shoppingCartFeature = {
  routes: {
    ViewShopingCartMerchantList: salesRoute(24592, () => import('./CartMerchantListPage')),
    ViewShoppingCartList: salesRoute(24593, () => import('./CartPage')),
  },
  operations: shoppingCartOperations,
} satisfies SalesFeature;
