/*
 * Shows the filter components of the sales pages, fed from static option lists. Each demo keeps
 * the confirmed choice in its own state and hands it back to the components or prints it as JSON.
 * In the two menu bar demos a single string names the open menu, with '' for none, and that string
 * decides both whether the modal shows and which body it gets. Sort choices travel as a pair of
 * positions, field first and direction second, into one shared list.
 */
import { useState } from 'react';
import { Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { Filter, type SalesFilterData } from '#/ui/sales/Filter';
import { type FilterMenu, FilterMenuBar } from '#/ui/sales/filterMenus/FilterMenuBar';
import { type FilterBody, FilterModal } from '#/ui/sales/filterMenus/FilterModal';
import { ScrollTabBar } from '#/ui/sales/filterMenus/ScrollTabBar';
import { OptionChips } from '#/ui/sales/filterPanel/OptionChips';
import type { ChosenOptions, OptionGroup } from '#/ui/sales/filterPanel/types';
import { MultiSelectModal } from '#/ui/sales/multiSelect/MultiSelectModal';
import { Sample } from './Sample';

/**
 * Numbers the labels from 1, so `items('升序', '降序')` gives keys 1 and 2. Numbering restarts with
 * each call, so a key identifies an item only within its own menu.
 */
const items = (...labels: string[]) => labels.map((label, index) => ({ key: index + 1, label }));

/**
 * The shape of `data` follows `type`: base and sort filters take a list of keyed groups, multi and
 * flat filters take one object with a menu, and a select filter takes the bare items. `multi` is
 * set per group, so 等级 allows several choices while 合作状态 beside it does not.
 */
const achievements: SalesFilterData = {
  level: {
    type: 'base_filter',
    label: '客户等级',
    data: [
      { key: 'level', label: '等级', multi: true, menu: items('重点客户', '普通客户', '新客户') },
      { key: 'state', label: '合作状态', menu: items('合作中', '已流失') },
    ],
  },
  sort: {
    type: 'sort_filter',
    label: '排序',
    data: [
      { key: 'money', label: '下单金额', menu: items('从高到低', '从低到高') },
      { key: 'date', label: '最近下单', menu: items('从近到远', '从远到近') },
    ],
  },
  area: {
    type: 'multi_filter',
    label: '商圈',
    data: { multi: true, menu: items('小寨', '钟楼', '曲江', '高新') },
  },
  period: { type: 'flat_filter', label: '周期', data: { menu: items('本日', '本周', '本月') } },
  rank: { type: 'select_filter', label: '排名', data: items('升序', '降序') },
};

/**
 * Option ids start at 1 and restart in each group, so an id means something only together with the
 * group's `key`.
 */
const group = (key: string, filter_name: string, ...names: string[]): OptionGroup => ({
  key,
  filter_name,
  menu: names.map((name, index) => ({ id: index + 1, filter_name: name })),
});
/**
 * One level deeper than `basics`: the outer list holds modules, and each module holds groups.
 * `mutexKeys` in `Menus` has one entry per module in this same order, so adding or moving a module
 * means changing both.
 */
const orders = [
  [
    group('today', '今日下单', '已下单', '未下单'),
    group('week', '近七日下单', '3次以上', '1至2次', '未下单'),
  ],
  [group('goods', '常购品类', '蔬菜', '水果', '肉禽', '米面粮油', '调料干货')],
];
const basics = [
  group('type', '商户类型', '中餐', '火锅', '快餐小吃', '烧烤', '食堂', '酒店', '饮品甜点'),
  group('size', '门店规模', '小型', '中型', '大型'),
  group('source', '来源', '自主开发', '总部分配', '客户推荐', '活动报名'),
  group('visit', '拜访情况', '今日已拜访', '七日未拜访', '从未拜访'),
];
const tasks = [group('state', '任务状态', '未开始', '进行中', '已完成')];
/**
 * The options sit in the second menu entry; the first is an empty object. Of the values 5, 6 and
 * 20, only 5 has tasks in `getTaksMenu`.
 */
const taskTypes = {
  filter_name: '任务类型',
  menu: [
    {},
    {
      menu: [
        { name: '拜访任务', value: [5] },
        { name: '促销任务', value: [6] },
        { name: '回访任务', value: [20] },
      ],
    },
  ],
};
/**
 * Read by position: the pair [1, 0] means 距离, 从近到远. Reordering the entries changes what a stored
 * pair means.
 */
const sorts = [
  { name: '下单金额', menu: [{ name: '从高到低' }, { name: '从低到高' }] },
  { name: '距离', menu: [{ name: '从近到远' }, { name: '从远到近' }] },
];

/**
 * Stands in for a request: it waits 300 ms, then resolves with rows numbered from 1. It never
 * rejects, and an unlisted type gives an empty `rows`.
 */
async function getTaksMenu({ object_type }: { object_type: string | number }) {
  await new Promise(resolve => setTimeout(resolve, 300));
  const names = object_type === 5 ? ['新客户首访', '重点客户月访', '流失客户挽回'] : [];
  return { rows: names.map((task_name, index) => ({ object_id: index + 1, task_name })) };
}

/**
 * Each `key` must also be a key of `bodies` in `Menus`, because pressing a menu looks its body up
 * by that key.
 */
const menus: FilterMenu[] = [
  { key: 'base_filter', name: '下单', type: 'multiModuleFilter' },
  { key: 'task_filter', name: '任务', type: 'dropFilter' },
  { key: 'common_use_filter', name: '筛选', type: 'multiColumnFilter' },
  { key: 'sort', name: '排序', type: 'sort' },
];

function Menus() {
  const [open, setOpen] = useState('');
  // Choices by menu key. A key is added on the first confirmation and never removed, and its mere
  // presence marks the menu as filtered, even if the choice is empty.
  const [chosen, setChosen] = useState<Record<string, unknown>>({});
  const [sort, setSort] = useState([0, 0]);
  // Files the choice under the menu that is open, so it relies on the `open` of the current
  // render. With 'sort' open, `confirm([1, 0])` stores `sort: [1, 0]` and then closes the modal.
  const confirm = (choice: unknown) => {
    setChosen({ ...chosen, [open]: choice });
    setOpen('');
  };
  // Rebuilt on each render so that the handlers carry the current `open` and `chosen`; a `confirm`
  // from an older render would drop later choices.
  const bodies: Record<string, FilterBody> = {
    base_filter: {
      type: 'multiModuleFilter',
      selectList: orders,
      mutexKeys: [['today', 'week'], []],
      onSelect: confirm,
    },
    task_filter: {
      type: 'dropFilter',
      selectList: tasks,
      dropData: taskTypes,
      getTaksMenu,
      // This body reports two arguments, while `confirm` stores one value, so they are packed
      // together.
      onSelect: (options, types) => confirm({ options, types }),
    },
    common_use_filter: { type: 'multiColumnFilter', selectList: basics, onSelect: confirm },
    sort: {
      type: 'sort',
      look: 'light',
      selectList: sorts,
      activeSelect: sort,
      // The pair is kept twice: `sort` goes back in as `activeSelect`, and `chosen` feeds the bar
      // and the printed JSON.
      onSelect: (field, direction) => {
        setSort([field, direction]);
        confirm([field, direction]);
      },
    },
  };
  // Used twice, in the page and as the modal's header, so both show the same state. Pressing the
  // open menu again sets '' and closes it.
  const bar = (
    <FilterMenuBar
      filters={menus.map(menu => ({ ...menu, filter: menu.key in chosen }))}
      activeMenu={open}
      onPress={key => setOpen(key === open ? '' : key)}
    />
  );
  // With nothing open, `bodies['']` is undefined, and spreading undefined adds no props.
  return (
    <>
      {bar}
      <FilterModal
        showModal={open !== ''}
        {...bodies[open]}
        headerComponent={bar}
        onClose={() => setOpen('')}
      />
      <Text style={{ fontSize: 12, color: '$text_color' }}>{JSON.stringify(chosen)}</Text>
    </>
  );
}

const chips = [
  { key: 'size', filter_name: '群人数', menu: [{ filter_name: '不限' }, { filter_name: '100人以上' }] },
  {
    key: 'state',
    filter_name: '状态',
    menu: [{ filter_name: '不限' }, { filter_name: '活跃', desc: '7日内下单' }, { filter_name: '流失' }],
  },
];

function DarkMenus() {
  const [open, setOpen] = useState('');
  // One list per group key, shared by the drop body, the chips body and the OptionChips under the
  // bar.
  const [chosen, setChosen] = useState<ChosenOptions>({ size: [0], state: [1] });
  const bar = (
    <FilterMenuBar
      look="dark"
      filters={[
        { key: 'chips', name: '筛选', filter: true },
        { key: 'tasks', name: '任务' },
        { key: 'sort', name: '排序' },
      ]}
      activeMenu={open}
      onPress={key => setOpen(key === open ? '' : key)}
    />
  );
  // Also passed as `onSelect` for tasks and sort, so confirming there closes the modal and
  // discards the choice.
  const close = () => setOpen('');
  const tasksBody: FilterBody = {
    type: 'dropFilter',
    look: 'dark',
    selectList: chips,
    activeSelect: chosen,
    dropData: taskTypes,
    getTaksMenu,
    onSelect: close,
  };
  // Chips are the fallback: any other value of `open` lands here, including '', so the closed
  // modal still has a complete body.
  const body: FilterBody =
    open === 'tasks'
      ? tasksBody
      : open === 'sort'
        ? {
            type: 'sort',
            look: 'dark',
            selectList: sorts,
            activeSelect: [0, 0],
            onSelect: close,
          }
        : {
            type: 'chips',
            selectList: chips,
            activeSelect: chosen,
            onSelect: choice => {
              setChosen(choice);
              close();
            },
          };
  return (
    <>
      {bar}
      <FilterModal showModal={open !== ''} {...body} headerComponent={bar} onClose={close} />
      <View style={{ height: 200 }}>
        <OptionChips multiSelect={false} showResetSubmit={false} selectList={chips} activeSelect={chosen} />
      </View>
    </>
  );
}

function TeamSort() {
  const [open, setOpen] = useState(false);
  // Starts at [0, 0], which the label below renders as 按下单金额从高到低.
  const [[field, direction], setSort] = useState([0, 0]);
  // `field` must be a valid position in `sorts`; an undefined entry would throw on destructuring.
  const { name, menu } = sorts[field];
  return (
    <View>
      <TouchableOpacity onPress={() => setOpen(true)}>
        <Text style={{ color: '$text_color' }}>{`按${name}${menu[direction].name}`}</Text>
      </TouchableOpacity>
      <MultiSelectModal
        showModal={open}
        top={84}
        onClose={() => setOpen(false)}
        selectList={sorts}
        activeSelect={[field, direction]}
        onSelect={(...choice) => {
          // The rest parameter has already gathered field and direction into the pair that the
          // state holds.
          setSort(choice);
          setOpen(false);
        }}
      />
    </View>
  );
}

/**
 * The title is also the key, so titles must differ.
 */
const tabs = ['私海商户', '公海商户', '我的线索', '公共线索', '流失商户'].map(title => ({
  key: title,
  title,
}));

/** The filters of the sales apps. */
export default function SalesFilters() {
  const [tab, setTab] = useState(tabs[0].key);
  // Shows a dash until the Filter first reports a selection.
  const [report, setReport] = useState('—');
  return (
    <>
      <Sample name="Filter">
        <Filter
          data={achievements}
          onSelect={({ handledSelect }) => setReport(JSON.stringify(handledSelect))}
        />
        <Text style={{ fontSize: 12, color: '$text_color' }}>{report}</Text>
      </Sample>
      <Sample name="ScrollTabBar">
        <ScrollTabBar tabs={tabs} activeTab={tab} updateTab={setTab} />
      </Sample>
      <Sample name="FilterMenuBar, FilterModal">
        <Menus />
      </Sample>
      <Sample name="FilterMenuBar, dark; OptionChips">
        <DarkMenus />
      </Sample>
      <Sample name="MultiSelectModal">
        <TeamSort />
      </Sample>
    </>
  );
}
