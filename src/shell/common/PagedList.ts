import { ListAdapter } from '#/ui/common/list/ListAdapter';
import { reportFault } from './reportFault';

/** Which page to ask for, in the forms that services know. */
export interface PageRequest<Row> {
  pageNum: number;
  pageSize: number;
  /** Where that page begins. */
  offset: number;
  /** The last row held, for services that go on from there. */
  last: Row | undefined;
}

export interface Page<Row, Choice = undefined> {
  rows: Row[] | null | undefined;
  /** How many rows there are in all. */
  total?: number;
  /** The choice that the service answered, where it may correct the one that was asked for. */
  choice?: Choice;
  /** Takes over what else the page shows of the answer, such as a title. An answer that comes too late doesn't. */
  apply?: () => void;
}

export interface PagedListOptions<Row, Choice> {
  load: (request: PageRequest<Row>, choice: Choice) => Promise<Page<Row, Choice> | Row[] | null | undefined>;
  pageSize?: number;
  firstPage?: 0 | 1;
  /** Whether the service counts pages from its first row, or gives what follows the `last` one. */
  from?: 'start' | 'last row';
  /** Names a row, so that one which moves between two pages while the user scrolls shows once. */
  idOf?: (row: Row) => unknown;
  /** What tells the end where the answer gives no total. */
  end?: 'short page' | 'empty page' | 'first answer';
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
  /** How many rows the service has before the next page. A removed row is none of them any more. */
  private passed = 0;

  constructor(private readonly options: PagedListOptions<Row, Choice>) {
    // Until the first answer nobody knows that the list is empty.
    this.adapter = new ListAdapter<Row>({ pageSize: options.pageSize ?? 10, loadStatus: 'emptyLoading' });
  }

  /** Whether the whole list comes in one answer. */
  get isWhole() {
    return this.options.end === 'first answer';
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

  /** Loads the same choice again, unless just that is under way. */
  refresh = () => this.show(this.choice as Choice);

  /** Loads the same choice again after a change at the service: an answer under way is out of date. */
  reload = () => {
    this.adapter.setLoading(this.adapter.isEmpty ? true : 'reloading');
    return this.fetch(true);
  };

  /** After a new sign-in, loads what another user saw, or what the old session was refused. */
  signedIn = ({ isAnotherUser }: { isAnotherUser: boolean }) => {
    const isUnasked = !this.running && this.adapter.loadStatus === 'emptyLoading';
    if (isAnotherUser) this.adapter.updateList([]);
    if (this.adapter.isEmpty && !isUnasked) this.reload();
  };

  /** Loads the next page. */
  more = () => {
    if (this.running || this.adapter.isEmpty || this.adapter.loadStatus === 'loadAll') return undefined;
    this.adapter.setLoading();
    return this.fetch(false);
  };

  /** Shows rows that the page holds already, in place of a load. */
  fill(rows: readonly Row[], choice = this.choice) {
    this.running = undefined;
    this.choice = choice;
    this.adapter.updateList([...rows]);
    this.adapter.setLoadAll(this.isWhole);
  }

  replace(row: Row, by: Row) {
    this.adapter.updateList(this.adapter.list.map(held => (held === row ? by : held)));
  }

  /** Takes out a row that the service no longer has. */
  remove(row: Row) {
    this.passed = Math.max(0, this.passed - 1);
    this.adapter.updateList(this.adapter.list.filter(held => held !== row));
    // An empty list has no end to reach.
    if (this.adapter.isEmpty && this.adapter.loadStatus !== 'loadAll') this.reload();
  }

  private async fetch(first: boolean) {
    const { load, firstPage = 1, from = 'start' } = this.options;
    const { pageSize } = this.adapter;
    const held = first ? [] : this.rows;
    const passed = first ? 0 : this.passed;
    const page = from === 'start' ? Math.floor(passed / pageSize) : Math.ceil(held.length / pageSize);
    const run = { first };
    this.running = run;
    try {
      const request = { pageNum: page + firstPage, pageSize, offset: page * pageSize, last: held.at(-1) };
      const answer = await load(request, this.choice as Choice);
      if (this.running !== run) return;
      const {
        rows,
        total,
        apply,
        choice = this.choice,
      }: Page<Row, Choice> = Array.isArray(answer) || !answer ? { rows: answer } : answer;
      this.choice = choice;
      apply?.();
      this.running = undefined;
      const removedMeanwhile = first ? 0 : passed - this.passed;
      this.passed = (page + 1) * pageSize - removedMeanwhile;
      // After rows were removed, a page begins with some that are here already.
      const known = from === 'start' ? passed % pageSize : 0;
      const list = this.joined(first ? [] : this.rows, (rows ?? []).slice(known));
      this.adapter.updateList(list);
      this.adapter.setLoadAll(this.isEnd(rows?.length ?? 0, list.length, total));
    } catch (failure) {
      reportFault(failure);
      if (this.running !== run) return;
      this.running = undefined;
      this.adapter.setLoadFail();
    }
  }

  private joined(held: readonly Row[], answered: Row[]) {
    const { idOf } = this.options;
    if (!idOf) return [...held, ...answered];
    return [...new Map([...held, ...answered].map(row => [idOf(row), row])).values()];
  }

  private isEnd(answered: number, held: number, total: number | undefined) {
    if (total !== undefined) return held >= total;
    if (this.isWhole) return true;
    return answered < (this.options.end === 'empty page' ? 1 : this.adapter.pageSize);
  }
}
