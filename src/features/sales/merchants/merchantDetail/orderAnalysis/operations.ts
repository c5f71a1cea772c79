import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { NewOpenCategory } from '../shared/records';
import type { AnalysisGoods, AnalysisPeriod, GoodsCalendar, GoodsCounts, TrendPoint } from './records';

/** What a merchant buys, when and how often. */
export const orderAnalysisOperations = {
  getStoreTrending: operation<TrendPoint[], AnalysisPeriod & { company_id: Id }>(),
  getSkuListNew: operation<
    { sku_list?: AnalysisGoods[] },
    /** `filter_type` 1 goods that he bought, 2 for the first time, 3 that he didn't buy. */
    AnalysisPeriod & { comp_id: Id; filter_type: number; page: number; size: number }
  >({ loading: false }),
  getSkuCountNew: operation<GoodsCounts, AnalysisPeriod & { comp_id: Id }>({ loading: false }),
  getSkuCalendarList: operation<
    { sku_list?: { order_calendar?: GoodsCalendar }[] },
    { comp_id: Id; sku_ids: Id[] }
  >(),
  /** When he became the salesperson's own, in seconds. */
  getClaimOpTime: operation<{ op_time?: number | string }, { comp_id: Id }>({ loading: false }),
  /** How far a category that he begins to buy has come. */
  getNewOpenDetail: operation<NewOpenCategory, { company_id: Id; class_type?: Id }>(),
};
