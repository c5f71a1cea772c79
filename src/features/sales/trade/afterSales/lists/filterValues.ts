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

/** The first key that is chosen in each menu. Where none is chosen, the service isn't asked for anything. */
export const chosenOf = ({ handledSelect }: SalesFilterResult): FilterValues =>
  Object.fromEntries(
    handledSelect.flatMap(({ key, data }) => {
      const first = Array.isArray(data) ? data[0] : data;
      return typeof first === 'string' || typeof first === 'number' ? [[key, first] as const] : [];
    }),
  );
