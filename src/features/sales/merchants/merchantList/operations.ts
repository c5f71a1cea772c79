import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { Point } from '#/shell/sales/position';
import type { StoreCardData } from '#/ui/sales/cards/Store/records';
import type { SortField } from '../../blocks/merchantFilter/menus';

/** Whose clues a list holds: everybody's, or those that the salesperson has added. */
export type ClueScope = 1 | 2;

export const merchantListOperations = {
  /** What clues can be sorted by; their directions are known. */
  getPoiFilterMenu: operation<SortField[], void>(),
  /** Places that are no merchants yet. */
  getPoiListV3: operation<
    { companies?: StoreCardData[]; total?: number },
    {
      mode: 1;
      limit: number;
      offset: number;
      point: Point;
      sort_type: number;
      sort_name: Id;
      filter_condition: ClueScope;
      tpl_type: 'C';
    }
  >({ loading: false }),
  /** The merchant whose visit is under way; 0 when none is. */
  getVisitStatus: operation<{ company_id?: number }, void>({ loading: false }),
};
