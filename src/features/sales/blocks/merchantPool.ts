import type { StoreCardData } from '#/common-components/cards/Store';
import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import { FilteredList } from './merchantFilter/FilteredList';
import { blockOperations } from './operations';

const { getFilterListNew, getCompanyListNew } = callsOf(blockOperations);

/** Whose merchants a list holds. */
export const Pool = { private: 1, public: 3 } as const;

/** Which cards the gateway fills: for the private pool and the others, and for cities that look after needs. */
const templates = { 1: ['A', 'K'], 3: ['B', 'L'] };

interface Settings {
  worksWithoutPosition?: boolean;
  /** Takes over how many merchants are the salesperson's own. */
  onAnswer?: (privateSeaNum: number) => void;
}

/** A page's own list of the merchants of one pool. */
export function merchantPool(compType: 1 | 3, { worksWithoutPosition, onAnswer }: Settings = {}) {
  return new FilteredList<StoreCardData>({
    pool: compType,
    worksWithoutPosition,
    idOf: ({ base_info }) => base_info?.assist_info?.company_id,
    loadMenu: () => getFilterListNew({ comp_type: compType }),
    async load({ offset, pageSize, params, point }) {
      const { block_ids, ...chosen } = params;
      const { companies, total, privateSeaNum } = await getCompanyListNew({
        ...chosen,
        comp_type: compType,
        offset,
        limit: pageSize,
        point,
        tpl_type: templates[compType][sessionInfo.app.isCompanyNeed ? 1 : 0],
        block_ids: compType === Pool.public ? { ...block_ids, task_types: [] } : block_ids,
        // Tasks belong to a salesperson's own merchants.
        ...(compType === Pool.public && { task_priority_visit: [], task_status: [], task_object_id: {} }),
      });
      return { rows: companies, total, apply: () => onAnswer?.(privateSeaNum ?? 0) };
    },
  });
}
