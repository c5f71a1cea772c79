import { operation } from '#/shell/sales/operation';
import type { Subject } from './FiguresPage';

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
  amount?: Amount;
}

/** `amount` counts all merchants. */
export interface CompanyPoint extends AmountPoint {
  normal_amount?: Amount;
  vip_amount?: Amount;
}

/** Days in eight digits. */
interface Period extends Subject {
  startDate: string;
  endDate: string;
}

interface Compared extends Period {
  /** 1 compares with the week before, 0 with the day before. */
  is_week: number;
}

export const salesFiguresOperations = {
  getCallTips: operation<{ list?: { list?: Reminder[] } }, Compared>(),
  getAmountTrend: operation<{ list?: AmountPoint[] }, Subject & { datekey: string; is_week: number }>(),
  getCategoryDistribution: operation<
    { list?: { top?: CategoryShare[]; other?: CategoryShare[] } },
    Compared
  >(),
  getTopSku: operation<{ list?: SoldGood[] }, Compared>(),
  getCompanyType: operation<{ list?: CompanyTypeShare[] }, Period>(),
  getCompanyTrend: operation<{ list?: CompanyPoint[] }, Compared>(),
};
