import type { CouponRecord } from '#/features/sales/blocks/coupons/records';
import { operation } from '#/shell/sales/operation';
import type { ActivityRecord, DemandGoods } from './records';

const section = { loading: false };

/** What a merchant is offered: goods that he may need, coupons and activities. */
export const offerOperations = {
  /** Whether goods are recommended to the merchant, and what he was said to be. */
  getRecomendMenu: operation<{ is_show?: number | string; main_types?: { name?: string }[] }>(section),
  getRecommondTop3Item: operation<DemandGoods[]>(section),
  queryCompanyCouponList: operation<{ list?: { coupon_info?: CouponRecord }[]; total?: number }>(section),
  getCompanyCoupon: operation<{ list?: { coupon_info?: CouponRecord }[] }>(section),
  getCompanyAct: operation<{ activity_tag?: ActivityRecord[] }>(section),
};
