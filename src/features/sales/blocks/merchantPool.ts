import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { FilteredList } from './merchantFilter/FilteredList';
import { filterTracer } from './merchantFilter/filterTrace';
import { blockOperations } from './operations';

const { getFilterListNew, getCompanyListNew } = callsOf(blockOperations);

/** Whose merchants a list holds: the salesperson's own, nobody's, or those whose needs nobody looks after. */
export const Pool = { private: 1, public: 3, needs: 5 } as const;

/** Which cards the gateway fills: for the private pool and the others, and for cities that look after needs. */
const templates = { 1: ['A', 'K'], 3: ['B', 'L'], 5: ['B', 'L'] };
/** The same for a manager who looks at a salesperson's private pool. */
const managerTemplates = ['F', 'K'];

interface Settings {
  worksWithoutPosition?: boolean;
  /** Whether the cards tell of needs; otherwise they do in cities that look after them. */
  isNeed?: boolean;
  /** The salesperson whose merchants a manager looks at, in place of the user. */
  salesId?: number | string;
}

/** A page's own list of the merchants of one pool. */
export function merchantPool(compType: 1 | 3 | 5, settings: Settings = {}) {
  const { worksWithoutPosition, isNeed, salesId } = settings;
  return new FilteredList<StoreCardData>({
    report: filter => filterTracer(filter, compType),
    worksWithoutPosition,
    idOf: ({ base_info }) => base_info?.assist_info?.company_id,
    loadMenu: () => getFilterListNew({ comp_type: compType }),
    async load({ offset, pageSize, params, point }) {
      const { block_ids, ...chosen } = params;
      const {
        companies: rows,
        total,
        privateSeaNum: own,
      } = await getCompanyListNew({
        ...chosen,
        comp_type: compType,
        offset,
        limit: pageSize,
        point,
        ...(salesId && { sales_id: salesId }),
        tpl_type: (salesId ? managerTemplates : templates[compType])[
          (isNeed ?? sessionInfo.app.isCompanyNeed) ? 1 : 0
        ],
        block_ids: compType === Pool.public ? { ...block_ids, task_types: [] } : block_ids,
        // Tasks belong to a salesperson's own merchants.
        ...(compType === Pool.public && { task_priority_visit: [], task_status: [], task_object_id: {} }),
      });
      return { rows, total, own };
    },
  });
}
