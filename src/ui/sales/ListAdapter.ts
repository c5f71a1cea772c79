import { ListAdapter as KitListAdapter, type ListAdapterOptions } from '../common/list/ListAdapter';

/** The paged list of the sales apps: longer pages, and a `list` that callers may change as they like. */
export class ListAdapter<Row = unknown> extends KitListAdapter<Row> {
  constructor(options: ListAdapterOptions<Row> = {}) {
    super({ ...options, list: options.list, pageSize: options.pageSize ?? 15 });
  }

  override get list() {
    return [...this.rows];
  }
}
