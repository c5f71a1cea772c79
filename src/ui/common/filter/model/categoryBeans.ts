/*
 * Turns the answer to one question into a count, a header text and keys, and keys back into an
 * answer. There is a class for each kind of question, chosen by the category's type, and callers
 * work through the abstract bean they share. The constructors replace a missing choice with an
 * empty one, so the getters can read it without checks. Writing and reading keys belong together:
 * a change to the form in deepestActive needs the same change in the method that restores from it.
 */
import dayjs from 'dayjs';
import { same } from '#/platform/functions';
import { getSortDays } from '../../calendar/dates';
import {
  AbsFilterBean,
  type BeanSource,
  defaultsOf,
  itemsWithKeys,
  joinTexts,
  keysOf,
  labelsOf,
  withKeys,
} from './AbsFilterBean';
import { ItemsBean } from './ItemsBean';
import type {
  CategoryChoice,
  DateFilterData,
  DragChoice,
  FilterCategory,
  FilterMenuItem,
  Key,
  KeyMap,
  StepChoice,
  SubCategoryChoice,
} from './types';

/** A category without a key has none in the maps of its tab either. */
const keyOf = ({ key = '' }: { key?: string }) => key;

/** A question that is answered with check boxes. */
export class BaseBean extends ItemsBean<FilterCategory> {
  get handledActiveItems() {
    return { type: 'default', key: keyOf(this.data), active: keysOf(this.active) };
  }
  override get clickParams() {
    return { [keyOf(this.data)]: this.activeHeaderDesc };
  }
  override getActiveFromDeepestActive(map: KeyMap) {
    // Both forms hold the keys of this question under its own key, so one way of reading serves
    // both. A missing key gives an empty list.
    return this.getActiveFromServerActive(map);
  }
}

/** A range of steps. */
export class StepBean extends AbsFilterBean<FilterCategory, StepChoice> {
  constructor({ data, active }: BeanSource<FilterCategory, StepChoice>) {
    super({ data, active: active ?? {} });
  }

  get activeCount() {
    // The two ends make one choice, and one of them is enough.
    return this.active.startItem || this.active.endItem ? 1 : 0;
  }
  get activeHeaderDesc() {
    const { startItem, endItem } = this.active;
    // An end that isn't chosen stays blank: only B as the start gives 'B到'.
    return this.activeCount ? `${startItem?.label ?? ''}到${endItem?.label ?? ''}` : '';
  }
  get defaultActive() {
    return this.between(this.data.startKey, this.data.endKey);
  }
  get handledActiveItems() {
    const { startItem, endItem } = this.active;
    return { type: 'step', key: keyOf(this.data), active: { start: startItem?.key, end: endItem?.key } };
  }
  get deepestActive(): KeyMap {
    if (!this.activeCount) return {};
    // An end that isn't chosen leaves its side open.
    const { menu = [] } = this.data;
    // With steps 1, 2 and 3 and only a start at 2, the keys are [2, 3]. Restored from them, the
    // open end comes back as the last step.
    const { startItem = menu[0], endItem = menu[menu.length - 1] } = this.active;
    // With an empty menu an open end finds no step, and the filter drops it.
    return { [keyOf(this.data)]: keysOf([startItem, endItem].filter(Boolean)) };
  }
  override get clickParams() {
    return { [keyOf(this.data)]: this.activeHeaderDesc };
  }
  override getActiveFromDeepestActive(map: KeyMap) {
    const keys = map[keyOf(this.data)];
    // A question that the map doesn't mention gives undefined, which is no choice, rather than a
    // range with two open ends.
    return keys && this.between(keys[0], keys[1]);
  }

  private between(start?: Key, end?: Key): StepChoice {
    const step = (key?: Key) => this.data.menu?.find(item => same(item.key, key));
    // A key that isn't in the menu leaves its end open.
    return { startItem: step(start), endItem: step(end) };
  }
}

