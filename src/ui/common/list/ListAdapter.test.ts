/*
 * Checks the adapters without drawing anything: the status and page number after each kind of
 * change, what copies share and what they keep apart, and when the bound adapter updates its
 * component. A change alters the adapter and returns a copy, so several tests hold on to both and
 * compare them.
 */
import { expect, test, vi } from 'vitest';
import { AutoUIListAdapter } from './AutoUIListAdapter';
import { ListAdapter, type LoadStatus } from './ListAdapter';

const rows = (count: number) => Array.from({ length: count }, (_, index) => index);

// The page size is the default 10, so 15 rows make the next page ceil(15 / 10) + 1 = 3. `null`
// stands for no answer and leaves the list open, whereas a missing argument counts as an empty
// page and ends it.
test.each<[string, (adapter: ListAdapter<number>) => unknown, LoadStatus, number]>([
  ['a full page', adapter => adapter.appendList(rows(10)), 'normal', 2],
  ['a short page', adapter => adapter.appendList(rows(9)), 'loadAll', 2],
  ['an empty page', adapter => adapter.appendList(), 'loadAll', 1],
  ['no answer', adapter => adapter.appendList(null), 'normal', 1],
  ['a first load', adapter => adapter.setLoading(), 'emptyLoading', 1],
  ['a further load', adapter => adapter.appendList(rows(15)).setLoading(), 'addLoading', 3],
  ['a named load', adapter => adapter.setLoading('reloading'), 'reloading', 1],
  ['a first failure', adapter => adapter.setLoadFail(), 'emptyLoadFail', 1],
  ['no failure', adapter => adapter.setLoadFail(0), 'normal', 1],
  ['a reset', adapter => adapter.appendList(rows(3)).reset(), 'normal', 1],
])('after %s the list knows its status and next page', (_, change, status, pageNum) => {
  const changed = change(new ListAdapter<number>()) as ListAdapter<number>;
  expect([changed.loadStatus, changed.pageNum]).toEqual([status, pageNum]);
});

test('a change alters the adapter and gives a copy with rows of its own', () => {
  const adapter = new ListAdapter<number>({ pageSize: 2 });
  const copy = adapter.appendList([1, 2]);
  expect(copy).not.toBe(adapter);
  // The copy replaces its array of rows instead of adding to it, so the adapter keeps its two. One
  // row is less than the page size of 2, hence `loadAll` below.
  copy.appendList([3]);
  expect([adapter.list, copy.list]).toEqual([
    [1, 2],
    [1, 2, 3],
  ]);
  expect(new ListAdapter(copy)).toMatchObject({ list: [1, 2, 3], pageSize: 2, loadStatus: 'loadAll' });
});

test('copies share their listeners, which hear changes in order and only changes', () => {
  const adapter = new ListAdapter<number>();
  const heard: string[] = [];
  const first = adapter.addLoadStatusChangeListener((status, before) => heard.push(`1 ${before}>${status}`));
  const copy = adapter.setLoading();
  // Ids start at 2, one above the floor of 1. The copy uses the same record of listeners, so it
  // counts on to 3.
  expect([first, copy.addLoadStatusChangeListener(status => heard.push(`2 ${status}`))]).toEqual([2, 3]);
  copy.appendList([1]);
  // The short page has already set `loadAll`, so this adds nothing to what is heard.
  copy.setLoadAll();
  expect(heard).toEqual([
    '1 normal>emptyLoading',
    '1 emptyLoading>normal',
    '2 normal',
    '1 normal>loadAll',
    '2 loadAll',
  ]);
  heard.length = 0;
  adapter.removeLoadStatusChangeListener(first);
  // Gives the copy an empty record of its own, so its reset goes unheard, while the second
  // listener still hears the adapter.
  copy.removeAllLoadStatusChangeListener();
  copy.reset();
  adapter.setLoadFail();
  expect(heard).toEqual(['2 emptyLoadFail']);
});

test('a bound adapter puts itself into the state of its view', () => {
  const listView = { setState: vi.fn() };
  const adapter = new AutoUIListAdapter<number>({ listView });
  adapter.updateList([1]);
  adapter.reset();
  expect(listView.setState).not.toHaveBeenCalled();
  expect(adapter.setLoadAll()).toBe(adapter);
  adapter.reset(true);
  // Each call got its own copy, which keeps the status of its moment. Had the adapter itself been
  // passed, both would read `normal`.
  expect(listView.setState.mock.calls.map(([{ adapter: drawn }]) => drawn.loadStatus)).toEqual([
    'loadAll',
    'normal',
  ]);
});
