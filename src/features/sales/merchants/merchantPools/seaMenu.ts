import { same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import type { ChosenOptions, OptionGroup } from '#/ui/sales/filterPanel/types';
import type { FilterMenuRecord } from '../../blocks/merchantFilter/menus';

interface SeaGroup {
  key: string;
  filter_name: string;
  default_value?: Id[];
  /** The first option restricts nothing. */
  menu?: { name: string; value: Id[] }[];
}

interface SeaBlock {
  data?: SeaGroup[];
}

/** Menus for merchants of nobody, as an older service sends them. */
export interface SeaMenuRecord {
  base_filter?: SeaBlock;
  /** The types of tasks have the same form in all menus. */
  task_filter?: { data?: (SeaGroup | OptionGroup)[] };
  common_use_filter?: SeaBlock;
  sort?: FilterMenuRecord['sort'];
}

const isTaskTypes = (group: SeaGroup | OptionGroup): group is OptionGroup => group.key === 'task_types';

/** To choose nothing says the same as the first option, which is left out. */
const groupOf = ({ menu = [], default_value = [], ...group }: SeaGroup): OptionGroup => ({
  ...group,
  menu: menu.slice(1).map(({ name, value }) => ({
    filter_name: name,
    value,
    is_default: value.length === 1 && default_value.some(given => same(given, value[0])) ? 1 : 0,
  })),
});

/** The same menus in the form that lists of merchants have them in. */
export const fromSeaMenu = (menu: SeaMenuRecord): FilterMenuRecord => ({
  base_filter: menu.base_filter && { data: [(menu.base_filter.data ?? []).map(groupOf)] },
  task_filter: menu.task_filter && {
    data: (menu.task_filter.data ?? []).map(group =>
      isTaskTypes(group) ? group : groupOf(group as SeaGroup),
    ),
  },
  common_use_filter: menu.common_use_filter && { data: (menu.common_use_filter.data ?? []).map(groupOf) },
  sort: menu.sort,
});

/** The chosen kinds of business in words, each after the wider kind that it belongs to. */
export const mainTypeTitle = (
  types: readonly { name: string; items?: { name: string }[] }[],
  chosen: ChosenOptions = {},
) =>
  Object.entries(chosen)
    .filter(([, places]) => places.length > 0)
    .flatMap(([index, places]) => {
      const { name, items = [] } = types[Number(index)];
      return [name, ...places.map(place => items[place]?.name)];
    })
    .join('-');
