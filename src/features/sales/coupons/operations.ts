import { operation } from '#/shell/sales/operation';
import type { CouponRights } from './records';
import { offerOperations } from './shared/operations';
import type { CouponEntry } from './shared/records';

export const couponOperations = {
  ...offerOperations,
  /** The coupons that the salesperson has sent to all his merchants, as a list or by numbers. */
  getSaleCoupon: operation<CouponEntry[] | Record<string, CouponEntry>>({ loading: false }),
  checkCouponAuth: operation<CouponRights>({ loading: false }),
};
