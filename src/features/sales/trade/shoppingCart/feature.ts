import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { shoppingCartOperations } from './operations';

export const shoppingCartFeature = {
  routes: {
    ViewShopingCartMerchantList: lazyPage(() => import('./CartMerchantListPage')),
    ViewShoppingCartList: lazyPage(() => import('./CartPage')),
  },
  operations: shoppingCartOperations,
} satisfies SalesFeature;
