import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { couponOperations } from './operations';

export const couponsFeature = {
  routes: {
    ViewActivityList: lazyPage(() => import('./ActivityListPage')),
    ViewCouponList: lazyPage(() => import('./CouponListPage')),
    ViewCouponSend: lazyPage(() => import('./form/CouponFormPage')),
    ViewSearchProduct: lazyPage(() => import('./form/ClassChoicePage')),
    SearchCouponGoods: lazyPage(() => import('./form/GoodsSearchPage')),
    ManagerCoupon: lazyPage(() => import('./BudgetPage')),
    RechargeReport: lazyPage(() => import('./RechargesPage')),
  },
  operations: couponOperations,
} satisfies SalesFeature;
