import { expect, test, vi } from 'vitest';
import type { LoadStatus } from '#/ui/common/list/ListAdapter';
import { type Page, PagedList, type PagedListOptions, type PageRequest } from './PagedList';

const rowsOf = (name: string, from: number, to: number) =>
  Array.from({ length: to - from }, (_, index) => `${name}${from + index}`);

/** A list whose answers the test gives, in the order that it likes. */
function listOf(options: Partial<PagedListOptions<string, string, string>> = {}) {
  const asked: {
    choice: string;
    request: PageRequest<string>;
    answer: (page: string[] | Page<string, string, string>) => void;
    fail: () => void;
  }[] = [];
  const list = new PagedList<string, string, string>({
    pageSize: 4,
    load: (request, choice) =>
      new Promise((answer, fail) => asked.push({ choice, request, answer, fail: () => fail({ ret: 0 }) })),
    ...options,
  });
  return { list, asked };
}

test('drops a call for what is loading, and the answer to a choice that was left', async () => {
  const { list, asked } = listOf();
  const answerOf = (name: string) => ({ rows: [`${name}0`], total: 1, rest: name });
  const first = list.show('a');
  list.show('a');
  const second = list.show('b');
  expect(asked.map(({ choice }) => choice)).toEqual(['a', 'b']);
  asked[1].answer(answerOf('b'));
  await second;
  asked[0].answer(answerOf('a'));
  await first;
  expect([list.rows, list.total, list.rest]).toEqual([['b0'], 1, 'b']);
  list.show('c');
  expect([list.rows, list.total, list.rest]).toEqual([[], undefined, undefined]);
});

test('keeps its rows while the same choice loads anew; those of another go at once', async () => {
  const { list, asked } = listOf();
  const load = list.show('a');
  asked[0].answer(['a0']);
  await load;
  const reload = list.reload();
  expect([list.rows, list.adapter.loadStatus]).toEqual([['a0'], 'reloading']);
  asked[1].fail();
  await reload;
  expect([list.rows, list.adapter.loadStatus]).toEqual([['a0'], 'addLoadFail']);
  list.show('b');
  expect([list.rows, list.adapter.loadStatus]).toEqual([[], 'emptyLoading']);
});

test('asks again for a page that failed, and skips none after a row was removed', async () => {
  const { list, asked } = listOf();
  const answer = async (load: Promise<void> | undefined, rows?: string[]) => {
    const request = asked.at(-1);
    if (rows) request?.answer(rows);
    else request?.fail();
    await load;
    return request?.request.pageNum;
  };
  await answer(list.show('a'), rowsOf('a', 0, 4));
  expect(await answer(list.more())).toBe(2);
  expect(await answer(list.more(), rowsOf('a', 4, 8))).toBe(2);

  list.remove('a1');
  // The service now counts one row less: its second page begins with a5 and ends with a8.
  expect(await answer(list.more(), rowsOf('a', 5, 9))).toBe(2);
  expect(list.rows).toEqual(['a0', ...rowsOf('a', 2, 9)]);
  expect(await answer(list.more(), rowsOf('a', 9, 10))).toBe(3);
  expect(list.adapter.loadStatus).toBe('loadAll');
  expect(list.more()).toBeUndefined();
});

test('goes on from the last row, and from the start when none is left', async () => {
  const { list, asked } = listOf({ from: 'last row' });
  const load = list.show('a');
  asked[0].answer(rowsOf('a', 0, 4));
  await load;
  list.remove('a3');
  const next = list.more();
  expect(asked[1].request).toMatchObject({ pageNum: 2, last: 'a2' });
  asked[1].answer(rowsOf('a', 4, 8));
  await next;
  expect(list.rows).toEqual([...rowsOf('a', 0, 3), ...rowsOf('a', 4, 8)]);
  for (const row of list.rows) list.remove(row);
  expect(asked[2].request).toMatchObject({ pageNum: 1, last: undefined });
});

test.each<
  [PagedListOptions<string, string, string>['end'], string[] | Page<string, string, string>, LoadStatus]
>([
  ['short page', ['x'], 'loadAll'],
  ['empty page', ['x'], 'normal'],
  ['empty page', [], 'loadAll'],
  ['first answer', rowsOf('x', 0, 4), 'loadAll'],
  ['empty page', { rows: ['x'], total: 1 }, 'loadAll'],
  ['short page', { rows: ['x'], total: 2 }, 'normal'],
  ['short page', { rows: [], total: 2 }, 'loadAll'],
])('the end by %s (%#)', async (end, answer, status) => {
  const { list } = listOf({ end, load: async () => answer });
  await list.show('a');
  expect(list.adapter.loadStatus).toBe(status);
});

test('the total and the sums of the first page hold for the later ones, also after the list has grown', async () => {
  let total = 8;
  const { list } = listOf({
    end: 'empty page',
    load: async ({ offset }) => ({
      rows: rowsOf('x', offset, Math.min(offset + 4, total)),
      total: offset === 0 ? total : undefined,
      rest: offset === 0 ? 'sum' : '',
    }),
  });
  await list.show('a');
  await list.more();
  expect([list.adapter.loadStatus, list.rest]).toEqual(['loadAll', 'sum']);
  total = 9;
  await list.reload();
  expect(list.adapter.loadStatus).toBe('normal');
});

