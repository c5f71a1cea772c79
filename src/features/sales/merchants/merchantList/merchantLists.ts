import { callsOf } from '#/shell/sales/feature';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import { FilteredList } from '../../blocks/merchantFilter/FilteredList';
import { type FilterMenuRecord, filterMaker } from '../../blocks/merchantFilter/menus';
import { type ClueScope, merchantListOperations } from './operations';

const { getPoiListV3, getPoiFilterMenu } = callsOf(merchantListOperations);

export type Tab = 'private' | 'public' | 'clues';

/** The orders that clues can be put into. */
export async function clueMenu(): Promise<FilterMenuRecord> {
  const field = (await getPoiFilterMenu()).map(filterMaker);
  const usual = field.findLast(({ is_default }) => Number(is_default)) ?? field[0];
  return { sort: { field, default_value: usual?.value, default_direction: 1 } };
}

/** Places near the salesperson that are no merchants yet; the nearest first, unless the page brings the menu. */
export const clueList = (filter_condition: ClueScope, loadMenu?: typeof clueMenu) =>
  new FilteredList<StoreCardData>({
    loadMenu,
    pageSize: 20,
    idOf: ({ base_info }) => base_info?.assist_info?.poi_id,
    async load({ offset, pageSize, point, params }) {
      const { sort_id: sort_name = 5, sort_type = 1 } = params.sort;
      const { companies, total } = await getPoiListV3({
        mode: 1,
        limit: pageSize,
        offset,
        point,
        sort_type,
        sort_name,
        filter_condition,
        tpl_type: 'C',
      });
      return { rows: companies, total };
    },
  });
