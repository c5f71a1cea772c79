import { makeAutoObservable } from 'mobx';
import {
  type ChosenTasks,
  type TaskOption,
  type TaskTypeGroup,
  taskTypesOf,
} from '#/ui/sales/filterMenus/TaskTypePicker';
import type { ChosenOptions } from '#/ui/sales/filterPanel/types';
import {
  chosenNames,
  defaultActive,
  defaultSort,
  type FilterMenuRecord,
  getFilterParams,
  type MenuKey,
  mutexKeys,
  type SortField,
  splitTaskTypes,
} from './menus';

/** The places of the chosen options in each menu. */
export interface ActiveSelect {
  /** One for each module. */
  base_filter: ChosenOptions[];
  task_filter: ChosenOptions;
  common_use_filter: ChosenOptions;
  /** Of the field and of its direction. */
  sort: number[];
}

/** The chosen tasks, by the code of their type. */
export interface ActiveTasks {
  activeIndex: number;
  droped: ChosenTasks;
  rows: readonly TaskOption[];
}

const nothing: ActiveSelect = { base_filter: [], task_filter: {}, common_use_filter: {}, sort: [] };
const noTasks: ActiveTasks = { activeIndex: 0, droped: {}, rows: [] };

/** Empty for the service's own. */
interface Order {
  sort_id?: string | number;
  sort_type?: 1 | 2;
}

/** The menus of a list of merchants, and what the salesperson has chosen in them. */
export class MerchantFilter {
  filterMenu: FilterMenuRecord | undefined;
  activeSelect = nothing;
  activeMainTypes = noTasks;
  /** The group of task types, which stands apart from the other tasks. */
  dropData: TaskTypeGroup | undefined;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  /** Takes over the gateway's menus with the choices that it begins with. */
  take(menu: FilterMenuRecord) {
    const { types, rest } = splitTaskTypes(menu.task_filter?.data);
    this.dropData = types;
    this.filterMenu = { ...menu, task_filter: menu.task_filter && { data: rest } };
    this.activeMainTypes = noTasks;
    this.activeSelect = {
      base_filter: (menu.base_filter?.data ?? []).map(groups => defaultActive(groups)),
      task_filter: defaultActive(rest),
      common_use_filter: defaultActive(menu.common_use_filter?.data),
      sort: defaultSort(menu.sort),
    };
  }

  /** The next load asks for the menus anew. */
  reset() {
    this.filterMenu = undefined;
    this.activeSelect = nothing;
    this.activeMainTypes = noTasks;
  }

  get mutexKeys() {
    return mutexKeys(this.filterMenu?.base_filter?.data, this.filterMenu?.config?.select_one);
  }

  choose<Key extends MenuKey>(key: Key, chosen: ActiveSelect[Key], tasks?: ActiveTasks) {
    this.activeSelect = { ...this.activeSelect, [key]: chosen };
    if (tasks) this.activeMainTypes = tasks;
  }

  /** The chosen way to sort: a field, and the place of its direction. */
  private get sorting(): { field?: SortField; direction: number } {
    const [main = -1, direction = 0] = this.activeSelect.sort;
    return { field: this.filterMenu?.sort?.field?.[main], direction };
  }

  /** What the gateway is asked with. */
  get params() {
    const { base_filter, task_filter, common_use_filter } = this.filterMenu ?? {};
    const chosen = this.activeSelect;
    const { droped } = this.activeMainTypes;
    const modules = (base_filter?.data ?? []).map((groups, index) =>
      getFilterParams(groups, chosen.base_filter[index]),
    );
    const { field, direction } = this.sorting;
    return {
      block_ids: Object.assign(
        {},
        ...modules,
        getFilterParams(task_filter?.data, chosen.task_filter),
        getFilterParams(common_use_filter?.data, chosen.common_use_filter),
      ) as Record<string, unknown[]>,
      filter: {
        task_types: Object.keys(droped),
        task_object_id: Object.fromEntries(
          Object.entries(droped).map(([type, ids]) => [type, ids.map(id => `${type}_${id}`)]),
        ),
      },
      sort: (field ? { sort_id: field.value, sort_type: direction === 0 ? 1 : 2 } : {}) as Order,
    };
  }

  /** The types among which the chosen tasks are. */
  get chosenTaskTypes() {
    return (taskTypesOf(this.dropData) ?? []).filter(
      ({ value }) => String(value) in this.activeMainTypes.droped,
    );
  }

  /** What is chosen in a menu, in words; empty when nothing is. */
  title(key: MenuKey): string {
    const { base_filter, task_filter, common_use_filter } = this.filterMenu ?? {};
    const chosen = this.activeSelect;
    switch (key) {
      case 'base_filter':
        return chosen.base_filter
          .flatMap((places, index) => chosenNames(base_filter?.data?.[index], places))
          .join('/');
      case 'task_filter':
        return [
          ...chosenNames(task_filter?.data, chosen.task_filter),
          ...this.chosenTaskTypes.map(({ name }) => name),
        ].join('/');
      case 'common_use_filter':
        return chosenNames(common_use_filter?.data, chosen.common_use_filter).join('/');
      case 'sort': {
        const { field, direction } = this.sorting;
        const name = field?.menu?.[direction]?.name;
        return field && name ? `按${field.sort_name}${name}` : '';
      }
    }
  }
}
