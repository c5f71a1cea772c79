import { filterMaker } from '#/features/sales/blocks/merchantFilter/menus';
import { callsOf } from '#/shell/sales/feature';
import { opportunityOperations } from './operations';

const { getOpportunitySort } = callsOf(opportunityOperations);

/** The places of a sort item and of its direction. */
export type Sort = readonly [item: number, direction: number];

/** What the list can be sorted by, each with its two directions, and the usual way. */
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
