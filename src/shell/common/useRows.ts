import { useCallback, useSyncExternalStore } from 'react';
import type { PagedList } from './PagedList';

/** What a list holds and does, for a page that draws it in a way of its own. */
export function useRows<Row, Choice, Rest>({ adapter }: PagedList<Row, Choice, Rest>) {
  const subscribe = useCallback(
    (changed: () => void) => {
      adapter.views.add(changed);
      return () => adapter.views.delete(changed);
    },
    [adapter],
  );
  return {
    rows: useSyncExternalStore(subscribe, () => adapter.rows),
    status: useSyncExternalStore(subscribe, () => adapter.loadStatus),
  };
}
