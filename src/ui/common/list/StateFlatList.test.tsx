/*
 * Drives the list in a browser through drags and scrolls and checks when it asks for rows and what
 * it says about its state. `Page` plays a real page that keeps adapter copies as state, with a
 * service whose answers are held in `requests` until the test releases them. Other tests change an
 * adapter directly and drop the copies, which works because the list also hears changes through
 * the adapter's `views`.
 */
import { useState } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { drag, halt, screen, scroll } from '#dev/testing';
import { ListAdapter as SalesListAdapter } from '../../sales/ListAdapter';
import { Text } from '../primitives';
import { ListAdapter, type LoadStatus } from './ListAdapter';
import { StateFlatList } from './StateFlatList';

const PAGE = 10;
/**
 * Rows are numbered on through the pages: page 3 with a count of 4 gives 20 to 23.
 */
const rows = (page: number, count = PAGE) =>
  Array.from({ length: count }, (_, index) => (page - 1) * PAGE + index);
const renderItem = ({ item }: { item: number }) => <Text style={{ height: 100 }}>{`row ${item}`}</Text>;

/**
 * Every request in the order it was made; a test settles one by calling its `answer` or `fail`.
 */
let requests: { page: number; answer: () => void; fail: () => void }[] = [];
const asked = () => requests.map(({ page }) => page);
beforeEach(() => {
  requests = [];
});

/** The service has 24 rows and answers when the test says so. */
const load = (page: number) =>
  new Promise<number[]>((resolve, fail) => {
    // Two full pages and a third of 4 make the 24 rows, and the short third page is what ends the
    // list.
    requests.push({ page, fail, answer: () => resolve(rows(page, page === 3 ? 4 : PAGE)) });
  });

function Page({ Adapter = ListAdapter }) {
  // Ten rows fill the page, so the list starts as `normal` and open for more.
  const [adapter, setAdapter] = useState(() => new Adapter<number>({ pageSize: PAGE }).appendList(rows(1)));
  // The change is made on the adapter of this render, and the answer later goes to that same
  // object, so the new rows follow those it had when asked. With 10 rows `pageNum` is 2, and
  // loading doesn't alter it.
  const next = () => {
    setAdapter(adapter.setLoading());
    load(adapter.pageNum).then(
      page => setAdapter(adapter.appendList(page)),
      () => setAdapter(adapter.setLoadFail()),
    );
  };
  const reload = () => {
    // Empties the adapter in place, and its copy may be dropped. Without this the new first page
    // would be added after the old rows.
    adapter.reset();
    setAdapter(adapter.setLoading('reloading'));
    load(1).then(page => setAdapter(adapter.appendList(page)));
  };
  return (
    <StateFlatList
      testID="list"
      adapter={adapter}
      renderItem={renderItem}
      onEndReached={next}
      onRefresh={reload}
    />
  );
}

test('scrolling loads page after page until all is there, and a pull loads the list anew', async () => {
  const view = await screen(<Page />);
  const row = (index: number) => view.getByText(`row ${index}`, { exact: true });
  await expect.element(row(6)).toBeVisible();
  expect(asked()).toEqual([]);

  await drag(row(6), { y: -500 });
  await expect.poll(asked).toEqual([2]);
  // Wherever the list has come to rest, this row is on the screen.
  await drag(row(5), { y: 100 });
  // Page 2 is still on its way, so coming back to the end must not ask for it a second time.
  await drag(row(5), { y: -200 });
  requests[0].answer();
  await expect.element(row(10)).toBeInTheDocument();
  expect(asked()).toEqual([2]);

  const list = view.getByTestId('list').element() as HTMLElement;
  halt(list);
  // Twenty rows are 2000 high, so the browser stops at the end of the list.
  list.scrollTop = 5000;
  await expect.poll(asked).toEqual([2, 3]);
  requests[1].answer();
  await expect.element(view.getByText('已加载到底')).toBeInTheDocument();
  list.scrollTop = 5000;
  await expect.element(row(23)).toBeVisible();
  // The list is complete now, so reaching its end asks for nothing more.
  expect(asked()).toEqual([2, 3]);

  // The browser would hold its place while rows above it are drawn again.
  list.style.overflowAnchor = 'none';
  await scroll(row(23), 0);
  await expect.element(row(0)).toBeVisible();
  expect(list.scrollTop).toBe(0);
  // Pulling down at the top reloads, which starts again from page 1.
  await drag(row(2), { y: 300 });
  await expect.poll(asked).toEqual([2, 3, 1]);
  await expect.element(view.getByRole('progressbar')).toBeVisible();
  requests[2].answer();
  await expect.element(row(0)).toBeVisible();
  // Only the full first page is left, so the list is open for more again.
  await expect.element(view.getByText('上拉加载更多')).toBeInTheDocument();
});

