import { useSyncExternalStore } from 'react';
import type { PagedList } from './PagedList';

/** The rows of a list that is drawn in a way of its own. */
export function useRows<Row, Choice>({ adapter }: PagedList<Row, Choice>) {
  return useSyncExternalStore(
    changed => {
      adapter.views.add(changed);
      return () => adapter.views.delete(changed);
    },
    () => adapter.rows,
  );
}
