import { same } from '#/platform/functions';
import type { TaskType, TaskTypeGroup } from '#/ui/sales/filterMenus/TaskTypePicker';
import type { ChosenOptions, FilterOption, OptionGroup } from '#/ui/sales/filterPanel/types';

type Code = string | number;

interface SortDirection {
  name: string;
  value?: Code;
}

export interface SortField {
  value?: Code;
  sort_name: string;
  is_default?: Code;
  menu?: SortDirection[];
}

/** The menus that the gateway sends for a list of merchants. */
export interface FilterMenuRecord {
  base_filter?: { data?: OptionGroup[][] };
  /** The types of tasks stand among the other groups, in an option of their own. */
  task_filter?: { data?: OptionGroup<FilterOption & { menu?: TaskType[] }>[] };
  common_use_filter?: { data?: OptionGroup[] };
  sort?: { field?: SortField[]; default_value?: Code; default_direction?: Code };
  /** Lists of block ids; only one group of each list may have a choice. */
  config?: { select_one?: Code[][] };
}

export type MenuKey = 'base_filter' | 'task_filter' | 'common_use_filter' | 'sort';

/** The places of the options that are chosen when the menu arrives. */
export const defaultActive = (groups: readonly OptionGroup[] = []): ChosenOptions =>
  Object.fromEntries(
    groups
      .filter(({ menu = [] }) => menu.length > 0)
      .map(({ key, menu = [] }) => [
        key,
        menu.flatMap(({ is_default }, index) => (Number(is_default) === 1 ? [index] : [])),
      ]),
  );

// Some menus begin each group with an option that stands for no restriction. It shows as chosen as long as no other is, but
// is no choice: the menu's name would say it, before the names of what is chosen in other groups.

export const withFirst = (groups: readonly OptionGroup[] = [], chosen: ChosenOptions): ChosenOptions =>
  Object.fromEntries(groups.map(({ key }) => [key, chosen[key]?.length ? chosen[key] : [0]]));

export const withoutFirst = (chosen: ChosenOptions): ChosenOptions =>
  Object.fromEntries(Object.entries(chosen).map(([key, places]) => [key, places.filter(Boolean)]));

const placeOf = <Item extends { value?: Code }>(items: readonly Item[] = [], value?: Code) =>
  items.findLastIndex(item => same(item.value, value));

/** The places of the field and of the direction to begin with; empty when the menu names none. */
export function defaultSort({ field, default_value, default_direction }: FilterMenuRecord['sort'] = {}) {
  const main = placeOf(field, default_value);
  const direction = placeOf(field?.[main]?.menu, default_direction);
  return direction < 0 ? [] : [main, direction];
}

const blockOf = ({ block_id, menu }: OptionGroup) => block_id ?? menu?.[0]?.block_id;

/** For each module the keys of the groups that exclude each other. */
export const mutexKeys = (modules: readonly OptionGroup[][] = [], selectOne: readonly Code[][] = []) =>
  modules.map(groups =>
    groups
      .filter(group => selectOne.some(blocks => blocks.some(block => same(block, blockOf(group)))))
      .map(({ key }) => key),
  );

/** What the gateway gets of the chosen options, by the key of their group: their ids, or all values of those without. */
export const getFilterParams = (groups: readonly OptionGroup[] = [], chosen?: ChosenOptions) =>
  chosen
    ? Object.fromEntries(
        groups.map(({ key, menu = [] }) => [
          key,
          (chosen[key] ?? []).flatMap(index => menu[index]?.id ?? menu[index]?.value),
        ]),
      )
    : {};

const isTaskTypes = ({ key }: OptionGroup) => key === 'task_types';

/** Takes the task types out of the other groups of the task menu. */
export const splitTaskTypes = (groups: readonly OptionGroup[] = []) => ({
  types: groups.find(isTaskTypes) as (OptionGroup & TaskTypeGroup) | undefined,
  rest: groups.filter(group => !isTaskTypes(group)),
});

/** Gives a way to sort the two directions that the gateway leaves out. */
export const filterMaker = (field: SortField) => {
  const isFar = /距离|时间/.test(field.sort_name);
  const [first, second] = isFar ? ['从近到远', '从远到近'] : ['从低到高', '从高到低'];
  const menu = [
    { name: first, value: 1 },
    { name: second, value: 2 },
  ];
  return { ...field, name: field.sort_name, menu };
};

/** The names of the chosen options. */
export const chosenNames = (groups: readonly OptionGroup[] = [], chosen: ChosenOptions = {}) =>
  Object.entries(chosen).flatMap(([key, places]) => {
    const menu = groups.find(group => group.key === key)?.menu ?? [];
    return places.flatMap(index => menu[index]?.filter_name ?? []);
  });
