import { createAtom } from 'mobx';
import { screenChanged } from '#/platform/presses';
import { ListAdapter } from '#/ui/common/list/ListAdapter';
import { loading } from './loading';
import { type Loaded, nothing, type PagedListOptions, Pages } from './pages';
import { reportFault } from './reportFault';

export type { Page, PagedListOptions, PageRequest } from './pages';

/** The first page, the next one, or again all that the list holds. */
type Extent = 'first' | 'next' | 'held';

/**
 * A list that a service fills. Each load belongs to a choice (a tab, a day, a filter): what came with another choice goes
 * at once, an answer that comes too late is dropped, and what the same choice has brought stays until the answer is here.
 * Whoever reads it while drawing is drawn anew when it changes.
 */
export class PagedList<Row, Choice = undefined, Rest = undefined> {
  /** Lists that draw it follow its changes by themselves. */
  readonly adapter: ListAdapter<Row>;
  private readonly changes = createAtom('PagedList');
  private readonly pages: Pages<Row, Choice, Rest>;
  private loaded: Loaded<Row, Choice, Rest>;
  private latestRest?: Rest;
  /** The load whose answer counts. */
  private running: { extent: Extent; isQuiet: boolean; isMoreWanted?: boolean } | undefined;
  /** Settles with the latest load. */
  ended = Promise.resolve();
  /** Whether the page has given the rows itself. */
  private isFilled = false;
  private isEdited = false;

  constructor(private readonly options: PagedListOptions<Row, Choice, Rest>) {
    const { choice, pageSize = 10 } = options;
    this.loaded = { choice: choice as Choice, ...nothing };
    this.pages = new Pages(options, pageSize);
    // Until the first answer nobody knows that the list is empty.
    this.adapter = new ListAdapter<Row>({ pageSize, loadStatus: 'emptyLoading' });
    this.adapter.views.add(() => this.changes.reportChanged());
  }

  /** For whoever draws the rows. */
  get keyOf() {
    return this.pages.keyOf;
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
    const seen = isSame && !this.isUnasked ? undefined : this.options.seen?.of(choice);
    if (seen) {
      this.keep({ ...(seen as Loaded<Row, Choice, Rest>), choice });
      this.adapter.setLoadAll(this.loaded.isEnd);
      return this.load('held', { isQuiet: true, isAsked });
    }
    if (!isSame) this.keep({ choice, ...nothing });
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
    else if (this.hasFailed && !this.isEdited) this.reload();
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
      rows: rows.filter(held => !this.pages.isSame(held, row)),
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
    const rows = this.held.rows.map(held =>
      this.pages.isSame(held, row) ? this.pages.inPlaceOf(held, by) : held,
    );
    this.keep({ ...this.loaded, rest, rows });
  }

  private isHeld(row: Row) {
    return this.held.rows.some(held => this.pages.isSame(held, row));
  }

  /** What is under way was answered before the service changed, and a row that isn't found has changed meanwhile. */
  private loadAnew(isHeld: boolean) {
    if (!isHeld) this.reload();
    else if (this.running) this.load(this.running.extent, { isQuiet: this.running.isQuiet });
  }

  private load(extent: Extent, how?: { isQuiet?: boolean; isAsked?: boolean }) {
    this.ended = this.run(extent, how);
    return this.ended;
  }

  private async run(extent: Extent, { isQuiet = false, isAsked = false } = {}) {
    const run: typeof this.running = { extent, isQuiet };
    this.running = run;
    const isAnew = extent !== 'next' && !this.adapter.isEmpty;
    if (!isQuiet) this.adapter.setLoading(isAnew ? 'reloading' : true);
    const { choice, rows, passed } = this.held;
    const reach = extent === 'held' ? passed || rows.length : 0;
    let anew: Loaded<Row, Choice, Rest> = { choice, ...nothing };
    try {
      for (let isEnough = false; !isEnough; ) {
        const before = extent === 'next' ? this.held : anew;
        const request = { ...this.pages.requestAfter(before, reach), isAsked };
        const ask = () => this.options.load(request, before.choice);
        const answer = await (isQuiet ? loading.quietly(ask, this.hasFailed) : ask());
        if (this.running !== run) return;
        // Meanwhile the user may have typed something in the rows.
        anew = this.pages.joined(extent === 'next' ? this.held : anew, request, answer);
        const hasNew = anew.rows.length > before.rows.length;
        isEnough = !hasNew || this.pages.hasReached(anew, reach);
      }
      this.running = undefined;
      if (extent !== 'next') {
        this.isFilled = false;
        this.isEdited = false;
      }
      this.keep({ ...anew, rows: this.pages.withKnown(anew.rows, this.held.rows) });
      this.adapter.setLoadAll(anew.isEnd);
      // After what a press has sent, the same button may mean another row.
      if (extent === 'held' && !isQuiet) screenChanged();
      // The service may have corrected the choice: it has answered both.
      if (extent !== 'next')
        for (const answered of [choice, anew.choice]) this.options.seen?.keep(answered, this.loaded);
      if (run.isMoreWanted) this.more();
    } catch (failure) {
      reportFault(failure);
      if (this.running !== run) return;
      this.running = undefined;
      this.adapter.setLoadFail();
    }
  }
}
