import { isEmpty } from '#/platform/functions';
import type { SalesFilterData, SalesFilterResult, SalesFilterTab } from '#/ui/sales/Filter';

/** The deliveries of a day leave in batches. */
export interface Batch {
  /** The one for all deliveries has none. */
  key?: string | number;
  label: string;
}

/** What the gateway offers to narrow down the deliveries: the batches, and menus for the filter bar. */
export type DeliveryMenu = { type: 'topmenu_filter'; data?: { menu?: Batch[] } } | SalesFilterTab;

const isBatches = (menu: DeliveryMenu) => menu.type === 'topmenu_filter';

export const batchesOf = (menus: readonly DeliveryMenu[]) => menus.find(isBatches)?.data?.menu ?? [];

/** The menus of the filter bar by their keys. */
export function filtersOf(menus: readonly DeliveryMenu[]): SalesFilterData {
  const entries = menus.flatMap((menu): [string, SalesFilterTab][] => {
    if (isBatches(menu)) return [];
    const { key = menu.type } = (menu.data ?? {}) as { key?: string };
    if (menu.type !== 'flat_filter') return [[key, menu]];
    const items = menu.data?.menu ?? [];
    const trimmed = items.map(item => ({ ...item, label: (item.label ?? '').trim() }));
    return [[key, { ...menu, data: { ...menu.data, menu: trimmed } }]];
  });
  return Object.fromEntries(entries);
}

/** What the list asks for. */
export interface DeliveryChoice {
  batch?: Batch;
  filter: SalesFilterResult;
}

/** The chosen keys, by the name that the service knows each question by. */
export function queryOf({ batch, filter }: DeliveryChoice) {
  const query: Record<string, unknown> = isEmpty(batch?.key) ? {} : { batches: [batch?.key] };
  for (const { key, data, filterType } of filter.handledSelect) {
    // The service puts deliveries in an order of its own: it takes no sorting.
    if (isEmpty(data) || filterType === 'sort_filter') continue;
    if (filterType === 'base_filter') for (const { key: name, selected } of data) query[name] = selected;
    else query[key] = data;
  }
  return query;
}

/** Lists of chosen items by their key, however deep they lie. */
const chosenLists = (choice: object): [string, { label?: string }[]][] =>
  Object.entries(choice).flatMap(([key, value]) => {
    if (Array.isArray(value)) return [[key, value]];
    return typeof value === 'object' && value ? chosenLists(value) : [];
  });

/** The chosen texts by the key of their question, for reports of clicks. */
export const chosenTexts = ({ batch, filter }: DeliveryChoice) =>
  [...chosenLists(filter.selectFilter), ...chosenLists(isEmpty(batch?.key) ? {} : { batches: [batch] })]
    .map(([key, items]) => [key, items.map(({ label }) => label).join()] as const)
    .filter(([, text]) => text !== '');
