import { observer } from 'mobx-react';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { frameOf } from '#/platform/ui/frameOf';
import { callsOf } from '#/shell/sales/feature';
import { topHeight } from '#/ui/common/theme/palette';
import { type FilterMenu, FilterMenuBar } from '#/ui/sales/filterMenus/FilterMenuBar';
import { type FilterBody, FilterModal } from '#/ui/sales/filterMenus/FilterModal';
import type { ChosenOptions } from '#/ui/sales/filterPanel/types';
import { blockOperations } from '../operations';
import type { FilteredList } from './FilteredList';
import type { MerchantFilter } from './MerchantFilter';
import { defaultActive, defaultSort, type MenuKey, withFirst, withoutFirst } from './menus';

const { getTaksMenu } = callsOf(blockOperations);

export interface ListMenu extends FilterMenu {
  key: MenuKey;
  /** They show without a list of their names, and "重置" closes the menu and goes back to the start at once. */
  hasFewGroups?: boolean;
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

// The rows are nothing to the menus.
export type MenuSource = Pick<FilteredList<unknown>, 'filter' | 'choose' | 'noteReset'>;

interface Props {
  source: MenuSource;
  menus: readonly ListMenu[];
  /** Room between the status bar and the open menu; without it, the bar stays where it stands. */
  top?: number;
  look?: 'light' | 'dark';
}

interface OpenMenu extends Props {
  open?: MenuKey;
  /** Hears which menu was pressed. */
  onPress: (key: MenuKey) => void;
}

const MenuBar = observer(({ source, menus, look, open, onPress }: OpenMenu) => (
  <FilterMenuBar
    look={look}
    filters={menus.map(menu => titled(menu, source.filter))}
    activeMenu={open}
    onPress={key => onPress(key as MenuKey)}
  />
));

/** The filters of a list of merchants: a press opens a menu over the page, a choice in it loads the list anew. */
export function MerchantFilterBar({ onOpen, ...props }: Props & { onOpen?: (key: MenuKey) => void }) {
  const [open, setOpen] = useState<MenuKey>();
  const bar = useRef<View>(null);
  const [place, setPlace] = useState(0);
  const onPress = async (key: MenuKey) => {
    if (key === open) return setOpen(undefined);
    if (!open && props.top === undefined) setPlace((await frameOf(bar.current)).y - topHeight);
    setOpen(key);
    onOpen?.(key);
  };
  const menu = { ...props, top: props.top ?? place, open, onPress };
  return (
    <>
      <View ref={bar} collapsable={false}>
        <MenuBar {...menu} />
      </View>
      <MerchantFilterModal {...menu} onClose={() => setOpen(undefined)} />
    </>
  );
}

/** The open menu alone, with the bar above it, for pages that have no room for a bar of their own. */
export const MerchantFilterModal = observer(function MerchantFilterModal(
  props: OpenMenu & { onClose: () => void },
) {
  const { source, menus, top, look = 'light', open, onClose: close } = props;
  const { filter } = source;
  const { filterMenu, activeSelect, activeMainTypes } = filter;
  const hasFewGroups = menus.some(menu => menu.key === open && menu.hasFewGroups);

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
      case 'common_use_filter': {
        const groups = filterMenu?.common_use_filter?.data;
        const choose = (chosen: ChosenOptions) => {
          close();
          source.choose('common_use_filter', chosen);
        };
        const chosen = activeSelect.common_use_filter;
        if (look === 'light' && !hasFewGroups) {
          return { type: 'multiColumnFilter', selectList: groups, activeSelect: chosen, onSelect: choose };
        }
        const options = {
          selectList: groups,
          activeSelect: withFirst(groups, chosen),
          onSelect: (confirmed: ChosenOptions) => choose(withoutFirst(confirmed)),
        };
        return look === 'dark'
          ? { type: 'chips', ...options }
          : { type: 'groups', multiple: true, ...options, onReset: () => choose(defaultActive(groups)) };
      }
      case 'sort': {
        const fields = filterMenu?.sort?.field ?? [];
        const choose = (sorting: number[]) => {
          close();
          source.choose('sort', sorting);
        };
        if (!hasFewGroups) {
          return {
            type: 'sort',
            look,
            selectList: fields.map(({ sort_name, menu }) => ({ name: sort_name, menu })),
            activeSelect: activeSelect.sort,
            onSelect: (field, direction) => choose([field, direction]),
          };
        }
        const reset = () => choose(defaultSort(filterMenu?.sort));
        const [main, direction] = activeSelect.sort;
        return {
          type: 'groups',
          selectList: fields.map(({ sort_name, menu = [] }, place) => ({
            key: String(place),
            filter_name: sort_name,
            menu: menu.map(({ name }) => ({ filter_name: name })),
          })),
          activeSelect: direction === undefined ? {} : { [main]: [direction] },
          onSelect: chosen => {
            const field = fields.findIndex((_, place) => chosen[place]?.length);
            if (field < 0) reset();
            else choose([field, ...chosen[field]]);
          },
          onReset: reset,
        };
      }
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
