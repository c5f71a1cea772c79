import { operation } from '#/shell/sales/operation';

type Amount = number | string;

/** What needs attention, and why. */
export interface Reminder {
  tips: string;
  reason: string;
}

interface CategoryShare {
  class_name: string;
  amount: Amount;
  proportion: Amount;
  range?: Amount;
}

export interface CompanyTypeShare {
  typename: string;
  nums: number;
  proportion: Amount;
  is_fall?: Amount;
  field_toast?: string;
}

export interface SoldGood {
  name: string;
  amount: Amount;
}

export interface AmountPoint {
  display_date: string;
  amount: Amount;
}

/** `amount` counts all merchants. */
export interface CompanyPoint extends AmountPoint {
  normal_amount?: Amount;
  vip_amount?: Amount;
}

export const salesFiguresOperations = {
  getCallTips: operation<{ list?: { list?: Reminder[] } }>(),
  getAmountTrend: operation<{ list?: AmountPoint[] }>(),
  getCategoryDistribution: operation<{ list?: { top?: CategoryShare[]; other?: CategoryShare[] } }>(),
  getTopSku: operation<{ list?: SoldGood[] }>(),
  getCompanyType: operation<{ list?: CompanyTypeShare[] }>(),
  getCompanyTrend: operation<{ list?: CompanyPoint[] }>(),
};
