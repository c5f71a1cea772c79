import { lazyPage } from '#/shell/common/lazyPage';
import type { SalesFeature } from '#/shell/sales/feature';
import { couponOperations } from './operations';

export const couponsFeature = {
  routes: {
    ViewActivityList: lazyPage(() => import('./ActivityListPage')),
    ViewCouponList: lazyPage(() => import('./CouponListPage')),
  },
  stores: {},
  actions: {},
  operations: couponOperations,
} satisfies SalesFeature;
