/*
 * Translates between the chosen menu items of a tab without nested questions and the plain keys,
 * texts and counts that are reported for it. Inside a bean a choice holds whole items. On the way
 * out the getters reduce them to keys; on the way back the restoring methods look the keys up in
 * the present menu. Missing data is replaced by an empty form in the constructors, so the getters
 * can read it without a test.
 */
import {
  AbsFilterBean,
  type BeanSource,
  defaultsOf,
  itemsWithKeys,
  joinTexts,
  keysOf,
  labelsOf,
} from './AbsFilterBean';
import { ItemsBean } from './ItemsBean';
import type { FilterGroup, FilterMenuItem, KeyMap, SelectChoice, SortChoice } from './types';

type GroupChoices = Record<string, FilterMenuItem[]>;
interface GroupsSource extends BeanSource<readonly FilterGroup[] | undefined, GroupChoices> {
  itemSeparator?: string;
}

/** Groups of check boxes. */
export class BaseFilterBean extends AbsFilterBean<readonly FilterGroup[], GroupChoices> {
  protected override readonly name = 'baseFilter';
  private readonly itemSeparator: string;

  constructor({ data, active, itemSeparator = ',' }: GroupsSource) {
    super({ data: data ?? [], active: active ?? {} });
    this.itemSeparator = itemSeparator;
  }

  get activeCount() {
    return Object.values(this.active).flat().length;
  }
  get activeHeaderDesc() {
    // Two separators are at work: `itemSeparator` within a group and a slash between groups, so A
    // and B of one group and C of another give `A,B/C` by default.
    return joinTexts(
      Object.values(this.active).map(items => labelsOf(items, this.itemSeparator)),
      '/',
    );
  }
  get defaultActive() {
    // A group without items gets no entry, not even an empty one.
    const groups = this.data.filter(({ menu }) => menu?.length);
    return Object.fromEntries(groups.map(({ key, menu }) => [key, defaultsOf(menu)]));
  }
  get handledActiveItems() {
    return Object.entries(this.active).map(([key, items]) => ({ key, selected: keysOf(items) }));
  }
  get deepestActive() {
    return undefined;
  }
  override get serverActive() {
    // Leaves out groups whose choice was emptied, whereas `handledActiveItems` still lists them
    // with no keys.
    const chosen = Object.entries(this.active).filter(([, items]) => items.length > 0);
    return Object.fromEntries(chosen.map(([key, items]) => [key, keysOf(items)]));
  }
  override getActiveFromServerActive(map: KeyMap) {
    // Only groups named in the map get an entry; the others stay absent, which the getters treat
    // like nothing chosen.
    const known = this.data.filter(({ key }) => map[key]);
    return Object.fromEntries(known.map(({ key, menu }) => [key, itemsWithKeys(menu, map[key])]));
  }
}

/** One grid of check boxes, or a plain list of which one item is chosen. */
export class MultiFilterBean extends ItemsBean<FilterGroup> {
  protected override readonly name = 'multiFilter';

  constructor({ data, active }: BeanSource<FilterGroup | undefined, FilterMenuItem[]>) {
    super({ data: data ?? { key: '' }, active });
  }

  get handledActiveItems() {
    return keysOf(this.active);
  }
  override getActiveFromDeepestActive(_map: KeyMap) {
    return undefined;
  }
}

/** Two items that take turns. */
export class SelectFilterBean extends AbsFilterBean<FilterGroup, SelectChoice> {
  protected override readonly name = 'selectFilter';

  constructor({ data, active }: BeanSource<FilterGroup | undefined, SelectChoice>) {
    super({ data: data ?? { key: '' }, active: active ?? { itemIndex: -1 } });
  }

  /** The other item; the first one if there is none yet. */
  get next(): SelectChoice {
    // The index -1 for none gives 0, then 0 gives 1, and 1 gives 0 again.
    return this.choiceOf((this.active.itemIndex + 1) % 2);
  }
  get activeCount() {
    // A choice here never adds to the count; it shows through the header text alone.
    return 0;
  }
  get activeHeaderDesc() {
    return this.active.item?.label ?? '';
  }
  get defaultActive() {
    // Without a default the index is -1 and `item` is undefined, the same form as the
    // constructor's empty choice. Of several defaults the last one wins.
    return this.choiceOf(this.menu.findLastIndex(item => item.isDefault));
  }
  get handledActiveItems() {
    return this.active.item?.key;
  }
  get deepestActive(): KeyMap {
    return this.active.item ? { [this.data.key]: [this.active.item.key] } : {};
  }
  override getActiveFromServerActive(map: KeyMap) {
    const [item] = itemsWithKeys(this.menu, map[this.data.key]);
    // `indexOf` compares by identity, so this needs the menu's own object from `itemsWithKeys`,
    // not a copy. If no key matched, `item` is undefined and the index becomes -1.
    return this.choiceOf(this.menu.indexOf(item));
  }

  private choiceOf(itemIndex: number): SelectChoice {
    return { itemIndex, item: this.menu[itemIndex] };
  }
  private get menu() {
    return this.data.menu ?? [];
  }
}

/** One item of one of several categories, by which a list is sorted. */
export class SortFilterBean extends AbsFilterBean<readonly FilterGroup[], SortChoice> {
  protected override readonly name = 'sortFilter';

  constructor({ data, active }: BeanSource<readonly FilterGroup[] | undefined, SortChoice>) {
    super({ data: data ?? [], active: active ?? {} });
  }

  get activeCount() {
    return this.active.item ? 1 : 0;
  }
  get activeHeaderDesc() {
    const { category, item } = this.active;
    // The category `价格` with the item `升序` reads `按价格升序排序`.
    return item ? `按${category?.label ?? ''}${item.label}排序` : '';
  }
  get defaultActive() {
    // Takes the last category that has a default, but the first default within it, because only
    // one item can be chosen. With no default both fields are undefined.
    const category = this.data.findLast(({ menu }) => defaultsOf(menu).length > 0);
    return { category, item: defaultsOf(category?.menu)[0] };
  }
  get handledActiveItems() {
    const { category, item } = this.active;
    // A category alone isn't a choice yet: it may be set without an item, and then nothing is
    // reported.
    return category && item ? { category: category.key, selected: item.key } : undefined;
  }
  get deepestActive(): KeyMap | undefined {
    const { category, item } = this.active;
    return category && item ? { [category.key]: [item.key] } : undefined;
  }
  override get clickParams() {
    const { category, item } = this.active;
    return category && item ? { [category.key]: this.activeHeaderDesc } : undefined;
  }
  override getActiveFromServerActive(map: KeyMap) {
    // Only the first category found in the map is used, and of its keys only the first matching
    // item. An empty list of keys still selects the category, but leaves `item` undefined.
    const category = this.data.find(({ key }) => map[key]);
    return { category, item: category && itemsWithKeys(category.menu, map[category.key])[0] };
  }
}
