import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';

/** What a merchant ordered on a day, or in a week or month. */
interface OrderPoint {
  display_date: string;
  amount: Id;
  sku_nums: Id;
}

/** The share that a category has in what he ordered. */
interface ClassShare {
  class1_id: Id;
  class1_name: string;
  /** In percent. */
  class_ratio: Id;
  current_amount: Id;
  /** Against the period before: 1 more, 2 less. */
  range?: Id;
}

export interface BoughtGoods {
  sku_id: Id;
  /** How often he bought them this month. */
  sku_days?: number;
  ssu_list?: { ssu_name?: string; curr_ssu_price?: Id; range?: Id }[];
}

/** Goods are grouped by when they were bought. */
interface GoodsGroup {
  id: number;
  name: string;
}

interface GoodsCounts {
  curr_month_dis_sku_nums?: number;
  curr_month_dis_non_sku_nums?: number;
  curr_month_dis_new_sku_nums?: number;
}

interface OfMerchant {
  comp_id: Id;
}

/** Orders by day (1), week (2) or month (3); shares of categories in 7 days (1) or 30 (2). */
export interface TrendQuery extends Partial<OfMerchant> {
  filter_type: number;
}

const quiet = { loading: false };

export const tradingTrendOperations = {
  getOrderTrend: operation<{ list?: OrderPoint[] }, TrendQuery>(),
  getClassPie: operation<{ list?: ClassShare[] }, TrendQuery>({ asSalesperson: true }),
  getSkuCount: operation<GoodsCounts, OfMerchant>(quiet),
  getSKUFilterMenu: operation<{ calendar?: GoodsGroup[] }, OfMerchant>(),
  getSkuList: operation<
    { sku_list?: BoughtGoods[] },
    OfMerchant & { page: number; size: number; filter_type: number }
  >(quiet),
};
