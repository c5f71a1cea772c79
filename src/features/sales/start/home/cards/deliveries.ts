import { storage } from '#/platform/storage';
import { sessionInfo } from '#/shell/sales/session';
import { dayText } from '#/ui/common/calendar/dates';

const key = 'LAST_DELIVER_COUNT';

interface SeenCount {
  date: string;
  count: number;
  sales_id?: unknown;
}

/** How many deliveries the salesperson has today, and how many of them he sees for the first time. */
export async function countDeliveries(value: unknown) {
  const count = Number(value) || 0;
  const today: SeenCount = { date: dayText(), count, sales_id: sessionInfo.app.sales_id };
  const seen = await storage.load<SeenCount>({ key }).catch(() => undefined);
  const isSameDay = seen?.date === today.date && seen.sales_id === today.sales_id;
  if (!isSameDay || seen.count !== count) await storage.save({ key, data: today });
  return { count, added: isSameDay ? count - seen.count : 0 };
}
