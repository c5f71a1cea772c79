import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { merchantDetailOperations } from '../operations';

const { getRecordList } = callsOf(merchantDetailOperations);

/** The newest visits to a merchant, or to a place that may become one. */
export async function newestVisits(comp_id: Id, isPoi: boolean) {
  const query = { comp_id, offset: 0, limit: 10, is_poi: isPoi ? 1 : 0 };
  const { record_list = [] } = await getRecordList(query);
  return record_list;
}
