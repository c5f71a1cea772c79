import { useContext, useEffect } from 'react';
import { CurrentPage } from '#/platform/navigation';
import { storage } from '#/platform/storage';
import { reportFault } from '#/shell/common/reportFault';
import { sessionInfo } from '#/shell/sales/session';
import { dayText } from '#/ui/common/calendar/dates';

const key = 'LAST_DELIVER_COUNT';

interface SeenCount {
  date: string;
  count: number;
  sales_id?: unknown;
}

const seenNow = (count: number): SeenCount => ({
  date: dayText(),
  count,
  sales_id: sessionInfo.app.sales_id,
});

/** How many deliveries the salesperson has today, and how many of them he hasn't seen yet. */
export async function countDeliveries(value: unknown) {
  const now = seenNow(Number(value) || 0);
  const seen = await storage.load<SeenCount>({ key }).catch(() => undefined);
  const isSameDay = seen?.date === now.date && seen.sales_id === now.sales_id;
  return { count: now.count, added: isSameDay ? now.count - seen.count : 0 };
}

export const sawDeliveries = (count: number) => storage.save({ key, data: seenNow(count) });

/** Remembers what shows as seen. What came while another page lay above is so once the user leaves. */
export function useSeenDeliveries(today: { count: number } | undefined) {
  const page = useContext(CurrentPage);
  useEffect(() => {
    if (!today || !page) return undefined;
    const see = () => void sawDeliveries(today.count).catch(reportFault);
    if (page.isFocused()) see();
    return page.addListener('blur', see);
  }, [today, page]);
}
