/*
 * Keeps the tabs of a filter bar with their choices and translates these into header texts, keys
 * and the service form, and back. The type of a tab selects a bean class; FilterBean asks the
 * beans and gathers their answers by tab key. The constructor creates the beans twice: first
 * without a choice, to find the defaults or restore a choice from keys, then with the choice that
 * came out. An update or reset returns a new instance, so callers have to go on with the returned
 * one.
 */
import { type AbsFilterBean, type BeanSource, merged } from './AbsFilterBean';
import { categoryBean, DateBean } from './categoryBeans';
import { LevelOneBean, LevelTwoBean } from './levelBeans';
import { BaseFilterBean, MultiFilterBean, SelectFilterBean, SortFilterBean } from './tabBeans';
import type {
  CategoryChoice,
  FilterData,
  FilterSelectResult,
  FilterTab,
  FilterType,
  HandledSelect,
  HeaderStatusEntry,
  KeyMap,
  SelectChoice,
  TabChoice,
} from './types';

type TabBean = AbsFilterBean<unknown, TabChoice>;
type TabSource = BeanSource<unknown, TabChoice> & Pick<FilterTab, 'itemSeparator'>;
type TabBeanClass = new (source: TabSource) => TabBean;

/**
 * The cast hides that the classes take different data and choices, so the compiler doesn't check
 * whether a class suits its type. level_zero is absent because tabBean handles it before the
 * lookup.
 */
const beans = {
  base_filter: BaseFilterBean,
  sort_filter: SortFilterBean,
  multi_filter: MultiFilterBean,
  flat_filter: MultiFilterBean,
  select_filter: SelectFilterBean,
  date_filter: DateBean,
  level_two: LevelTwoBean,
  level_one: LevelOneBean,
} as unknown as Partial<Record<FilterType, TabBeanClass>>;

/** None for a type that this app doesn't know. */
function tabBean({ type, data, itemSeparator }: FilterTab, active?: TabChoice): TabBean | undefined {
  // The data of such a tab is itself one category, so the class depends on the type of that
  // category rather than on the type of the tab.
  if (type === 'level_zero') return categoryBean(data, active as CategoryChoice) as TabBean | undefined;
  const Bean = beans[type];
  return Bean && new Bean({ data, active, itemSeparator });
}

/** Services may name a tab without telling anything of it. */
export const withoutGaps = <Tab>(data: Record<string, Tab>): Record<string, Tab> =>
  Object.fromEntries(Object.entries(data).filter(([, tab]) => tab));

/**
 * Tabs whose data is a list. Without data they get [], the others {}, so a level_one tab can still
 * be iterated and a date_filter tab still read for its key.
 */
const listTypes: readonly FilterType[] = ['base_filter', 'sort_filter', 'level_two', 'level_one'];
/** They may also leave out only what is in it. */
const withData = (tab: FilterTab) =>
  tab.data ? tab : ({ ...tab, data: listTypes.includes(tab.type) ? [] : {} } as FilterTab);

export interface FilterSource {
  data: FilterData;
  /** What is chosen, in one of three forms: the later ones go first. Without any, the defaults are chosen. */
  active?: Record<string, TabChoice>;
  /**
   * One flat map of question keys for all tabs together.
   */
  deepestActive?: KeyMap;
  /**
   * Split by tab first, so equal question keys in two tabs stay apart.
   */
  serverActive?: Record<string, KeyMap>;
}

/** The tabs of a filter bar with what is chosen in them. It never changes: a choice gives the next one. */
export class FilterBean {
  readonly data: FilterData;
  /** By tab. */
  readonly active: Record<string, TabChoice>;
  /**
   * In the order of the data, without tabs of unknown type.
   */
  private readonly beans: [string, TabBean][];

  constructor({ data, active, deepestActive, serverActive }: FilterSource) {
    // The gaps have to go before withData, which reads a property of each tab.
    this.data = Object.fromEntries(
      Object.entries(withoutGaps(data)).map(([key, tab]) => [key, withData(tab)]),
    );
    // Needed before the choice is known, because defaults and restoring are both read from these
    // beans.
    this.beans = this.createBeans({});
    // Only a missing form is passed over. An empty serverActive still wins over the other two and
    // gives each bean an empty map to restore from.
    if (serverActive) this.active = this.getActiveFromServerActive(serverActive);
    else if (deepestActive) this.active = this.getActiveFromDeepestActive(deepestActive);
    else this.active = active ?? this.defaultActive;
    // A bean takes its choice when it is created, so the ones from above can't be used any
    // further.
    this.beans = this.createBeans(this.active);
  }

