import { operation } from '#/shell/sales/operation';
import type { CouponRights } from '../records';
import type { ActivityRecord, CouponEntry } from './records';

const section = { loading: false };

/** The coupons of a merchant by their state, and the activities that he can take part in. */
export const offerOperations = {
  queryCompanyCouponList: operation<{ list?: CouponEntry[]; total?: number }>({
    ...section,
    asSalesperson: true,
  }),
  getCompanyCoupon: operation<CouponEntry[]>({ ...section, asSalesperson: true }),
  checkCouponAuth: operation<CouponRights>(section),
  getCompanyAct: operation<{ activity_tag?: ActivityRecord[] }>({ ...section, asSalesperson: true }),
};
