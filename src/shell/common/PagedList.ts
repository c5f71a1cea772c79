import { compareStructural, createAtom } from 'mobx';
import { ListAdapter } from '#/ui/common/list/ListAdapter';
import { loading } from './loading';
import { reportFault } from './reportFault';

/** Which page to ask for, in the forms that services know. */
export interface PageRequest<Row> {
  pageNum: number;
  pageSize: number;
  /** Where that page begins. */
  offset: number;
  /** The last row held, for services that go on from there. */
  last: Row | undefined;
  /** Whether the user has opened the list or pulled it down, to see how things stand now. */
  isAsked: boolean;
}

export interface Page<Row, Choice = undefined, Rest = undefined> {
  rows: Row[] | null | undefined;
  /** How many rows there are in all. */
  total?: number;
  /** The choice that the service answered, where it may correct the one that was asked for. */
  choice?: Choice;
  /** What else the page shows of the answer: a title, a sum. Later pages may leave it out. */
  rest?: Rest;
}

export interface PagedListOptions<Row, Choice, Rest = undefined> {
  load: (
    request: PageRequest<Row>,
    choice: Choice,
  ) => Promise<Page<Row, Choice, Rest> | Row[] | null | undefined>;
  /** What it shows at first. */
  choice?: Choice;
  pageSize?: number;
  firstPage?: 0 | 1;
  /** Whether the service counts pages from its first row, or gives what follows the `last` one. */
  from?: 'start' | 'last row';
  /** Names a row, so that it shows once when it moves between two pages, and is found again after a reload. */
  idOf?: (row: Row) => unknown;
  /** Whether `load` puts back into the rows what the user has typed there: else they aren't loaded again unasked. */
  keepsInput?: boolean;
  /** What tells the end where the answer gives no total. */
  end?: 'short page' | 'empty page' | 'first answer';
}

/** What has been answered to a choice so far. */
interface Loaded<Row, Choice, Rest> {
  choice: Choice;
  rows: readonly Row[];
  total?: number;
  rest?: Rest;
  isKnown: boolean;
  /** How many rows the service has before the next page. A removed row is none of them any more. */
  passed: number;
  isEnd: boolean;
}

/** The first page, the next one, or again all that the list holds. */
type Extent = 'first' | 'next' | 'held';

const nothing = { rows: [], isKnown: false, passed: 0, isEnd: false };

/**
 * A list that a service fills. Each load belongs to a choice (a tab, a day, a filter): what came with another choice goes
 * at once, an answer that comes too late is dropped, and what the same choice has brought stays until the answer is here.
 * Whoever reads it while drawing is drawn anew when it changes.
 */
export class PagedList<Row, Choice = undefined, Rest = undefined> {
  /** Lists that draw it follow its changes by themselves. */
  readonly adapter: ListAdapter<Row>;
  private readonly changes = createAtom('PagedList');
  private loaded: Loaded<Row, Choice, Rest>;
  private latestRest?: Rest;
  /** The load whose answer counts. */
  private running: { extent: Extent; isQuiet: boolean; isMoreWanted?: boolean } | undefined;
  /** Whether the page has given the rows itself. */
  private isFilled = false;
  private isEdited = false;

  constructor(private readonly options: PagedListOptions<Row, Choice, Rest>) {
    this.loaded = { choice: options.choice as Choice, ...nothing };
    // Until the first answer nobody knows that the list is empty.
    this.adapter = new ListAdapter<Row>({ pageSize: options.pageSize ?? 10, loadStatus: 'emptyLoading' });
    this.adapter.views.add(() => this.changes.reportChanged());
  }

  /** Whether the whole list comes in one answer. */
  get isWhole() {
    return this.options.end === 'first answer';
  }
  get rows() {
    return this.shown.rows;
  }
  get choice() {
    return this.shown.choice;
  }
  /** How many rows there are in all, where the service tells it. */
  get total() {
    return this.shown.total;
  }
  /** What else came with the rows: missing until it is known. */
  get rest() {
    return this.shown.rest;
  }
  /** The same of the last answer, also while another choice loads: for tabs and titles that all of them share. */
  get lastRest() {
    this.changes.reportObserved();
    return this.latestRest;
  }
  /** Whether an answer has said that there is nothing. */
  get isEmpty() {
    return this.shown.isKnown && this.rows.length === 0;
  }
  get hasFailed() {
    this.changes.reportObserved();
    return this.adapter.loadStatus === 'emptyLoadFail' || this.adapter.loadStatus === 'addLoadFail';
  }