test.each([
  ['kit', ListAdapter],
  ['sales apps', SalesListAdapter],
])(
  'a page of the %s that failed is asked for again by pulling at the end, not before',
  async (_, Adapter) => {
    const view = await screen(<Page Adapter={Adapter} />);
    await expect.element(view.getByText('row 6')).toBeVisible();
    await drag(view.getByText('row 6'), { y: -500 });
    await expect.poll(asked).toEqual([2]);
    requests[0].fail();
    await expect.element(view.getByText('加载失败，上拉刷新重试')).toBeVisible();
    // The list still stands at its end here; the wait shows that it doesn't repeat a failed
    // request by itself.
    await new Promise(resolve => setTimeout(resolve, 300));
    expect(asked()).toEqual([2]);
    await drag(view.getByText('row 8'), { y: -200 });
    // The failure added no rows, so the same page is asked for again.
    await expect.poll(asked).toEqual([2, 2]);
    requests[1].answer();
    await expect.element(view.getByText('row 10')).toBeInTheDocument();
  },
);

// Three rows of 100 don't fill the screen, so there is nothing to scroll and the list has to ask
// by itself. It must do so again after each page that still leaves room.
test('a first page that leaves room asks for the second', async () => {
  const more = vi.fn();
  const adapter = new ListAdapter<number>({ pageSize: 3, loadStatus: 'emptyLoading' });
  const view = await screen(<StateFlatList adapter={adapter} renderItem={renderItem} onEndReached={more} />);
  await expect.element(view.getByRole('progressbar')).toBeVisible();
  // The returned copy is dropped; the list learns of the rows through the adapter.
  adapter.appendList(rows(1, 3));
  await expect.poll(() => more.mock.calls.length).toBe(1);
  adapter.appendList(rows(2, 3));
  await expect.poll(() => more.mock.calls.length).toBe(2);

  // So does that of another choice.
  adapter.updateList([]);
  // The rows are gone, so this becomes `emptyLoading` and the list starts over as with a first
  // load.
  adapter.setLoading(true);
  await expect.element(view.getByRole('progressbar')).toBeVisible();
  await new Promise(resolve => setTimeout(resolve, 100));
  adapter.appendList(rows(1, 3));
  await expect.poll(() => more.mock.calls.length).toBe(3);
});

test('a list that another page covers asks for nothing', async () => {
  const more = vi.fn();
  const adapter = new ListAdapter<number>({ pageSize: PAGE, list: rows(1) });
  const view = await screen(
    <StateFlatList testID="list" adapter={adapter} renderItem={renderItem} onEndReached={more} />,
  );
  await expect.element(view.getByText('row 9')).toBeInTheDocument();
  const page = view.getByTestId('list').element().parentElement as HTMLElement;
  // Hiding the parent takes away the list's size, which must not pass for having reached the end.
  page.style.display = 'none';
  // That nothing is asked can only be seen after giving the list time to do so.
  await new Promise(resolve => setTimeout(resolve, 300));
  expect(more).not.toHaveBeenCalled();
});

// With no rows there is nothing to pull up, so the message itself is the button, and it calls
// `onRefresh`.
test('a press on the failure of a list asks for it again', async () => {
  const refresh = vi.fn();
  const adapter = new ListAdapter<number>({ loadStatus: 'emptyLoadFail' });
  const view = await screen(<StateFlatList adapter={adapter} renderItem={renderItem} onRefresh={refresh} />);
  await view.getByRole('button', { name: /加载失败/ }).click();
  expect(refresh).toHaveBeenCalledOnce();
});

