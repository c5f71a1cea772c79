import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { userWork } from '#/shell/sales/userWork';

/** A store that a page has taken; it gives it back when it closes. */
interface Taken<Store> {
  store: Store;
  release: () => void;
}

/**
 * Stores that belong to one record each: a merchant, a salesperson, an order. All open pages of a record share its store,
 * pages of another record have another one, and it goes with the last page that took it. So no page ever shows or changes
 * what belongs to another record, whatever was opened above it and however late an answer comes. Nor does the next user find
 * any of them. A store is made for the record's id as a text, and as the page that takes it first was given it.
 */
export function keyedStores<Store>(create: (key: string, record?: Id) => Store) {
  const held = userWork.heldForUser(() => new Map<string, { store: Store; users: number }>());
  const stores = {
    take(record: Id): Taken<Store> {
      if (isEmpty(record)) throw new Error('a store belongs to a record');
      const key = String(record);
      const open = held.get();
      const entry = open.get(key) ?? { store: create(key, record), users: 0 };
      entry.users += 1;
      open.set(key, entry);
      let isTaken = true;
      return {
        store: entry.store,
        release() {
          if (!isTaken) return;
          isTaken = false;
          entry.users -= 1;
          if (entry.users === 0) open.delete(key);
        },
      };
    },
    /** The record's store for a page, until the page closes. One that was opened without a record shares nothing. */
    of(page: { untilUnmount: (stop: () => void) => void }, record: Id | undefined) {
      if (record === undefined || isEmpty(record)) return create('');
      const { store, release } = stores.take(record);
      page.untilUnmount(release);
      return store;
    },
    /** The record's store while pages have it, for whoever changes something that they show. */
    opened: (record: Id) => held.get().get(String(record))?.store,
  };
  return stores;
}