  /** Whether the rows hold what the user has put there. */
  get hasInput() {
    this.changes.reportObserved();
    return this.isEdited;
  }

  /** Loads the choice from its first page, unless just that is under way. */
  show = (choice: Choice) => {
    const isSame = JSON.stringify(choice) === JSON.stringify(this.loaded.choice);
    if (isSame && this.running?.extent === 'first') return undefined;
    const isAsked = isSame || this.isUnasked;
    this.keep(isSame ? { ...this.held, choice } : { choice, ...nothing });
    return this.load('first', { isAsked });
  };

  /** Loads the same choice again from its first page, unless just that is under way. */
  refresh = () => this.show(this.loaded.choice);

  /** The same for who has pulled it down, which also happens to who scrolls through a form: what he has typed stays. */
  pull = () => {
    if (!this.isEdited) this.refresh();
  };

  /** Loads all that it holds again after a change at the service: an answer under way is out of date. */
  reload = () => this.load('held');

  /** The same for a user who hasn't asked for it: nothing shows that it loads, and what he has typed in the rows stays. */
  renew = () => {
    if (!this.running && !this.isUnasked && !this.isFilled && !this.isEdited)
      this.load('held', { isQuiet: true });
  };

  /** After a new sign-in, loads what the old session was refused. */
  signedIn = () => {
    if (this.running) this.load(this.running.extent);
    else if (this.hasFailed) this.reload();
  };

  /** Loads the next page. */
  more = () => {
    if (this.running) this.running.isMoreWanted = this.running.isQuiet;
    if (this.running || this.adapter.isEmpty || this.adapter.loadStatus === 'loadAll') return undefined;
    return this.load('next');
  };

  /** Shows rows that the page holds already, in place of a load. */
  fill(rows: readonly Row[], choice = this.loaded.choice, rest?: Rest) {
    this.running = undefined;
    this.isFilled = true;
    this.isEdited = false;
    this.keep({ choice, ...nothing, rows, rest });
    this.adapter.setLoadAll(this.isWhole);
  }

  /** Shows what the user has put into a row. */
  edit(row: Row, by: Row) {
    this.isEdited = !this.options.keepsInput;
    this.put(row, by);
    if (!this.isEdited) return;
    if (!this.running || this.running.extent === 'next') return;
    // Rows that are loading anew would lack it.
    this.running = undefined;
    this.adapter.setLoadAll(this.loaded.isEnd);
  }

  /** Shows a row as the service has it now, perhaps with other sums. */
  replace(row: Row, by: Row, rest = this.loaded.rest) {
    const isHeld = this.isHeld(row);
    this.put(row, by, rest);
    this.loadAnew(isHeld);
  }

  /** Takes out a row that the service no longer has. */
  remove(row: Row, rest = this.loaded.rest) {
    const isHeld = this.isHeld(row);
    const { rows, total, passed } = this.held;
    this.keep({
      ...this.loaded,
      rest,
      rows: rows.filter(held => !this.isSame(held, row)),
      total: total && total - 1,
      passed: Math.max(0, passed - 1),
    });
    // An empty list has no end to reach.
    if (this.adapter.isEmpty && this.adapter.loadStatus !== 'loadAll') this.reload();
    else this.loadAnew(isHeld);
  }

  private get shown() {
    this.changes.reportObserved();
    return this.held;
  }

  /** The page may have arranged the rows in another way. */
  private get held(): Loaded<Row, Choice, Rest> {
    return { ...this.loaded, rows: this.adapter.rows };
  }

  private get isUnasked() {
    return !this.running && this.adapter.loadStatus === 'emptyLoading';
  }

  private keep(loaded: Loaded<Row, Choice, Rest>) {
    this.loaded = loaded;
    this.latestRest = loaded.rest ?? this.latestRest;
    this.adapter.updateList(loaded.rows);
  }

  private put(row: Row, by: Row, rest = this.loaded.rest) {
    const rows = this.held.rows.map(held => (this.isSame(held, row) ? by : held));
    this.keep({ ...this.loaded, rest, rows });
  }

