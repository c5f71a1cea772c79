import { callsOf } from '#/shell/sales/feature';
import { opportunityOperations } from './operations';

const { getOpportunitySort } = callsOf(opportunityOperations);

/** What the list can be sorted by, each with its two directions. */
export interface SortItem {
  name: string;
  menu: { name: string; value: 1 | 2 }[];
}

/** The places of a sort item and of its direction. */
export type Sort = readonly [item: number, direction: number];

const directions = (up: string, down: string): SortItem['menu'] => [
  { name: up, value: 1 },
  { name: down, value: 2 },
];

export async function loadSortItems() {
  const { sort = [] } = await getOpportunitySort();
  const items: SortItem[] = sort.map(({ sort_name }) => ({
    name: sort_name,
    menu: /距离|时间/.test(sort_name)
      ? directions('从近到远', '从远到近')
      : directions('从低到高', '从高到低'),
  }));
  const usual: Sort = [
    Math.max(
      0,
      sort.findLastIndex(({ is_default }) => Number(is_default)),
    ),
    0,
  ];
  return { items, usual };
}
