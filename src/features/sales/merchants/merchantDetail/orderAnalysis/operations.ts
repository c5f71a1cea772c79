import { operation } from '#/shell/sales/operation';
import type { AnalysisGoods, GoodsCalendar, GoodsCounts, TrendPoint } from './records';

/** What a merchant buys, when and how often. */
export const orderAnalysisOperations = {
  getStoreTrending: operation<TrendPoint[]>(),
  getSkuListNew: operation<{ sku_list?: AnalysisGoods[] }>({ loading: false }),
  getSkuCountNew: operation<GoodsCounts>({ loading: false }),
  getSkuCalendarList: operation<{ sku_list?: { order_calendar?: GoodsCalendar }[] }>(),
  /** When he became the salesperson's own, in seconds. */
  getClaimOpTime: operation<{ op_time?: number | string }>({ loading: false }),
  /** How far a category that he begins to buy has come. */
  getNewOpenDetail: operation<Record<string, unknown>>(),
};