  /** A row without an id is known by its record alone. */
  private idOf(row: Row) {
    return this.options.idOf?.(row) ?? row;
  }

  /** A reload may have brought the same row as another record. */
  private isSame(a: Row, b: Row) {
    return this.idOf(a) === this.idOf(b);
  }

  private isHeld(row: Row) {
    return this.held.rows.some(held => this.isSame(held, row));
  }

  /** What is under way was answered before the service changed, and a row that isn't found has changed meanwhile. */
  private loadAnew(isHeld: boolean) {
    if (!isHeld) this.reload();
    else if (this.running) this.load(this.running.extent, { isQuiet: this.running.isQuiet });
  }

  private async load(extent: Extent, { isQuiet = false, isAsked = false } = {}) {
    const run: typeof this.running = { extent, isQuiet };
    this.running = run;
    const isAnew = extent !== 'next' && !this.adapter.isEmpty;
    if (!isQuiet) this.adapter.setLoading(isAnew ? 'reloading' : true);
    const { choice, rows } = this.held;
    let anew: Loaded<Row, Choice, Rest> = { choice, ...nothing };
    try {
      for (let isEnough = false; !isEnough; ) {
        const before = extent === 'next' ? this.held : anew;
        const request = { ...this.requestAfter(before), isAsked };
        const ask = () => this.options.load(request, before.choice);
        const answer = await (isQuiet ? loading.quietly(ask) : ask());
        if (this.running !== run) return;
        // Meanwhile the user may have typed something in the rows.
        anew = this.joined(extent === 'next' ? this.held : anew, request, answer);
        const hasNew = anew.rows.length > before.rows.length;
        isEnough = extent !== 'held' || anew.isEnd || !hasNew || anew.rows.length >= rows.length;
      }
      this.running = undefined;
      if (extent !== 'next') {
        this.isFilled = false;
        this.isEdited = false;
      }
      this.keep({ ...anew, rows: this.withKnown(anew.rows) });
      this.adapter.setLoadAll(anew.isEnd);
      if (run.isMoreWanted) this.more();
    } catch (failure) {
      reportFault(failure);
      if (this.running !== run) return;
      this.running = undefined;
      this.adapter.setLoadFail();
    }
  }

  private requestAfter({ rows, passed }: Loaded<Row, Choice, Rest>) {
    const { firstPage = 1, from = 'start' } = this.options;
    const { pageSize } = this.adapter;
    const page = from === 'start' ? Math.floor(passed / pageSize) : Math.ceil(rows.length / pageSize);
    return { pageNum: page + firstPage, pageSize, offset: page * pageSize, last: rows.at(-1) };
  }

  private joined(
    before: Loaded<Row, Choice, Rest>,
    { offset, pageSize }: PageRequest<Row>,
    answer: Page<Row, Choice, Rest> | Row[] | null | undefined,
  ): Loaded<Row, Choice, Rest> {
    const page = Array.isArray(answer) || !answer ? { rows: answer } : answer;
    const answered = page.rows ?? [];
    // After rows were removed, a page begins with some that are here already.
    const known = this.options.from === 'last row' ? 0 : before.passed % pageSize;
    const rows = this.unique([...before.rows, ...answered.slice(known)]);
    return {
      choice: page.choice ?? before.choice,
      rows,
      total: page.total ?? before.total,
      rest: page.rest ?? before.rest,
      isKnown: true,
      passed: offset + pageSize,
      isEnd: this.isEnd(answered.length, rows.length, page.total),
    };
  }

  private unique(rows: Row[]) {
    return this.options.idOf ? [...new Map(rows.map(row => [this.idOf(row), row])).values()] : rows;
  }

  /** Rows that haven't changed stay the same records, so that they aren't drawn anew. */
  private withKnown(rows: readonly Row[]) {
    const keyOf = (row: Row, place: number) => this.options.idOf?.(row) ?? place;
    const held = new Map(this.held.rows.map((row, place) => [keyOf(row, place), row]));
    return rows.map((row, place) => {
      const before = held.get(keyOf(row, place));
      return before !== undefined && compareStructural(before, row) ? before : row;
    });
  }

  private isEnd(answered: number, held: number, total: number | undefined) {
    if (total !== undefined) return held >= total;
    if (this.isWhole) return true;
    return answered < (this.options.end === 'empty page' ? 1 : this.adapter.pageSize);
  }
}
