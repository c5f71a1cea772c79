import { ListAdapter } from '#/common-components/list/ListAdapter';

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
  /** Lists that draw it follow its changes by themselves. */
  readonly adapter: ListAdapter<Row>;
  private choice: Choice | undefined;
  /** The load whose answer counts. */
  private running: { first: boolean } | undefined;
  /** How many of the service's rows the pages so far stand for. */
  private consumed = 0;

  constructor(private readonly options: PagedListOptions<Row, Choice>) {
    this.adapter = new ListAdapter<Row>({ pageSize: options.pageSize ?? 10 });
  }

  /** Whether the whole list comes in one answer. */
  get isWhole() {
    return this.options.end === 'once';
  }

  get rows(): readonly Row[] {
    return this.adapter.list;
  }

  /** Loads the choice from its first page, unless just that is under way. */
  show = (choice: Choice) => {
    const same = JSON.stringify(choice) === JSON.stringify(this.choice);
    if (same && this.running?.first) return undefined;
    this.choice = choice;
    if (!same) this.adapter.updateList([]);
    return this.reload();
  };

  /** Loads the same choice once more. */
  refresh = () => this.show(this.choice as Choice);

  /** Loads the same choice anew, whatever is under way: what it would bring is out of date. */
  reload = () => {
    this.adapter.setLoading(this.adapter.isEmpty ? true : 'reloading');
    return this.fetch(true);
  };

  /** Loads the next page. */
  more = () => {
    if (this.running || this.adapter.isEmpty || this.adapter.loadStatus === 'loadAll') return undefined;
    this.adapter.setLoading();
    return this.fetch(false);
  };

  replace(row: Row, by: Row) {
    this.adapter.updateList(this.adapter.list.map(held => (held === row ? by : held)));
  }

  remove(row: Row) {
    this.consumed = Math.max(0, this.consumed - 1);
    this.adapter.updateList(this.adapter.list.filter(held => held !== row));
  }

  private async fetch(first: boolean) {
    const { load, firstPage = 1, by = 'page' } = this.options;
    const { pageSize } = this.adapter;
    const start = first ? 0 : this.consumed;
    const page = Math.floor(start / pageSize);
    const held = first ? [] : this.rows;
    const run = { first };
    this.running = run;
    try {
      const request = { pageNum: page + firstPage, pageSize, offset: held.length, last: held.at(-1) };
      const answer = await load(request, this.choice as Choice);
      if (this.running !== run) return;
      const { rows, total } =
        Array.isArray(answer) || !answer ? { rows: answer ?? [], total: undefined } : answer;
      // After rows were removed, a page holds some that are here already.
      const known = by === 'page' ? start % pageSize : 0;
      const removedMeanwhile = first ? 0 : start - this.consumed;
      this.running = undefined;
      this.consumed = (page + 1) * pageSize - removedMeanwhile;
      const list = [...(first ? [] : this.rows), ...rows.slice(known)];
      this.adapter.updateList(list);
      this.adapter.setLoadAll(this.isEnd(rows, list, total));
    } catch {
      // The request layer has shown the message; the list offers to try again.
      if (this.running !== run) return;
      this.running = undefined;
      this.adapter.setLoadFail();
    }
  }

  private isEnd(page: Row[], list: Row[], total: number | undefined) {
    if (total !== undefined) return list.length >= total;
    const { end = 'short page' } = this.options;
    if (this.isWhole) return true;
    return end === 'empty page' ? page.length === 0 : page.length < this.adapter.pageSize;
  }
}
