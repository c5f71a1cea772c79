import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { DayGoods, DayMarks, Need, NeedFigures } from './records';

interface NeedKeys {
  company_id: Id;
  need_id: Id;
}

export const orderCalendarOperations = {
  /** The categories of goods that salespeople look after. */
  getNeedList: operation<{ need_list?: Need[] }, void>(),
  getNeedDataBlock: operation<NeedFigures, NeedKeys>({ loading: false }),
  getOrderListByDay: operation<DayGoods, NeedKeys & { date: string }>({ loading: false }),
  /** Without any orders, `rows` is a list. */
  getOrderCalendar: operation<{ rows?: DayMarks | [] }, NeedKeys & { month_type: 0 | 1 }>({ loading: false }),
};
