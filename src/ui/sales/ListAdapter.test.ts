/*
 * Checks the default page size and the copied list.
 */
import { expect, test } from 'vitest';
import { ListAdapter } from './ListAdapter';

test('a sales list has pages of 15 rows and lends out copies of its list', () => {
  const adapter = new ListAdapter<number>().appendList(Array.from({ length: 15 }, (_, index) => index));
  expect([adapter.loadStatus, adapter.pageNum]).toEqual(['normal', 2]);
  // Changes only a copy, so the adapter still holds 15 rows.
  adapter.list.push(15);
  expect(new ListAdapter(adapter).list).toHaveLength(15);
});
