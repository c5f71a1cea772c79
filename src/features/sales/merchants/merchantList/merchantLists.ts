import { callsOf } from '#/shell/sales/feature';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { FilteredList } from '../../blocks/merchantFilter/FilteredList';
import { merchantListOperations } from './operations';

const { getPoiListV3 } = callsOf(merchantListOperations);

export type Tab = 'private' | 'public' | 'clues';

/** Whose clues a list holds: everybody's, or those that the salesperson has added. */
export type ClueScope = 1 | 2;

/** Places near the salesperson that are no merchants yet. */
export const clueList = (filter_condition: ClueScope) =>
  new FilteredList<StoreCardData>({
    pageSize: 20,
    idOf: ({ base_info }) => base_info?.assist_info?.poi_id,
    async load({ offset, pageSize, point }) {
      const { companies, total } = await getPoiListV3({
        mode: 1,
        limit: pageSize,
        offset,
        point,
        sort_type: 1,
        sort_name: 5,
        filter_condition,
        tpl_type: 'C',
      });
      return { rows: companies, total };
    },
  });
