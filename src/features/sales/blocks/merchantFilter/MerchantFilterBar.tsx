import { observer } from 'mobx-react';
import { useState } from 'react';
import { callsOf } from '#/shell/sales/feature';
import { type FilterMenu, FilterMenuBar } from '#/ui/sales/filterMenus/FilterMenuBar';
import { type FilterBody, FilterModal } from '#/ui/sales/filterMenus/FilterModal';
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
  source: Pick<FilteredList<unknown>, 'filter' | 'choose' | 'noteReset'>;
  menus: readonly ListMenu[];
  /** Room between the status bar and the open menu, as high as what stands above this bar. */
  top?: number;
}

interface OpenMenu extends Props {
  open?: MenuKey;
  /** Hears which menu was pressed. */
  onPress: (key: MenuKey) => void;
}

const MenuBar = observer(({ source, menus, open, onPress }: OpenMenu) => (
  <FilterMenuBar
    filters={menus.map(menu => titled(menu, source.filter))}
    activeMenu={open}
    onPress={key => onPress(key as MenuKey)}
  />
));

/** The filters of a list of merchants: a press opens a menu over the page, a choice in it loads the list anew. */
export function MerchantFilterBar({ onOpen, ...props }: Props & { onOpen?: (key: MenuKey) => void }) {
  const [open, setOpen] = useState<MenuKey>();
  const onPress = (key: MenuKey) => {
    setOpen(key === open ? undefined : key);
    if (key !== open) onOpen?.(key);
  };
  const menu = { ...props, open, onPress };
  return (
    <>
      <MenuBar {...menu} />
      <MerchantFilterModal {...menu} onClose={() => setOpen(undefined)} />
    </>
  );
}

/** The open menu alone, with the bar above it, for pages that have no room for a bar of their own. */
export const MerchantFilterModal = observer(function MerchantFilterModal(
  props: OpenMenu & { onClose: () => void },
) {
  const { source, top, open, onClose: close } = props;
  const { filter } = source;
  const { filterMenu, activeSelect, activeMainTypes } = filter;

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

  return (
    <FilterModal
      showModal={open !== undefined}
      top={top}
      onClose={close}
      onReset={source.noteReset}
      headerComponent={<MenuBar {...props} />}
      {...body()}
    />
  );
});
