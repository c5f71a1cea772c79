export type LoadStatus =
  'normal' | 'loadAll' | 'emptyLoading' | 'addLoading' | 'reloading' | 'emptyLoadFail' | 'addLoadFail';

type StatusListener = (status: LoadStatus, before: LoadStatus) => void;

export interface ListAdapterOptions<Row> {
  list?: Row[];
  pageSize?: number;
  loadStatus?: LoadStatus;
  loadStatusChangeCallbacks?: Record<number, StatusListener>;
  /** Told of every change: the list views that draw the adapter or one of its copies. */
  views?: Set<(status: LoadStatus) => void>;
}

/**
 * The rows of a paged list and what the list is doing. A change alters the adapter itself and gives a copy, which
 * a page keeps as its new state. Copies share their listeners and views, but each holds rows of its own.
 */
export class ListAdapter<Row = unknown> {
  readonly pageSize: number;
  readonly views: Set<(status: LoadStatus) => void>;
  loadStatusChangeCallbacks: Record<number, StatusListener>;
  rows: readonly Row[];
  loadStatus: LoadStatus;

  constructor({
    list = [],
    pageSize = 10,
    loadStatus = 'normal',
    loadStatusChangeCallbacks = {},
    views = new Set(),
  }: ListAdapterOptions<Row> = {}) {
    this.rows = list;
    this.pageSize = pageSize;
    this.loadStatus = loadStatus;
    this.loadStatusChangeCallbacks = loadStatusChangeCallbacks;
    this.views = views;
  }

  get list() {
    return this.rows as Row[];
  }
  /** The number of the next page to ask for, from 1. */
  get pageNum() {
    return Math.ceil(this.rows.length / this.pageSize) + 1;
  }
  /** Where the next page begins. */
  get pageOffset() {
    return this.rows.length;
  }
  get isEmpty() {
    return this.rows.length === 0;
  }
  get isLoading() {
    return ['emptyLoading', 'addLoading', 'reloading'].includes(this.loadStatus);
  }

  /** Adds a page. One that isn't full is the last. */
  appendList(items: readonly Row[] | null = []) {
    this.changeStatus('normal');
    if (items && items.length < this.pageSize) this.changeStatus('loadAll');
    if (items) this.rows = [...this.rows, ...items];
    return this.changed();
  }

  updateList(items: readonly Row[] = []) {
    this.rows = items;
    return this.changed();
  }

  reset() {
    this.rows = [];
    this.changeStatus('normal');
    return this.changed();
  }

  setLoading(loading: boolean | LoadStatus = true) {
    const before = this.loadStatus;
    if (typeof loading === 'string') this.changeStatus(loading);
    else this.changeStatus(loading ? this.either('emptyLoading', 'addLoading') : 'normal');
    // A new list already shows that it loads: drawing it again would only hold up its first answer.
    return this.loadStatus === before ? this.answer() : this.changed();
  }

  setLoadFail(failed: unknown = true) {
    this.changeStatus(failed ? this.either('emptyLoadFail', 'addLoadFail') : 'normal');
    return this.changed();
  }

  setLoadAll(complete: unknown = true) {
    this.changeStatus(complete ? 'loadAll' : 'normal');
    return this.changed();
  }

  addLoadStatusChangeListener(callback: StatusListener) {
    const id = Math.max(1, ...Object.keys(this.loadStatusChangeCallbacks).map(Number)) + 1;
    this.loadStatusChangeCallbacks[id] = callback;
    return id;
  }
  updateLoadStatusChangeListener(callback: StatusListener, id: number) {
    this.loadStatusChangeCallbacks[id] = callback;
  }
  removeLoadStatusChangeListener(id: number) {
    delete this.loadStatusChangeCallbacks[id];
  }
  /** Copies made earlier keep theirs. */
  removeAllLoadStatusChangeListener() {
    this.loadStatusChangeCallbacks = {};
  }

  protected changed(): this {
    for (const redraw of this.views) redraw(this.loadStatus);
    return this.answer();
  }

  protected answer(): this {
    const copy = new (this.constructor as new (from: ListAdapter<Row>) => this)(this);
    // The same rows are the same list to whoever draws them, also where `list` hands out copies.
    copy.rows = this.rows;
    return copy;
  }

  private either(whenEmpty: LoadStatus, otherwise: LoadStatus) {
    return this.isEmpty ? whenEmpty : otherwise;
  }

  /** Listeners hear of the new status before the adapter shows it. */
  private changeStatus(status: LoadStatus) {
    const before = this.loadStatus;
    if (status !== before)
      for (const listener of Object.values(this.loadStatusChangeCallbacks)) listener(status, before);
    this.loadStatus = status;
  }
}
