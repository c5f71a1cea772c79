import { makeAutoObservable } from 'mobx';
import { PagedList, type PageRequest } from '#/shell/common/PagedList';
import { lastPosition, type Point, positionOrAlert, roughPosition } from '#/shell/sales/position';
import { type ActiveSelect, type ActiveTasks, MerchantFilter } from './MerchantFilter';
import type { FilterMenuRecord, MenuKey } from './menus';

type Params = MerchantFilter['params'];

interface ListQuery extends PageRequest<unknown> {
  /** The chosen filters and the order. */
  params: Params;
  /** Where the salesperson is. */
  point: Point;
}

interface Counts {
  /** How many merchants the filters leave. */
  total?: number;
  /** How many are the salesperson's own, whatever he filters; only his own pool knows. */
  own?: number;
}

interface Settings<Row> {
  loadMenu?: () => Promise<FilterMenuRecord>;
  load: (query: ListQuery) => Promise<{ rows?: Row[] } & Counts>;
  idOf: (row: Row) => unknown;
  pageSize?: number;
  /** What the list shows when nobody knows where the salesperson is: nothing, unless it says that it goes on. */
  worksWithoutPosition?: boolean;
  /** Tells the analytics what was chosen in which menu, once the list shows it. */
  report?: (filter: MerchantFilter, menu: MenuKey) => void;
  /** Tells them that the choice in an open menu was taken back. */
  reportReset?: () => void;
}

/**
 * Merchants near the salesperson, in the order and with the filters that he chooses. Opening the list or pulling it down
 * looks anew where he is; the menus are loaded once.
 */
export class FilteredList<Row> {
  readonly filter = new MerchantFilter();
  readonly list: PagedList<Row, Params, Counts>;
  point: Point = { lat: '', lon: '' };
  private unreported?: MenuKey;

  constructor(private readonly settings: Settings<Row>) {
    makeAutoObservable<this, 'settings'>(this, { settings: false }, { autoBind: true });
    this.list = new PagedList<Row, Params, Counts>({
      pageSize: settings.pageSize,
      idOf: settings.idOf,
      end: 'empty page',
      load: this.load,
    });
  }

  get counts(): Counts {
    return this.list.rest ?? {};
  }

  /** Loads the list from its first page, with the filters as they are. */
  open() {
    return this.list.show(this.filter.params);
  }

  choose<Key extends MenuKey>(key: Key, chosen: ActiveSelect[Key], tasks?: ActiveTasks) {
    this.filter.choose(key, chosen, tasks);
    this.unreported = key;
    return this.open();
  }

  /** The choice in an open menu was taken back; the list stays until it is confirmed. */
  noteReset() {
    this.settings.reportReset?.();
  }

  private async load(request: PageRequest<Row>) {
    if (request.offset === 0) await this.prepare(request.isAsked);
    const { params } = this.filter;
    const { rows, ...counts } = await this.settings.load({ ...request, params, point: this.point });
    if (request.offset > 0) return { rows, choice: params };
    this.reportChoice();
    // Pages can be short in the middle of the list: how many there are in all tells its end.
    return { rows, choice: params, total: counts.total || undefined, rest: counts };
  }

  private async prepare(isAsked: boolean) {
    const { loadMenu } = this.settings;
    const isUnasked = loadMenu && !this.filter.filterMenu;
    const [, menu] = await Promise.all([this.locate(isAsked), isUnasked ? loadMenu() : undefined]);
    this.keepPosition();
    if (menu) this.filter.take(menu);
  }

  private async locate(isAsked: boolean) {
    if (!this.settings.worksWithoutPosition && !lastPosition()) await positionOrAlert();
    else await roughPosition(isAsked);
  }

  private keepPosition() {
    const { lat, lon } = lastPosition() ?? this.point;
    this.point = { lat, lon };
  }

  private reportChoice() {
    if (this.unreported) this.settings.report?.(this.filter, this.unreported);
    this.unreported = undefined;
  }
}
