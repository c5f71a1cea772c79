import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { shoppingCartOperations } from './operations';

export const shoppingCartFeature = {
  routes: {
    ViewShopingCartMerchantList: salesPage(24592, () => import('./CartMerchantListPage')),
    ViewShoppingCartList: salesPage(24593, () => import('./CartPage')),
  },
  operations: shoppingCartOperations,
} satisfies SalesFeature;
