import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import { goodsSourcingOperations } from '../operations';

const { getCommodityHistory } = callsOf(goodsSourcingOperations);

interface Query {
  /** Without it the requests for all merchants count. */
  companyId?: Id;
  pageNum?: number;
  pageSize?: number;
}

/** The goods that the salesperson has asked for in merchants' names. */
export async function requestHistory({ companyId, pageNum = 1, pageSize = 10 }: Query) {
  const { items = [] } = await getCommodityHistory({
    claimer_id: companyId || undefined,
    creater_id: sessionInfo.app.sales_id,
    page_size: pageSize,
    current_page: pageNum,
  });
  return items;
}
