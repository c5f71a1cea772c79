/*
 * Keeps a choice as menu records and derives count, text and keys from them; restoring looks the
 * keys up in the menu again.
 */
import { AbsFilterBean, type BeanSource, defaultsOf, itemsWithKeys, keysOf, labelsOf } from './AbsFilterBean';
import type { FilterMenuItem, KeyMap } from './types';

/** Items of one menu. */
export abstract class ItemsBean<Data extends { key?: string; menu?: FilterMenuItem[] }> extends AbsFilterBean<
  Data,
  FilterMenuItem[]
> {
  constructor({ data, active }: BeanSource<Data, FilterMenuItem[]>) {
    super({ data, active: active ?? [] });
  }

  get activeCount() {
    return this.active.length;
  }
  get activeHeaderDesc() {
    return labelsOf(this.active, '/');
  }
  get defaultActive() {
    return defaultsOf(this.data.menu);
  }
  get deepestActive(): KeyMap {
    // Without a choice the question is absent from the map instead of holding an empty list.
    return this.active.length > 0 ? { [this.data.key ?? '']: keysOf(this.active) } : {};
  }
  override getActiveFromServerActive(map: KeyMap) {
    // Gives items in menu order and drops keys that the menu no longer has.
    return itemsWithKeys(this.data.menu, map[this.data.key ?? '']);
  }
}
