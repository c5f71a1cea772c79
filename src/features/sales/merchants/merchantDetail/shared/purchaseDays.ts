/*
 * Fetches the calendar of one SKU for one merchant, and reads single days out of it. Each month is
 * a number whose bits stand for its days.
 */
import type { Dayjs } from 'dayjs';
import dayjs from 'dayjs';
import { callsOf } from '#/shell/sales/feature';
import { orderAnalysisOperations } from '../orderAnalysis/operations';
import type { GoodsCalendar } from '../orderAnalysis/records';

const { getSkuCalendarList } = callsOf(orderAnalysisOperations);

/** The days on which a merchant bought goods, in this month and the last one. */
export async function purchaseDays(comp_id: number | string, skuId: number | string): Promise<GoodsCalendar> {
  const { sku_list } = await getSkuCalendarList({ comp_id, sku_ids: [skuId] });
  return sku_list?.[0]?.order_calendar ?? {};
}

export function isPurchaseDay(day: Dayjs, { current_month, last_month }: GoodsCalendar) {
  // A day outside the current month is looked up in `last_month`, so only days of these two months
  // get a meaningful answer.
  const { calendar_value } = (day.isSame(dayjs(), 'month') ? current_month : last_month) ?? {};
  // Bit 0 is the 1st: a value of 5 (binary 101) marks the 1st and the 3rd. The 31st uses bit 30,
  // within the 32 bits of `&`.
  return (Number(calendar_value ?? 0) & (1 << (day.date() - 1))) !== 0;
}
