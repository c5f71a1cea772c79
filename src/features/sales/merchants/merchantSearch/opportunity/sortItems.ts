import { filterMaker } from '#/features/sales/blocks/merchantFilter/menus';
import { callsOf } from '#/shell/sales/feature';
import { opportunityOperations } from './operations';

const { getOpportunitySort } = callsOf(opportunityOperations);

/** What the list can be sorted by, each with its two directions. */
export type SortItem = ReturnType<typeof filterMaker>;

/** The places of a sort item and of its direction. */
export type Sort = readonly [item: number, direction: number];

export async function loadSortItems() {
  const { sort = [] } = await getOpportunitySort();
  const usual: Sort = [
    Math.max(
      0,
      sort.findLastIndex(({ is_default }) => Number(is_default)),
    ),
    0,
  ];
  return { items: sort.map(filterMaker), usual };
}