test('shows all rows that the service gives an empty id', async () => {
  const { list } = listOf({ idOf: () => '', load: async () => ['a', 'b', 'c'] });
  await list.show('');
  list.remove('b');
  expect(list.rows).toEqual(['a', 'c']);
});

test('a whole list shows every row, and tells those apart that share an id', async () => {
  const list = new PagedList<{ id: string; text: string }>({
    end: 'first answer',
    idOf: ({ id }) => id,
    load: async () => ['a', 'b', 'c'].map(text => ({ id: text === 'c' ? '2' : '1', text })),
  });
  await list.refresh();
  list.replace(list.rows[1], { id: '1', text: 'changed' });
  expect(list.rows.map(({ text }) => text)).toEqual(['a', 'changed', 'c']);
  expect(list.rows.map(list.keyOf)).toEqual(['1', 'row 1', '2']);
  list.remove(list.rows[0]);
  expect(list.rows.map(({ text }) => text)).toEqual(['changed', 'c']);
});

test('an answer may correct the choice', async () => {
  const { list, asked } = listOf();
  const shown = list.show('a');
  asked[0].answer({ rows: rowsOf('b', 0, 4), choice: 'b' });
  await shown;
  list.more();
  list.refresh();
  expect(asked.map(({ choice }) => choice)).toEqual(['a', 'b', 'b']);
});

test('what was refused loads after a new sign-in', async () => {
  const { list, asked } = listOf();
  list.signedIn();
  const refused = list.show('a');
  asked[0].fail();
  await refused;
  list.signedIn();
  asked[1].answer(['a0']);
  await vi.waitFor(() => expect(list.rows).toEqual(['a0']));
  list.signedIn();
  expect(asked).toHaveLength(2);
});

test('a change at the service makes an answer under way void', async () => {
  const { list, asked } = listOf({ idOf: row => row[0] });
  const first = list.show('');
  asked[0].answer(['a', 'b', 'c', 'd']);
  await first;
  list.reload();
  list.replace('b, as it was read before', 'b2');
  list.remove('c');
  asked[1].answer(['a', 'b', 'c', 'd']);
  asked[2].answer(['a', 'b2', 'c', 'd']);
  asked[3].answer(['a', 'b2', 'd', 'e']);
  await vi.waitFor(() => expect(list.rows).toEqual(['a', 'b2', 'd', 'e']));
});

test.each([
  ['gives what it is asked for', 8, [8]],
  ['never gives more than five rows', 5, [8, 2, 2]],
  ['only knows its own pages', 2, [8, 2, 2, 2]],
])('shown again, it has the rows of all its pages from a service that %s', async (_, most, sizes) => {
  const asked: number[] = [];
  let isLater = false;
  const { list } = listOf({
    pageSize: 2,
    load: async ({ offset, pageSize }) => {
      asked.push(pageSize);
      const rows = isLater ? rowsOf('new', 0, 20) : rowsOf('old', 0, 20);
      return rows.slice(offset, offset + Math.min(pageSize, most));
    },
  });
  await list.show('');
  for (let page = 2; page <= 4; page += 1) await list.more();
  expect(list.rows).toEqual(rowsOf('old', 0, 8));
  asked.length = 0;
  isLater = true;
  list.renew();
  await vi.waitFor(() => expect(list.rows[0]).toBe('new0'));
  expect(asked).toEqual(sizes);
  expect(list.rows.slice(0, 8)).toEqual(rowsOf('new', 0, 8));
  await list.more();
  expect(list.rows).toEqual(rowsOf('new', 0, list.rows.length));
});

test('shown again, it has all its rows from a service that counts what it has sent', async () => {
  const { list } = listOf({
    from: 'last row',
    end: 'empty page',
    load: async ({ held, pageSize }) => rowsOf('a', held, held + Math.min(pageSize, 3)),
  });
  await list.show('');
  await list.more();
  await list.reload();
  expect(list.rows).toEqual(rowsOf('a', 0, 6));
});

test('shown again, it lacks none of its rows when only the service knows how long a page is', async () => {
  const { list } = listOf({
    from: 'last page',
    load: async ({ pageNum }) => rowsOf('a', 0, 20).slice(7 * (pageNum - 1), 7 * pageNum),
  });
  await list.show('');
  await list.more();
  await list.reload();
  while (list.adapter.loadStatus === 'normal') await list.more();
  expect(list.rows).toEqual(rowsOf('a', 0, 20));
});

test('what was typed stays when its page shows again, and after a new sign-in', async () => {
  const { list, asked } = listOf();
  list.renew();
  const load = list.show('');
  asked[0].answer(['a', 'b']);
  await load;
  list.edit('b', 'typed');
  list.renew();
  expect(asked).toHaveLength(1);

  const refused = list.reload();
  asked[1].fail();
  await refused;
  list.signedIn();
  expect(asked).toHaveLength(2);
});
