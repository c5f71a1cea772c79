import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { type CardTemplate, cardTemplate } from './cardTemplate';
import { FilteredList } from './merchantFilter/FilteredList';
import { filterTracer, reset } from './merchantFilter/filterTrace';
import { blockOperations } from './operations';

const { getFilterListNew, getCompanyListNew } = callsOf(blockOperations);

/** Whose merchants a list holds: the salesperson's own, nobody's, or those whose needs nobody looks after. */
export const Pool = { private: 1, public: 3, needs: 5 } as const;

const cards: Record<1 | 3 | 5, CardTemplate> = { 1: 'A', 3: 'B', 5: 'B' };

interface Settings {
  worksWithoutPosition?: boolean;
  /** Whether the cards tell of needs; otherwise they do in cities that look after them. */
  isNeed?: boolean;
  /** The salesperson whose merchants a manager looks at, in place of the user. */
  salesId?: Id;
}

/** A page's own list of the merchants of one pool. */
export function merchantPool(compType: 1 | 3 | 5, settings: Settings = {}) {
  const { worksWithoutPosition, isNeed, salesId } = settings;
  return new FilteredList<StoreCardData>({
    report: filter => filterTracer(filter, salesId ? undefined : compType),
    reportReset: reset,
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
        tpl_type: cardTemplate(salesId ? 'F' : cards[compType], isNeed),
        block_ids: compType === Pool.public ? { ...block_ids, task_types: [] } : block_ids,
        // Tasks belong to a salesperson's own merchants.
        ...(compType === Pool.public && { task_priority_visit: [], task_status: [], task_object_id: {} }),
      });
      return { rows, total, own };
    },
  });
}
