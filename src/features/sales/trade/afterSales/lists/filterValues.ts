import type { SalesFilterResult } from '#/ui/sales/Filter';
import type { CaseMenu } from '../shared/records';

/** What a list is narrowed down by: chosen keys, by the name that the service knows the question by. */
export type FilterValues = Record<string, string | number>;

export const defaultsOf = ({ filter = {} }: CaseMenu = {}): FilterValues =>
  Object.fromEntries(
    Object.entries(filter).map(([name, { data }]) => {
      const menu = data && 'menu' in data ? data.menu : [];
      const keys = menu.filter(({ isDefault }) => isDefault).map(({ key }) => key);
      return [name, keys.join()];
    }),
  );

/** The period and the state, where nothing is chosen, aren't asked about at all. */
export function chosenOf({ handledSelect }: SalesFilterResult, values: FilterValues): FilterValues {
  const { nearDay, searchStatus, ...others } = values;
  const chosen = handledSelect.flatMap(({ key, data }) => {
    const first = Array.isArray(data) ? data[0] : undefined;
    return typeof first === 'string' || typeof first === 'number' ? [[key, first] as const] : [];
  });
  return { ...others, ...Object.fromEntries(chosen) };
}
