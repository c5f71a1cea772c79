/*
 * Ties the route names of the coupon and recharge pages to the pages themselves, and hands over
 * the operations that they call. Each page sits behind a function with a dynamic import, so its
 * code isn't loaded before that function runs.
 */
import type { SalesFeature } from '#/shell/sales/feature';
import { salesRoute } from '#/shell/sales/salesRoute';
import { couponOperations } from './operations';

export const couponsFeature = {
  routes: {
    ViewActivityList: salesRoute(24445, () => import('./ActivityListPage')),
    ViewCouponList: salesRoute(24446, () => import('./CouponListPage')),
    ViewCouponSend: salesRoute(24447, () => import('./form/CouponFormPage')),
    ViewSearchProduct: salesRoute(24448, () => import('./form/ClassChoicePage')),
    SearchCouponGoods: salesRoute(24449, () => import('./form/GoodsSearchPage')),
    ManagerCoupon: salesRoute(24450, () => import('./BudgetPage')),
    RechargeReport: salesRoute(24451, () => import('./RechargesPage')),
  },
  operations: couponOperations,
} satisfies SalesFeature;