  private createBeans(active: Record<string, TabChoice>) {
    return Object.entries(this.data).flatMap(([key, tab]): [string, TabBean][] => {
      // Turns a null choice into undefined, so that the beans see one form of no choice.
      const bean = tabBean(tab, active[key] ?? undefined);
      return bean ? [[key, bean]] : [];
    });
  }
  private beanOf(wanted: string) {
    return this.beans.find(([key]) => key === wanted)?.[1];
  }
  /** What the beans give by tab, without those that give nothing. */
  private collect(read: (bean: TabBean, key: string) => TabChoice | undefined) {
    // A tab is left out only for undefined; an empty list is a choice and stays.
    const found = this.beans.map(([key, bean]) => [key, read(bean, key)]);
    return Object.fromEntries(found.filter(([, choice]) => choice !== undefined)) as Record<
      string,
      TabChoice
    >;
  }

  /**
   * Also true when the source named tabs but described none of them.
   */
  get isEmpty() {
    return Object.keys(this.data).length === 0;
  }
  get defaultActive() {
    return this.collect(bean => bean.defaultActive);
  }
  getActiveFromDeepestActive(map: KeyMap) {
    // Each bean gets the same map and picks out its own keys.
    return this.collect(bean => bean.getActiveFromDeepestActive(map));
  }
  getActiveFromServerActive(maps: Record<string, KeyMap>) {
    return this.collect((bean, key) => bean.getActiveFromServerActive(maps[key] ?? {}));
  }

  getActiveSelect(key: string): TabChoice | undefined {
    return this.active[key];
  }
  getActiveDesc(key: string) {
    return this.beanOf(key)?.activeHeaderDesc ?? '';
  }
  getHandledActiveSelect(key: string) {
    const data = this.beanOf(key)?.handledActiveItems;
    return { key, filterType: this.data[key]?.type, data } as HandledSelect;
  }
  get handledActive() {
    return this.beans.map(([key]) => this.getHandledActiveSelect(key));
  }
  get deepestActive() {
    // When two tabs use the same question key, the later tab wins: { a: [1] } and { a: [2] } give
    // { a: [2] }.
    return merged(this.beans.map(([, bean]) => bean.deepestActive));
  }
  get clickParams() {
    return merged(this.beans.map(([, bean]) => bean.clickParams));
  }
  get serverActive(): Record<string, KeyMap> {
    return Object.fromEntries(this.beans.map(([key, bean]) => [key, bean.serverActive]));
  }

  /** What the header shows, by tab. */
  headerStatus(openKey = ''): Record<string, HeaderStatusEntry> {
    // Goes through the data, not the beans, so a tab of unknown type still shows its title, with
    // an empty name and a count of 0.
    return Object.fromEntries(
      Object.entries(this.data).map(([key, { label, type }]) => {
        const activeCount = this.beanOf(key)?.activeCount ?? 0;
        // The direction of a select tab goes before open and close, so such a tab keeps showing
        // its direction while it is open.
        const status = this.statusOf(key) ?? (key === openKey ? 'open' : 'close');
        return [key, { title: label, name: this.getActiveDesc(key), status, type, activeCount }];
      }),
    );
  }
  private statusOf(key: string) {
    if (this.data[key].type !== 'select_filter') return undefined;
    const { itemIndex = -1 } = (this.active[key] ?? {}) as Partial<SelectChoice>;
    if (itemIndex < 0) return undefined;
    // The first item gives 'sortDown' and any later one 'sortUp'.
    return itemIndex === 0 ? 'sortDown' : 'sortUp';
  }

  updateActive(key: string, choice: TabChoice) {
    // Passes the choice explicitly, so the defaults don't come back in tabs that were emptied.
    return new FilterBean({ data: this.data, active: { ...this.active, [key]: choice } });
  }
  resetTargetTabActiveToDefault(key: string) {
    // Takes the old choice out first: a tab without a default then has no entry at all.
    const { [key]: _, ...others } = this.active;
    const choice = this.beanOf(key)?.defaultActive;
    return new FilterBean({
      data: this.data,
      active: choice === undefined ? others : { ...others, [key]: choice },
    });
  }

  /** What the bar reports when the choice in a tab has changed. Without a tab: what is chosen now. */
  result(changed?: { key: string; choice: TabChoice }): FilterSelectResult {
    // Has to be called on the bean that already holds the change: the handled forms, keys and
    // texts are read from this instance, and changed adds only the tab key and the raw choice.
    return {
      selectFilter: this.active,
      selectFilterItem: changed?.choice ?? {},
      handledSelectItem: changed ? this.getHandledActiveSelect(changed.key) : {},
      handledSelect: this.handledActive,
      activeFilterKey: changed?.key ?? '',
      deepestActive: this.deepestActive,
      clickParams: this.clickParams,
      serverActive: this.serverActive,
    };
  }
}
