/*
 * Binds a list adapter to one component, so that pages need not store the returned copies
 * themselves. The overridden changes first run in `ListAdapter`, which tells listeners and views,
 * and then `updateUI` hands the component a fresh copy. `updateList` isn't among them and leaves
 * the component's state alone.
 */
import { ListAdapter, type ListAdapterOptions } from './ListAdapter';

interface Options<Row> extends ListAdapterOptions<Row> {
  /** A component that draws the adapter from its state. */
  listView?: { setState(state: { adapter: unknown }): void };
  isUpdateUIWhenStatusChange?: boolean;
}

/** Puts a copy of itself into the state of one component after each change; changes give the adapter itself. */
export class AutoUIListAdapter<Row = unknown> extends ListAdapter<Row> {
  listView: Options<Row>['listView'];
  readonly isUpdateUIWhenStatusChange: boolean;

  constructor(options: Options<Row> = {}) {
    super(options);
    this.listView = options.listView;
    this.isUpdateUIWhenStatusChange = options.isUpdateUIWhenStatusChange ?? true;
  }

  setAdapterView(view: Options<Row>['listView']) {
    this.listView = view;
  }

  updateUI() {
    // A copy, so that the component gets a new object in its state while this adapter goes on
    // changing.
    if (this.isUpdateUIWhenStatusChange) this.listView?.setState({ adapter: new AutoUIListAdapter(this) });
    return this;
  }

  override appendList(items?: readonly Row[] | null) {
    return super.appendList(items).updateUI();
  }
  override setLoading(loading?: Parameters<ListAdapter['setLoading']>[0]) {
    return super.setLoading(loading).updateUI();
  }
  override setLoadFail(failed?: unknown) {
    return super.setLoadFail(failed).updateUI();
  }
  override setLoadAll(complete?: unknown) {
    return super.setLoadAll(complete).updateUI();
  }
  /**
   * Quiet unless asked to redraw, for instance when a load follows at once and updates the
   * component anyway.
   */
  override reset(redraw = false) {
    super.reset();
    return redraw ? this.updateUI() : this;
  }

  /**
   * Makes the inherited changes return this adapter, so the `updateUI` chained to them works on it
   * and not on a copy.
   */
  protected override answer() {
    return this;
  }
}
