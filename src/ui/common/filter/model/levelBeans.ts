/*
 * Combines the answers of nested questions into the counts, header text and key maps of one tab. A
 * two-level bean holds one-level beans, and those hold the beans that `categoryBean` makes, so a
 * getter read at the top runs down to the single questions and its results are joined on the way
 * back. Both constructors first fit the given choice to the data, so entries under unknown keys
 * don't survive.
 */
import { AbsFilterBean, type BeanSource, joinTexts, merged, withKeys } from './AbsFilterBean';
import { categoryBean } from './categoryBeans';
import type {
  CategoryChoice,
  FilterCategory,
  GroupChoice,
  KeyMap,
  LevelGroup,
  LevelOneChoice,
  LevelTwoChoice,
} from './types';

type Keyed<Entry> = Entry & { key: string };

/** What several questions tell together. */
abstract class ManyBeans<Data, Active> extends AbsFilterBean<Data, Active> {
  /** By their keys, in their order. */
  protected abstract readonly beans: Record<string, AbsFilterBean>;

  get activeCount() {
    return Object.values(this.beans).reduce((sum, bean) => sum + bean.activeCount, 0);
  }
  get activeHeaderDesc() {
    return joinTexts(
      Object.values(this.beans).map(bean => bean.activeHeaderDesc),
      '/',
    );
  }
  /**
   * The result is one flat map without the keys of the groups, which is why restoring hands the
   * same whole map to each child.
   */
  get deepestActive(): KeyMap {
    return merged(Object.values(this.beans).map(bean => bean.deepestActive));
  }
  override get clickParams() {
    return merged(Object.values(this.beans).map(bean => bean.clickParams));
  }
}

/** A list of questions. */
export class LevelOneBean extends ManyBeans<Keyed<FilterCategory>[], LevelOneChoice> {
  protected readonly beans: Record<string, AbsFilterBean<unknown, CategoryChoice>>;

  constructor({ data, active }: BeanSource<readonly FilterCategory[] | undefined, LevelOneChoice>) {
    const categories = withKeys(data);
    // Drops answers to questions that the data lacks: with the categories `a` and `b`, the keys
    // `a` and `z` leave only `a`.
    const known = Object.entries(active ?? {}).filter(([key]) =>
      categories.some(category => category.key === key),
    );
    super({ data: categories, active: Object.fromEntries(known) });
    // Reads `this.active`, so it must follow `super`. A category without a bean is left out of
    // counts, texts and defaults, though its choice stays in `active`.
    this.beans = Object.fromEntries(
      categories.flatMap(category => {
        const bean = categoryBean(category, this.active[category.key]);
        return bean ? [[category.key, bean]] : [];
      }),
    );
  }

  get defaultActive() {
    return mapValues(this.beans, bean => bean.defaultActive);
  }
  get handledActiveItems() {
    return Object.values(this.beans).map(bean => bean.handledActiveItems);
  }
  override getActiveFromDeepestActive(map: KeyMap): LevelOneChoice {
    const restored = Object.entries(this.beans).map(
      ([key, bean]) => [key, bean.getActiveFromDeepestActive(map)] as const,
    );
    // A question that restores nothing leaves no key at all, instead of a key with undefined.
    return Object.fromEntries(restored.filter(([, choice]) => choice !== undefined)) as LevelOneChoice;
  }
}

/** Lists of questions under titles, which may be folded. */
export class LevelTwoBean extends ManyBeans<Keyed<LevelGroup>[], LevelTwoChoice> {
  protected readonly beans: Record<string, LevelOneBean>;

  constructor({ data, active }: BeanSource<readonly LevelGroup[] | undefined, LevelTwoChoice>) {
    const groups = withKeys(data);
    // Built before `super` because the choice passed there is taken from these beans; `this` can't
    // be used yet, hence the local constant.
    const beans = Object.fromEntries(
      groups.map(({ key, category }) => [
        key,
        new LevelOneBean({ data: category, active: active?.[key]?.active }),
      ]),
    );
    // Each group gets an entry, even without a given choice. The spread keeps `isFold`; `active`
    // must come after it, so that the filtered choice of the bean wins.
    super({
      data: groups,
      active: mapValues(beans, (bean, key) => ({ ...active?.[key], active: bean.active })),
    });
    this.beans = beans;
  }

  get defaultActive() {
    return Object.fromEntries(
      this.data.map(({ key, canFold, isFold }) => {
        // Only a foldable group carries `isFold`, and a missing flag becomes false.
        const choice: GroupChoice = { active: this.beans[key].defaultActive };
        return [key, canFold ? { ...choice, isFold: Boolean(isFold) } : choice];
      }),
    );
  }
  get handledActiveItems() {
    // The constructor derives `active` from the beans, so both have the same keys and each lookup
    // finds its bean.
    return Object.entries(this.active).map(([key, { active: _, ...fold }]) => ({
      ...fold,
      key,
      active: this.beans[key].handledActiveItems,
    }));
  }
  override getActiveFromDeepestActive(map: KeyMap): LevelTwoChoice {
    // Unfolds each group, even one in which nothing was restored.
    return mapValues(this.beans, bean => ({ isFold: false, active: bean.getActiveFromDeepestActive(map) }));
  }
}

function mapValues<Value, Result>(record: Record<string, Value>, map: (value: Value, key: string) => Result) {
  return Object.fromEntries(Object.entries(record).map(([key, value]) => [key, map(value, key)]));
}
