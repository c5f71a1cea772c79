import { ListAdapter } from '#/common-components/list';

/** Where the next page begins, in the forms that services ask for. */
export interface PageRequest<Row> {
  pageNum: number;
  pageSize: number;
  /** The number of rows held. */
  offset: number;
  last: Row | undefined;
}

type Answer<Row> = Row[] | { rows: Row[]; total: number };

export interface PagedListOptions<Row, Choice> {
  load: (request: PageRequest<Row>, choice: Choice) => Promise<Answer<Row> | null | undefined>;
  pageSize?: number;
  firstPage?: 0 | 1;
  /** Whether `load` asks by `pageNum`, or from the rows held: by `offset` or `last`. */
  by?: 'page' | 'rows';
  /** What tells the end where the answer gives no total; "once": the whole list comes in one answer. */
  end?: 'short page' | 'empty page' | 'once';
}

/**
 * A list that a service fills. Each load belongs to a choice (a tab, a day, a filter): rows of another choice go
 * at once, an answer that comes too late is dropped, and rows of the same choice stay until the answer is here.
 */
export class PagedList<Row, Choice = undefined> {
  adapter: ListAdapter<Row>;
  private choice: Choice | undefined;
  /** The load whose answer counts. */
  private running: { first: boolean } | undefined;
  /** How many of the service's rows the pages so far stand for. */
  private consumed = 0;
  private readonly listeners = new Set<() => void>();

  constructor(private readonly options: PagedListOptions<Row, Choice>) {
    this.adapter = new ListAdapter<Row>({ pageSize: options.pageSize ?? 10 });
  }

  get rows(): readonly Row[] {
    return this.adapter.list;
  }

  subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  /** Loads the choice from its first page, unless just that is under way. */
  show = (choice: Choice) => {
    const same = JSON.stringify(choice) === JSON.stringify(this.choice);
    if (same && this.running?.first) return undefined;
    this.choice = choice;
    if (!same) this.adapter.updateList([]);
    return this.reload();
  };

  /** Loads the same choice anew, whatever is under way: what it would bring is out of date. */
  reload = () => {
    this.redraw(this.adapter.setLoading(this.adapter.isEmpty ? true : 'reloading'));
    return this.fetch(true);
  };

  /** Loads the next page. */
  more = () => {
    if (this.running || this.adapter.isEmpty || this.adapter.loadStatus === 'loadAll') return undefined;
    this.redraw(this.adapter.setLoading());
    return this.fetch(false);
  };

  replace(row: Row, by: Row) {
    this.redraw(this.adapter.updateList(this.adapter.list.map(held => (held === row ? by : held))));
  }

  remove(row: Row) {
    this.consumed = Math.max(0, this.consumed - 1);
    this.redraw(this.adapter.updateList(this.adapter.list.filter(held => held !== row)));
  }

  private redraw(adapter: ListAdapter<Row>) {
    this.adapter = adapter;
    for (const listener of this.listeners) listener();
  }

  private async fetch(first: boolean) {
    const { load, firstPage = 1, by = 'page' } = this.options;
    const { pageSize } = this.adapter;
    const held = first ? [] : this.adapter.list;
    const page = first ? 0 : Math.floor(this.consumed / pageSize);
    const run = { first };
    this.running = run;
    try {
      const request = { pageNum: page + firstPage, pageSize, offset: held.length, last: held.at(-1) };
      const answer = await load(request, this.choice as Choice);
      if (this.running !== run) return;
      const { rows, total } =
        Array.isArray(answer) || !answer ? { rows: answer ?? [], total: undefined } : answer;
      // After rows were removed, a page holds some that are here already.
      const known = by === 'page' && !first ? this.consumed % pageSize : 0;
      this.running = undefined;
      this.consumed = (page + 1) * pageSize;
      const list = [...held, ...rows.slice(known)];
      this.adapter.updateList(list);
      this.redraw(this.adapter.setLoadAll(this.isEnd(rows, list, total)));
    } catch {
      // The request layer has shown the message; the list offers to try again.
      if (this.running !== run) return;
      this.running = undefined;
      this.redraw(this.adapter.setLoadFail());
    }
  }

  private isEnd(page: Row[], list: Row[], total: number | undefined) {
    if (total !== undefined) return list.length >= total;
    const { end = 'short page' } = this.options;
    if (end === 'once') return true;
    return end === 'empty page' ? page.length === 0 : page.length < this.adapter.pageSize;
  }
}
