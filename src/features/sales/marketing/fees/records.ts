import type { Id } from '#/platform/navigation';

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
  remaind_money?: Id;
  total_money?: Id;
  used_money?: Id;
  /** How often prices were adjusted, or how many coupons were sent. */
  count?: Id;
}

export interface FundMonth {
  /** Begins with year and month: "202612". */
  time_key: Id;
  adjust_money?: Id;
  adjust_money_real?: Id;
  adjust_num?: Id;
  coupon_money?: Id;
  coupon_money_real?: Id;
  coupon_num?: Id;
}

/** What was spent on a merchant. */
export interface Expense {
  company_id: Id;
  company_name?: string;
  show_time?: string;
  money?: Id;
}
