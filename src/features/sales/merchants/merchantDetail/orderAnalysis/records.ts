import type { Id } from '#/platform/navigation';

/** The days that figures are about. */
export interface AnalysisPeriod {
  /** The last one, as "YYYYMMDD". */
  date_key: string;
  /** 1 a day, 2 a week, 3 a month. */
  date_type: number;
}

/** What he ordered on a day, or in a week or month that ends with it; texts with commas between the thousands. */
export interface TrendPoint {
  date_key: Id;
  amount?: string;
  dis_class1_num?: string;
  order_days?: string;
}

/** Goods that he bought, or didn't, in the period. */
export interface AnalysisGoods {
  sku_id: number | string;
  sku_name?: string;
  sku_pic?: string;
  sku_days?: number;
}

export interface GoodsCounts {
  ordered_sku_nums?: number;
  ordered_new_sku_nums?: number;
  ordered_non_sku_nums?: number;
}

/** On which days of a month he bought something: bit 0 of the number is the first day. */
interface MonthCalendar {
  calendar_value?: number | string;
}

export interface GoodsCalendar {
  current_month?: MonthCalendar;
  last_month?: MonthCalendar;
}
