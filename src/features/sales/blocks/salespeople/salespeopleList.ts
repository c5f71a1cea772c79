import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { type SalespersonRecord, salespeopleOperations } from './operations';

const { searchSaler, getNeedBdList } = callsOf(salespeopleOperations);

interface Settings {
  /** Those who could look after these merchants. */
  companyIds?: readonly (number | string)[];
  /** In a city that looks after needs. */
  isNeed?: boolean;
}

/** Salespeople whose names hold the keyword that the list shows; all of them for an empty one. */
export function salespeopleList({ companyIds, isNeed }: Settings = {}) {
  const find = isNeed ? getNeedBdList : searchSaler;
  return new PagedList<SalespersonRecord, string>({
    pageSize: 15,
    idOf: ({ bd_id, position_id }) => `${bd_id}/${position_id}`,
    load: ({ offset, pageNum, pageSize }, keywords) =>
      find({
        company_ids: companyIds,
        keywords,
        limit: pageSize,
        offset,
        page: pageNum,
        page_size: pageSize,
      }),
  });
}