/** A range of numbers, whose ends may be open. */
export class DragBean extends AbsFilterBean<FilterCategory, DragChoice> {
  constructor({ data, active }: BeanSource<FilterCategory, DragChoice>) {
    // Fills in the limits once, so every comparison and text below works with the same min and
    // max.
    super({ data: { ...data, min: data.min ?? 0, max: data.max ?? 100 }, active: active ?? {} });
  }

  get activeCount() {
    const { releaseMin, releaseMax, min, max } = this.data;
    const { active } = this;
    // Zero and undefined are treated alike here, so a range from 0 to 0 counts as no choice.
    if (!active.start && !active.end) return 0;
    // An end that can be released counts as soon as its flag is off, even if its number is at the
    // limit; one that can't is compared with the limit. For 0 to 80 within 0 to 100, with the
    // start released, only the end differs.
    const startDiffers = releaseMin ? !active.releaseMin : active.start !== min;
    const endDiffers = releaseMax ? !active.releaseMax : active.end !== max;
    return startDiffers || endDiffers ? 1 : 0;
  }
  get activeHeaderDesc() {
    if (!this.activeCount) return '';
    const { minLabel, maxLabel, min, max, unit = '' } = this.data;
    const { active } = this;
    // A released end shows its label or, if that is missing or empty, the limit: a released start
    // with min 0 and an end of 80元 give '<0到80元'.
    const lower = active.releaseMin ? minLabel || `<${min}` : `${active.start}${unit}`;
    const upper = active.releaseMax ? maxLabel || `>${max}` : `${active.end}${unit}`;
    return `${lower}到${upper}`;
  }
  get defaultActive() {
    // An end starts released if the category allows it and its initial value is missing or reaches
    // the limit: with min 0, a start of 10 isn't released. Start and end themselves may stay
    // undefined, which counts as no choice.
    const { start, end, min = 0, max = 100, unit } = this.data;
    return {
      start,
      end,
      releaseMin: Boolean(this.data.releaseMin) && (start ?? min) <= min,
      releaseMax: Boolean(this.data.releaseMax) && (end ?? max) >= max,
      unit,
    };
  }
  get handledActiveItems() {
    return { type: 'drag', key: keyOf(this.data), active: this.active };
  }
  get deepestActive(): KeyMap {
    const { start, end, releaseMin, releaseMax } = this.active;
    if (start === undefined && end === undefined) return {};
    const { min = 0, max } = this.data;
    // The flags travel as a mark at the end of the text: a released 0 and a fixed 80 become ['0-',
    // '80'], a released 100 becomes '100+'.
    const range = [`${start ?? min}${releaseMin ? '-' : ''}`, `${end ?? max}${releaseMax ? '+' : ''}`];
    return { [keyOf(this.data)]: range };
  }
  override get clickParams() {
    return { [keyOf(this.data)]: this.activeHeaderDesc };
  }
  override getActiveFromDeepestActive(map: KeyMap) {
    const range = map[keyOf(this.data)];
    if (!range?.length) return undefined;
    // The list has to hold both ends. They are made texts first, because the marks are read with
    // string methods.
    const [lower, upper] = range.map(String);
    // Removes only the mark at the very end, so the minus sign of a negative number survives:
    // '-5-' gives -5, released.
    return {
      start: Number(lower.replace(/-$/, '')),
      end: Number(upper.replace(/\+$/, '')),
      releaseMin: lower.endsWith('-'),
      releaseMax: upper.endsWith('+'),
      unit: this.data.unit,
    };
  }
}

/** Items of several sub-categories. */
export class SortBean extends AbsFilterBean<FilterCategory & { menu: FilterMenuItem[] }, SubCategoryChoice> {
  constructor({ data, active }: BeanSource<FilterCategory, SubCategoryChoice>) {
    // A sub-category without a key gets one from its place, such as index0, so choices kept under
    // it depend on the order of the menu.
    const menu = withKeys(data.menu);
    // Chosen items must still be in the menu, except where needQuery is set: those items come from
    // the page and can't be checked here.
    const chosen = menu.flatMap(({ key, needQuery, menu: items }) => {
      const kept = active?.active?.[key]?.filter(
        ({ key: chosenKey }) => needQuery || items?.some(item => item.key === chosenKey),
      );
      // A sub-category that was never chosen stays absent, while one that lost all its items keeps
      // an empty list.
      return kept ? [[key, kept]] : [];
    });
    super({ data: { ...data, menu }, active: { active: Object.fromEntries(chosen) } });
  }

