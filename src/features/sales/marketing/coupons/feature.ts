import type { SalesFeature } from '#/shell/sales/feature';
import { salesPage } from '#/shell/sales/salesPage';
import { couponOperations } from './operations';

export const couponsFeature = {
  routes: {
    ViewActivityList: salesPage(24445, () => import('./ActivityListPage')),
    ViewCouponList: salesPage(24446, () => import('./CouponListPage')),
    ViewCouponSend: salesPage(24447, () => import('./form/CouponFormPage')),
    ViewSearchProduct: salesPage(24448, () => import('./form/ClassChoicePage')),
    SearchCouponGoods: salesPage(24449, () => import('./form/GoodsSearchPage')),
    ManagerCoupon: salesPage(24450, () => import('./BudgetPage')),
    RechargeReport: salesPage(24451, () => import('./RechargesPage')),
  },
  operations: couponOperations,
} satisfies SalesFeature;
