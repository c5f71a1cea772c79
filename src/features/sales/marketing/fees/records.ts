import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';

/** What the money goes into: adjusted prices or coupons. */
export type FeeKind = 'adjust' | 'coupon';

export interface FeeFilter {
  key: string;
  desc?: string;
}

export interface KindConfig {
  second_html?: FeeKind;
  second_filter_itmes?: FeeFilter[];
}

/** The money of the current period. */
export interface CurrentFund {
  remaind_money?: Figure;
  total_money?: Figure;
  used_money?: Figure;
  /** How often prices were adjusted, or how many coupons were sent. */
  count?: Figure;
}

export interface FundMonth {
  /** Begins with year and month: "202612". */
  time_key: Id;
  adjust_money?: Figure;
  adjust_money_real?: Figure;
  adjust_num?: Figure;
  coupon_money?: Figure;
  coupon_money_real?: Figure;
  coupon_num?: Figure;
}

/** What was spent on a merchant. */
export interface Expense {
  company_id: Id;
  company_name?: string;
  show_time?: string;
  money?: Figure;
}
