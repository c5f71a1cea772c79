import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { CouponForm, CouponGoods } from './form/CouponForm';
import type { CouponBudget, RechargeRecord } from './records';
import { type CouponQuery, offerOperations } from './shared/operations';
import type { CouponEntry } from './shared/records';

export interface CouponOption {
  key: number | string;
  /** What it is called. */
  value: string;
}

/** A class of goods, with those of the second level below those of the first. */
export interface GoodsClass {
  id: Id;
  name?: string;
  parent_id?: Id;
  children?: GoodsClass[];
}

export const couponOperations = {
  ...offerOperations,
  /** The coupons that the salesperson has sent to all his merchants, as a list or by numbers. */
  getSaleCoupon: operation<CouponEntry[] | Record<string, CouponEntry>, CouponQuery>({ loading: false }),

  /** Where a coupon can be used, and how orders are paid that it is used for. */
  getCouponConfig: operation<{ pay_way?: CouponOption[]; platform?: CouponOption[] }, void>({
    loading: false,
  }),
  getGoodsClassList: operation<GoodsClass[], void>({ loading: false }),
  searchProductNew: operation<CouponGoods[], { company_id: Id; keyword: string; platform: 'ios' }>({
    loading: false,
  }),
  /** `code` 1: the coupon has been made. */
  createCoupon: operation<{ code?: number | string; msg?: string }, CouponForm>({
    accepts: ({ code }) => Number(code) === 1,
    once: ['companyId', 'ssuId', 'sale_class_ids'],
  }),

  getLeaderCalculate: operation<CouponBudget, { date: string }>(),
  getPayListByBdId: operation<{ rechargList?: RechargeRecord[] }, { page: number }>({ loading: false }),
  /** Makes a recharge count for the salesperson. */
  getPayInfoByRechargeId: operation<unknown, { pay_order_no: string }>({ once: ['pay_order_no'] }),
};
