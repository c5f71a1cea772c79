import { compareStructural } from 'mobx';
import type { LastSeen } from './LastSeen';

/** Which page to ask for, in the forms that services know. */
export interface PageRequest<Row> {
  pageNum: number;
  pageSize: number;
  /** Where that page begins. */
  offset: number;
  /** The last row held, for services that go on from there. */
  last: Row | undefined;
  /** How many rows are held, for services that count what they have sent. */
  held: number;
  /** Whether the user has opened the list or pulled it down, to see how things stand now. */
  isAsked: boolean;
}

export interface Page<Row, Choice = undefined, Rest = undefined> {
  rows: Row[] | null | undefined;
  /** How many rows there are in all: also told by the first page. Some services write it as a text. */
  total?: number | string;
  /** The choice that the service answered, where it may correct the one that was asked for. */
  choice?: Choice;
  /** What else the page shows of the answer: a title, a sum. That of the first page counts. */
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
  /**
   * Whether the service counts pages from its first row, gives what follows the `last` one, or is only told which page
   * comes next: then it alone knows how long its pages are, and an empty one is the end.
   */
  from?: 'start' | 'last row' | 'last page';
  /**
   * Names a row, so that it shows once when it moves between two pages, is found again after a reload, and keeps what is
   * unfolded or typed in it when others come or go above it.
   */
  idOf?: (row: Row) => unknown;
  /** Whether `load` puts back into the rows what the user has typed there: else they aren't loaded again unasked. */
  keepsInput?: boolean;
  /** Shows what a choice has brought before, also on a page that is closed by now, until its answer is here. */
  seen?: LastSeen;
  /** What tells the end where the answer gives no total. With "empty page" that of the first page holds for all. */
  end?: 'short page' | 'empty page' | 'first answer';
}

/** What has been answered to a choice so far. */
export interface Loaded<Row, Choice, Rest> {
  choice: Choice;
  rows: readonly Row[];
  total?: number;
  rest?: Rest;
  isKnown: boolean;
  /** How many rows the service has before the next page. A removed row is none of them any more. */
  passed: number;
  isEnd: boolean;
}

export const nothing = { rows: [], isKnown: false, passed: 0, isEnd: false };

/** How the pages that a service answers make up a list. */
export class Pages<Row, Choice, Rest> {
  constructor(
    private readonly options: PagedListOptions<Row, Choice, Rest>,
    private readonly pageSize: number,
  ) {}

  /** Rows whose id an earlier one of the same answer has. */
  private readonly repeated = new WeakSet<object>();

  /** A row without an id of its own is known by its record alone; some services send an empty one. */
  private idOf(row: Row) {
    return (!this.repeated.has(row as object) && this.options.idOf?.(row)) || row;
  }

  /** A reload may have brought the same row as another record. */
  isSame(a: Row, b: Row) {
    return this.idOf(a) === this.idOf(b);
  }

  /** Tells the rows apart that are drawn: those without an id of their own by their places. */
  keyOf = (row: Row, place: number) => {
    const id = this.idOf(row);
    return id === row ? `row ${place}` : String(id);
  };

  /** Has a changed row take the place of the one that it was. */
  inPlaceOf(row: Row, by: Row) {
    if (this.repeated.has(row as object)) this.repeated.add(by as object);
    return by;
  }

  /** `reach` is how many rows a list held that now begins anew: it asks for all of them at once. */
  requestAfter({ rows, passed, isKnown }: Loaded<Row, Choice, Rest>, reach = 0) {
    const { firstPage = 1, from = 'start' } = this.options;
    const pagesHeld = isKnown || from === 'last page' ? 1 : Math.ceil(reach / this.pageSize);
    const pageSize = this.pageSize * Math.max(1, pagesHeld);
    const page = from === 'last row' ? Math.ceil(rows.length / pageSize) : Math.floor(passed / pageSize);
    return {
      pageNum: page + firstPage,
      pageSize,
      offset: page * pageSize,
      last: rows.at(-1),
      held: rows.length,
    };
  }

  /** What the list holds once the answer has come. */
  joined(
    before: Loaded<Row, Choice, Rest>,
    { offset, pageSize }: PageRequest<Row>,
    answer: Page<Row, Choice, Rest> | Row[] | null | undefined,
  ): Loaded<Row, Choice, Rest> {
    const { from = 'start' } = this.options;
    const page = Array.isArray(answer) || !answer ? { rows: answer } : answer;
    const answered = page.rows ?? [];
    // After rows were removed, a page begins with some that are here already.
    const known = from === 'start' ? before.passed % pageSize : 0;
    // Some services give no more than a page, however much they are asked for.
    const given = pageSize > this.pageSize ? Math.max(this.pageSize, answered.length) : pageSize;
    const rows = this.withNext(before.rows, answered.slice(known));
    const told = page.total === undefined ? undefined : Number(page.total);
    const total = before.total ?? told;
    return {
      choice: page.choice ?? before.choice,
      rows,
      total,
      rest: before.rest ?? page.rest,
      isKnown: true,
      passed: offset + given,
      // What follows the last row, or page, and brings nothing new is followed by nothing.
      isEnd:
        (from !== 'start' && rows.length === before.rows.length) ||
        this.isEnd(answered.length, rows.length, this.endsEmpty ? total : told),
    };
  }

  /** Whether the list reaches as far as before, but for less than a page. */
  hasReached(now: Loaded<Row, Choice, Rest>, reach: number) {
    return now.isEnd || now.passed > reach - this.pageSize;
  }

  /** A row that comes again with a later page has only moved. Those of one answer are all different. */
  private withNext(before: readonly Row[], answered: readonly Row[]) {
    const rows = [...before];
    const places = new Map(before.map((row, place) => [this.idOf(row), place]));
    const ids = new Set<unknown>();
    for (const row of answered) {
      const id = this.idOf(row);
      const place = ids.has(id) ? undefined : places.get(id);
      if (ids.has(id)) this.repeated.add(row as object);
      ids.add(id);
      if (place === undefined) rows.push(row);
      else rows[place] = row;
    }
    return rows;
  }

  /** Rows that haven't changed stay the same records, so that they aren't drawn anew. */
  withKnown(rows: readonly Row[], before: readonly Row[]) {
    const held = new Map(before.map((row, place) => [this.keyOf(row, place), row]));
    return rows.map((row, place) => {
      const known = held.get(this.keyOf(row, place));
      return known !== undefined && compareStructural(known, row) ? known : row;
    });
  }

  private get endsEmpty() {
    return this.options.end === 'empty page' || this.options.from === 'last page';
  }

  private isEnd(answered: number, held: number, total: number | undefined) {
    if (total !== undefined) return held >= total || answered === 0;
    if (this.options.end === 'first answer') return true;
    return answered < (this.endsEmpty ? 1 : this.pageSize);
  }
}