// The last column is the text the list must show, with `null` for a progress bar in its place.
test.for<[LoadStatus, number, string | null]>([
  ['emptyLoading', 0, null],
  ['reloading', 0, null],
  ['normal', 0, '列表数据为空'],
  ['loadAll', 0, '列表数据为空'],
  ['emptyLoadFail', 0, '加载失败，请检查网络后重试'],
  ['addLoading', 1, null],
  ['addLoadFail', 1, '加载失败，上拉刷新重试'],
  ['normal', 1, '上拉加载更多'],
  ['loadAll', 1, '已加载到底'],
])('in status %s with %i rows the list says %s', async ([loadStatus, count, text]) => {
  const adapter = new ListAdapter<number>({ list: rows(1, count) });
  const view = await screen(
    <StateFlatList adapter={adapter} renderItem={renderItem} onEndReached={() => {}} />,
  );
  // Told to the adapter only, as pages do that keep none of its copies.
  adapter.setLoading(loadStatus);
  const said = text ? view.getByText(text) : view.getByRole('progressbar');
  await expect.element(said).toBeVisible();
  // Counts every text about the state, so that the right one doesn't appear beside a second, nor
  // any beside the progress bar.
  expect(view.getByText(/加载|为空/).elements()).toHaveLength(text ? 1 : 0);
});

test('a complete list says so also while it loads anew', async () => {
  const adapter = new ListAdapter<number>({ list: rows(1), loadStatus: 'loadAll' });
  const view = await screen(
    <StateFlatList adapter={adapter} renderItem={renderItem} onEndReached={() => {}} onRefresh={() => {}} />,
  );
  const end = view.getByText('已加载到底');
  await expect.element(end).toBeInTheDocument();
  // This replaces `loadAll` as the adapter's status, so the list has to remember by itself that it
  // was complete.
  adapter.setLoading('reloading');
  await expect.element(view.getByRole('progressbar')).toBeInTheDocument();
  await expect.element(end).toBeInTheDocument();
  // Sets the status back to `normal`, which is what takes the end text away.
  adapter.setLoadAll(false);
  await expect.element(view.getByText('上拉加载更多')).toBeInTheDocument();
});

// Left unset, the list returns to the top after a reload; only `false` keeps its place.
test.for([
  [undefined, 0],
  [false, 500],
] as const)(
  'after a reload with isAutoScrollToTopAfterReload %s the list is at %i',
  async ([scrolls, place]) => {
    const adapter = new ListAdapter<number>({ list: rows(1, 30) });
    const view = await screen(
      <StateFlatList
        testID="list"
        adapter={adapter}
        renderItem={renderItem}
        isAutoScrollToTopAfterReload={scrolls}
      />,
    );
    await expect.element(view.getByText('row 20')).toBeInTheDocument();
    const list = view.getByTestId('list').element();
    list.scrollTop = 500;
    // The 30 rows stay in the adapter, so the list remains long enough to hold its place at 500.
    adapter.setLoading('reloading');
    // Lets the list take in the reloading status before the answer changes it.
    await new Promise(resolve => setTimeout(resolve, 50));
    adapter.appendList([30]);
    await expect.poll(() => list.scrollTop).toBe(place);
  },
);

// Drawing all 5000 rows would be slow, so rows far from the screen must be left out, also after a
// long way down.
test('of a long list only the rows near the screen are drawn', async () => {
  const adapter = new ListAdapter<number>({ list: rows(1, 5000) });
  const view = await screen(<StateFlatList testID="list" adapter={adapter} renderItem={renderItem} />);
  await expect.element(view.getByText('row 0')).toBeVisible();
  // The list grows as it is drawn, so it takes many steps.
  for (let step = 1; step <= 20; step++) await scroll(view.getByTestId('list'), step * 700);
  // Twenty steps of 700 lead to 14000, where row 140 begins at 100 a row.
  await expect.element(view.getByText('row 140')).toBeVisible();
  // The bound leaves room for rows drawn ahead and behind, yet is well below the 140 already
  // passed.
  expect(view.getByText(/row/).elements().length).toBeLessThan(80);
});
