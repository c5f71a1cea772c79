import { operation } from '#/shell/sales/operation';
import type { DayGoods, DayMarks, Need, NeedFigures } from './records';

export const orderCalendarOperations = {
  /** The categories of goods that salespeople look after. */
  getNeedList: operation<{ need_list?: Need[] }>(),
  getNeedDataBlock: operation<NeedFigures>({ loading: false }),
  getOrderListByDay: operation<DayGoods>({ loading: false }),
  /** Without any orders, `rows` is a list. */
  getOrderCalendar: operation<{ rows?: DayMarks | [] }>({ loading: false }),
};