  get activeCount() {
    return Object.values(this.active.active).flat().length;
  }
  get activeHeaderDesc() {
    // Commas join the items of one sub-category and slashes the sub-categories: A and B in one and
    // C in another give 'A,B/C'. Empty texts are skipped.
    return joinTexts(Object.values(this.clickParams), '/');
  }
  get defaultActive() {
    return this.choose(({ menu }) => defaultsOf(menu));
  }
  get handledActiveItems() {
    const active = Object.entries(this.active.active).map(([key, items]) => ({ key, active: keysOf(items) }));
    return { type: 'sort', key: keyOf(this.data), active };
  }
  get deepestActive() {
    const chosen = Object.entries(this.active.active).filter(([, items]) => items.length > 0);
    // Keyed by sub-category, not by the category itself, so these keys share one map with the
    // question keys of other beans.
    return Object.fromEntries(chosen.map(([key, items]) => [key, keysOf(items)]));
  }
  override get clickParams(): Record<string, string> {
    return Object.fromEntries(
      Object.entries(this.active.active).map(([key, items]) => [key, labelsOf(items, ',')]),
    );
  }
  override getActiveFromDeepestActive(map: KeyMap) {
    return this.choose(({ key, menu }) => itemsWithKeys(menu, map[key]));
  }

  private choose(itemsOf: (subCategory: FilterMenuItem) => FilterMenuItem[]): SubCategoryChoice {
    const choices = this.data.menu.map(subCategory => [subCategory.key, itemsOf(subCategory)] as const);
    // Sub-categories for which nothing was found are left out instead of holding an empty list.
    return { active: Object.fromEntries(choices.filter(([, items]) => items.length > 0)) };
  }
}

/** A day, or the two ends of a range of days. */
export class DateBean extends AbsFilterBean<FilterCategory | DateFilterData, string[]> {
  constructor({ data, active }: BeanSource<FilterCategory | DateFilterData, string[]>) {
    super({ data, active: active ?? [] });
  }

  get activeCount() {
    return this.active.length > 0 ? 1 : 0;
  }
  get activeHeaderDesc() {
    // Hands over a copy, so the order in active, which the keys report, can't be changed by the
    // sorting.
    const days = getSortDays([...this.active]).map(day => dayjs(day).format('YYYY年MM月DD日'));
    // The Set merges equal ends, so a range from a day to the same day shows that day once.
    return [...new Set(days)].join(' - ');
  }
  get defaultActive() {
    return this.data.dates ?? [];
  }
  get handledActiveItems() {
    return { type: 'date', key: keyOf(this.data), active: this.active };
  }
  get deepestActive(): KeyMap {
    // Without days this still writes the key, with an empty list.
    return { [keyOf(this.data)]: this.active };
  }
  override get clickParams() {
    return { [keyOf(this.data)]: this.activeHeaderDesc };
  }
  override getActiveFromDeepestActive(map: KeyMap) {
    return map[keyOf(this.data)]?.map(String);
  }
}

/**
 * By category type. A new type needs its class here, or its questions get no bean.
 */
const beans = { default: BaseBean, step: StepBean, drag: DragBean, sort: SortBean, date: DateBean };

/** The bean of a category; none for a type that this app doesn't know. */
export function categoryBean(data: FilterCategory, active?: CategoryChoice) {
  // A category without a type is a default one. The cast admits undefined because services may
  // send types that aren't in the table.
  const Bean = beans[data.type ?? 'default'] as
    | (new (
        source: BeanSource<FilterCategory, CategoryChoice>,
      ) => AbsFilterBean<FilterCategory, CategoryChoice>)
    | undefined;
  return Bean && new Bean({ data, active: active ?? undefined });
}
