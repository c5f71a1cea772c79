import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { recordsOf } from './areaPrices';
import { areaPricesOperations } from './operations';
import type { AreaRequest, SaleArea } from './records';

const { distGetAdjustList } = callsOf(areaPricesOperations);

/** An area's requests of one kind, which begin to load. */
export function requestsOf({ area_id, city_id }: SaleArea = {}, adjust_type: number) {
  const list = new PagedList<AreaRequest>({
    pageSize: 15,
    idOf: ({ id }) => id,
    load: async ({ pageNum, pageSize: pagesize }) => {
      // The service calls its first page 0 and the next one 2.
      const page = pageNum === 1 ? 0 : pageNum;
      return recordsOf(await distGetAdjustList({ area_id, city_id, adjust_type, page, pagesize }));
    },
  });
  list.refresh();
  return list;
}
