import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { FilteredList } from '../../blocks/merchantFilter/FilteredList';
import { filterTracer, reset } from '../../blocks/merchantFilter/filterTrace';
import { blockOperations, type MerchantRecord } from '../../blocks/operations';
import type { SalespersonRecord } from '../../blocks/salespeople/operations';
import { merchantPoolsOperations } from './operations';
import { fromSeaMenu } from './seaMenu';

const { getCompanyList } = callsOf(blockOperations);
const { getFilterMenuBySeaType, getBdListForAssign } = callsOf(merchantPoolsOperations);

/** The merchants of nobody as older cards show them, with the menus that belong to these. */
export const publicSea = () =>
  new FilteredList<MerchantRecord>({
    worksWithoutPosition: true,
    report: filter => filterTracer(filter),
    reportReset: reset,
    idOf: ({ id }) => id,
    loadMenu: async () => fromSeaMenu(await getFilterMenuBySeaType({ comp_type: 3, is_new: 1 })),
    async load({ offset, pageSize: limit, params }) {
      const { block_ids, filter, sort } = params;
      const { companies: rows, total } = await getCompanyList({
        offset,
        limit,
        comp_type: 3,
        filter: { ...block_ids, ...filter },
        sort_name: sort.sort_id,
        sort_type: sort.sort_type,
      });
      return { rows, total };
    },
  });

/** The salespeople who can get merchants, each with how full his own pool is, and the most that anyone may have. */
export const assignees = () =>
  new PagedList<SalespersonRecord, undefined, number>({
    end: 'first answer',
    async load() {
      const { list = [], maxNum } = await getBdListForAssign();
      const rows = list.map(({ private_count = 0, max_private_count = 0, ...person }) => ({
        ...person,
        org_name: `${private_count}/${max_private_count}`,
      }));
      return { rows, rest: maxNum };
    },
  });
