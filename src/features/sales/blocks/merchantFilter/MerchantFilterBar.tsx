import { observer } from 'mobx-react';
import { useState } from 'react';
import {
  type FilterBody,
  type FilterMenu,
  FilterMenuBar,
  FilterModal,
} from '#/common-components/sales/filterMenus';
import { callsOf } from '#/shell/sales/feature';
import { blockOperations } from '../operations';
import type { FilteredList } from './FilteredList';
import type { MerchantFilter } from './MerchantFilter';
import type { MenuKey } from './menus';

const { getTaksMenu } = callsOf(blockOperations);

export interface ListMenu extends FilterMenu {
  key: MenuKey;
}

/** The menus above a list of merchants. */
export const FILTER_TYPES: Record<MenuKey, ListMenu> = {
  base_filter: {
    key: 'base_filter',
    name: '下单',
    filter: false,
    type: 'multiModuleFilter',
    tickModule: 'filter.common_use',
  },
  task_filter: {
    key: 'task_filter',
    name: '任务',
    filter: false,
    type: 'dropFilter',
    tickModule: 'filter.task',
  },
  common_use_filter: {
    key: 'common_use_filter',
    name: '筛选',
    filter: false,
    type: 'multiColumnFilter',
    tickModule: 'filter.base',
  },
  sort: { key: 'sort', name: '排序', type: 'sort', tickModule: 'sort.0' },
};

/** A menu shows what is chosen in it; those that can be lit up are. */
function titled(menu: ListMenu, filter: MerchantFilter): ListMenu {
  const title = filter.title(menu.key);
  if (!title) return menu;
  return { ...menu, name: title, ...('filter' in menu && { filter: true }) };
}

interface Props {
  // The rows are nothing to the menus.
  source: Pick<FilteredList<unknown>, 'filter' | 'choose'>;
  menus: readonly ListMenu[];
  /** Room between the status bar and the open menu, as high as what stands above this bar. */
  top?: number;
}

/** The filters of a list of merchants: a press opens a menu over the page, a choice in it loads the list anew. */
export const MerchantFilterBar = observer(function MerchantFilterBar({ source, menus, top }: Props) {
  const [open, setOpen] = useState<MenuKey>();
  const { filter } = source;
  const { filterMenu, activeSelect, activeMainTypes } = filter;
  const close = () => setOpen(undefined);

  function body(): FilterBody {
    switch (open) {
      case 'base_filter':
        return {
          type: 'multiModuleFilter',
          selectList: filterMenu?.base_filter?.data ?? [],
          activeSelect: activeSelect.base_filter,
          mutexKeys: filter.mutexKeys,
          onSelect: chosen => {
            close();
            source.choose('base_filter', chosen);
          },
        };
      case 'task_filter':
        return {
          type: 'dropFilter',
          selectList: filterMenu?.task_filter?.data,
          activeSelect: activeSelect.task_filter,
          dropData: filter.dropData,
          droped: activeMainTypes.droped,
          sectionActive: activeMainTypes.activeIndex,
          getTaksMenu,
          onSelect: (chosen, tasks) => {
            close();
            source.choose('task_filter', chosen, tasks);
          },
        };
      case 'common_use_filter':
        return {
          type: 'multiColumnFilter',
          selectList: filterMenu?.common_use_filter?.data,
          activeSelect: activeSelect.common_use_filter,
          onSelect: chosen => {
            close();
            source.choose('common_use_filter', chosen);
          },
        };
      case 'sort':
        return {
          type: 'sort',
          selectList: filterMenu?.sort?.field?.map(({ sort_name, menu }) => ({ name: sort_name, menu })),
          activeSelect: activeSelect.sort,
          onSelect: (field, direction) => {
            close();
            source.choose('sort', [field, direction]);
          },
        };
      default:
        return {};
    }
  }

  const bar = (
    <FilterMenuBar
      filters={menus.map(menu => titled(menu, filter))}
      activeMenu={open}
      onPress={key => setOpen(key === open ? undefined : (key as MenuKey))}
    />
  );
  return (
    <>
      {bar}
      <FilterModal
        showModal={open !== undefined}
        top={top}
        onClose={close}
        headerComponent={bar}
        {...body()}
      />
    </>
  );
});
