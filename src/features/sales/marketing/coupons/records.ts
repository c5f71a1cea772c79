import type { Id } from '#/platform/navigation';
import type { Figure, Flag } from '#/platform/numbers';

/** Whether the store was found to be what it says it is. */
export interface StoreCheck {
  /** 1: it was. */
  status?: Id;
  status_name?: string;
  customer_phone?: string;
}

/** Whether the salesperson may send coupons to a merchant. */
export interface CouponRights {
  is_coupon_user?: Flag | boolean;
  /** 0: a merchant with risks, who gets none. */
  is_preferential?: Flag;
  company_risk?: Flag | boolean;
  company_real_check?: StoreCheck;
}

/** What was spent on coupons in a month. */
export interface CouponBudget {
  /** The budget, and what is left of it. */
  tmonth_full_price?: number;
  tmonth_sub_price?: number;
  tmonth_send_price?: number;
  tmonth_send_number?: number;
  tmonth_used_price?: number;
  tmonth_used_number?: number;
  /** How much of what was sent has been used, in percent of its worth and of the coupons. */
  tmonth_price_rate?: number;
  tmonth_number_rate?: number;
}

/** A merchant has put money into his account. */
export interface RechargeRecord {
  companyName?: string;
  company_id?: Id;
  recharge_level_name?: string;
  /** How it was paid. */
  trans_type_desc?: string;
  pay_amount?: Figure;
  time?: string;
}
