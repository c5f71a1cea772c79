import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { CouponRights } from '../records';
import type { ActivityRecord, CouponEntry } from './records';

export interface CouponQuery {
  couponStatus: number;
  pageNum: number;
  pageSize: number;
}

interface OfMerchant {
  companyId?: Id;
}

const section = { loading: false };

/** The coupons of a merchant by their state, and the activities that he can take part in. */
export const offerOperations = {
  queryCompanyCouponList: operation<{ list?: CouponEntry[]; total?: number }, OfMerchant & CouponQuery>({
    ...section,
    asSalesperson: true,
  }),
  getCompanyCoupon: operation<CouponEntry[], OfMerchant & CouponQuery>({ ...section, asSalesperson: true }),
  checkCouponAuth: operation<CouponRights, OfMerchant>(section),
  getCompanyAct: operation<{ activity_tag?: ActivityRecord[] }, OfMerchant & { activity_type?: Id }>({
    ...section,
    asSalesperson: true,
  }),
};
