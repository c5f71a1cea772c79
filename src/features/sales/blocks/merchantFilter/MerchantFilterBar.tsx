import { observer } from 'mobx-react';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { frameOf } from '#/platform/ui/frameOf';
import { callsOf } from '#/shell/sales/feature';
import { topHeight } from '#/ui/common/theme/palette';
import { type FilterMenu, FilterMenuBar } from '#/ui/sales/filterMenus/FilterMenuBar';
import { type FilterBody, FilterModal } from '#/ui/sales/filterMenus/FilterModal';
import { blockOperations } from '../operations';
import { chipGroups, choiceOfChips, chosenChips } from './chips';
import type { FilteredList } from './FilteredList';
import type { MerchantFilter } from './MerchantFilter';
import { defaultActive, defaultSort, type MenuKey } from './menus';

const { getTaksMenu } = callsOf(blockOperations);

export interface ListMenu extends FilterMenu {
  key: MenuKey;
  /** "重置" closes the menu, and goes back to what it began with at once. An order is only chosen by "确定" then. */
  resetsAtOnce?: boolean;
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
  const { source, menus, top, look, open, onClose: close } = props;
  const { filter } = source;
  const { filterMenu, activeSelect, activeMainTypes } = filter;
  const resetsAtOnce = menus.some(menu => menu.key === open && menu.resetsAtOnce);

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
        if (look === 'dark') {
          const groups = filterMenu?.common_use_filter?.data;
          return {
            type: 'chips',
            selectList: chipGroups(groups),
            activeSelect: chosenChips(groups, activeSelect.common_use_filter),
            onSelect: chips => {
              close();
              source.choose('common_use_filter', choiceOfChips(chips));
            },
          };
        }
        return {
          type: 'multiColumnFilter',
          selectList: filterMenu?.common_use_filter?.data,
          activeSelect: activeSelect.common_use_filter,
          onSelect: chosen => {
            close();
            source.choose('common_use_filter', chosen);
          },
          ...(resetsAtOnce && {
            onReset: () => {
              close();
              source.choose('common_use_filter', defaultActive(filterMenu?.common_use_filter?.data));
            },
          }),
        };
      case 'sort':
        return {
          type: 'sort',
          look,
          onDefault: resetsAtOnce
            ? () => {
                close();
                source.choose('sort', defaultSort(filterMenu?.sort));
              }
            : undefined,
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
