/*
 * Demonstrates what opens above a page, such as toasts, sheets, menus, modals and portals, along
 * with draggable rows, tables, calendars and tabs. Overlays are opened in two ways: by a call from
 * a press handler, as with Toast, ActionSheet and `Calendar.popup`, or by state that a component
 * reads while rendering. Results come back through callbacks into local state and show up in the
 * label of the button that asked. Wrapped components are composed once at module level, so their
 * identity survives renders.
 */
import { useState } from 'react';
import { TouchableWithoutFeedback } from '#/ui/base/core/touchables';
import { Calendar } from '#/ui/common/monthCalendar';
import { Portal } from '#/ui/common/popups/Portal';
import { Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { Picker } from '#/ui/common/wheels';
import { withLeftBar } from '#/ui/common/wheels/withLeftBar';
import { ActionSheet } from '#/ui/sales/ActionSheet';
import { Flex } from '#/ui/sales/Flex';
import { Menu, type WithMenu } from '#/ui/sales/Menu';
import { SortableGrid } from '#/ui/sales/SortableGrid';
import { TabBar } from '#/ui/sales/TabBar';
import { Table, type TableColumn } from '#/ui/sales/Table';
import { Toast } from '#/ui/sales/Toast';
import { withModal } from '#/ui/sales/withModal';
import { withShadow } from '#/ui/sales/withShadow';
import { Sample } from './Sample';

/**
 * The plain button that the overlay samples use as their trigger.
 */
function Press({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <TouchableOpacity
      onPress={onPress}
      style={{ padding: 8, borderRadius: 3, borderWidth: 1, borderColor: '#DDDDDD' }}
    >
      <Text style={{ color: '#3072F6' }}>{text}</Text>
    </TouchableOpacity>
  );
}

/**
 * `Menu` wraps the component and supplies the `menu` prop, from which the triggers are made; the
 * page therefore renders Header without props.
 */
const Header = Menu(({ menu }: WithMenu) => {
  const [period, setPeriod] = useState('本月');
  // Receives the chosen option and keeps its text, so picking 本周 changes the trigger to 本周 ▾.
  const onSelect = ({ text }: { text: string }) => setPeriod(text);
  // A decorator is a function that takes the trigger element and returns it with the menu
  // attached. Each option carries its own `onSelect`; here they share one.
  const withPeriods = menu.getMenuDecorator({
    options: ['今日', '本周', '本月'].map(text => ({ text, onSelect })),
  });
  // These options have no `onSelect`, so choosing one changes nothing here. The trigger's
  // touchable is swapped for one without press feedback.
  const withMore = menu.getMenuDecorator({
    options: ['我的银行卡', '组织架构', '系统设置', '退出登录'].map(text => ({ text })),
    touchableComponent: { trigger: TouchableWithoutFeedback },
  });
  return (
    <Flex justify="between">
      {withPeriods(<Text style={{ padding: 8 }}>{`${period} ▾`}</Text>)}
      {withMore(<Text style={{ padding: 8 }}>更多</Text>)}
    </Flex>
  );
});

/**
 * `withShadow` is called twice: first for its settings, none here, then with the component. The
 * bar is applied inside the shadow, and `barColor` is accepted by the row although the innermost
 * component reads only `text`.
 */
const TaskRow = withShadow()(
  withLeftBar(({ text }: { text: string }) => <Text style={{ padding: 12, color: '#333333' }}>{text}</Text>),
);

/**
 * Branches end at different depths on purpose of display: 蔬菜 goes three levels down, 米面粮油 two, and
 * 调味品 has no children. The field names are the data's own, and the picker is told about them
 * through `fieldNames`.
 */
const categories = [
  {
    name: '蔬菜',
    code: 1,
    items: [
      {
        name: '叶菜类',
        code: 11,
        items: [
          { name: '菠菜', code: 111 },
          { name: '油麦菜', code: 112 },
        ],
      },
      { name: '根茎类', code: 12, items: [{ name: '土豆', code: 121 }] },
    ],
  },
  { name: '米面粮油', code: 2, items: [{ name: '大米', code: 21 }] },
  { name: '调味品', code: 3 },
];

const goods = [
  { id: 1, name: '东北大米 长粒香 25kg', amount: '12,860.00', orders: 214, rate: '18.2%' },
  { id: 2, name: '金龙鱼大豆油 20L', amount: '9,408.50', orders: 176, rate: '12.6%' },
  { id: 3, name: '精品土豆', amount: '6,215.00', orders: 168, rate: '9.9%' },
  { id: 4, name: '冷冻鸡翅中 1kg', amount: '4,330.20', orders: 95, rate: '6.1%' },
];
/**
 * Typed from `goods`, so a row's fields and the columns are checked against each other. The
 * `render` of 占比 returns only a text style and no content.
 */
const columns: TableColumn<(typeof goods)[number]>[] = [
  { title: '销售额', dataIndex: 'amount' },
  { title: '订单数', dataIndex: 'orders' },
  { title: '占比', dataIndex: 'rate', render: () => ({ cellTextStyle: { color: '#F24724' } }) },
  { title: '商品', dataIndex: 'name', width: 130, fixed: true, rank: 3 },
];

/**
 * `visible` is set on the wrapped component and is not among the props this body reads. `onClose`
 * is optional, hence the guarded call.
 */
const Rules = withModal()(({ text, onClose }: { text: string; onClose?: () => void }) => (
  <View style={{ padding: 24, gap: 16, borderRadius: 8, backgroundColor: '#FFFFFF' }}>
    <Text>{text}</Text>
    <Press text="知道了" onPress={() => onClose?.()} />
  </View>
));

function Layers() {
  // One value for both layers, so opening one closes the other and they can never be open
  // together; undefined means neither.
  const [layer, setLayer] = useState<'modal' | 'portal'>();
  const close = () => setLayer(undefined);
  // The two layers are controlled differently: Rules stays rendered and is switched by `visible`,
  // whereas the Portal exists only while its layer is open, and removing it takes the banner away.
  return (
    <View style={{ flexDirection: 'row', gap: 8 }}>
      <Press text="规则" onPress={() => setLayer('modal')} />
      <Press text="横幅" onPress={() => setLayer('portal')} />
      <Rules text="每周更新一次排名" visible={layer === 'modal'} onClose={close} />
      {layer === 'portal' && (
        <Portal>
          <View style={{ marginTop: 48, backgroundColor: '#FFECC1' }}>
            <Press text="收起横幅" onPress={close} />
          </View>
        </Portal>
      )}
    </View>
  );
}

function SortableRows() {
  // The names serve as keys through `keyOf`, so they must be unique. `onSort` gets the setter
  // itself: the reordered list replaces the state and comes back as `items`. Without that, the new
  // order would not be kept here.
  const [names, setNames] = useState<readonly string[]>(['春熙路店', '天府店', '双流店']);
  return (
    <SortableGrid
      items={names}
      keyOf={name => name}
      columns={1}
      cellWidth={300}
      cellHeight={40}
      renderItem={name => <Text style={{ width: 300, padding: 10, backgroundColor: '#FFFFFF' }}>{name}</Text>}
      onSort={setNames}
    />
  );
}

/** What the sales kit opens over a page, and its menus, calendars and tables. */
export default function SalesOverlays() {
  // A path of codes from the top level down: [1, 11] starts at 蔬菜, 叶菜类, with no third level
  // chosen.
  const [path, setPath] = useState<(string | number)[]>([1, 11]);
  // Holds display text, not dates. Two chosen days are joined with 至 between them; a single one
  // stands alone.
  const [days, setDays] = useState('未选择');
  const [source, setSource] = useState('');
  // The callback gives a position in `options`, so 0 stores 拍照. `cancelButtonIndex` is a position
  // in the same list and must move if 取消 does.
  const askSource = () => {
    const options = ['拍照', '从相册选取', '取消'];
    ActionSheet.showActionSheetWithOptions({ options, cancelButtonIndex: 2 }, index =>
      setSource(options[index]),
    );
  };
  // Position of the selected tab. The items do not track it themselves: each compares its own
  // index with this one, and a press updates it. Only index 1 carries a badge, of 12; the others
  // pass 0.
  const [tab, setTab] = useState(0);
  return (
    <>
      <Sample name="Toast, ActionSheet, Calendar.popup">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          <Press text="提示" onPress={() => Toast.show('请先选择商户')} />
          <Press text="成功" onPress={() => Toast.success('提交成功')} />
          <Press text="失败" onPress={() => Toast.fail('提交失败')} />
          <Press text="警告" onPress={() => Toast.warning('库存不足')} />
          <Press text="加载" onPress={() => Toast.loading('提交中', Toast.SHORT)} />
          <Press text={`照片 ${source}`} onPress={askSource} />
          <Press
            text={`日期 ${days}`}
            onPress={() => Calendar.popup({ onPress: chosen => setDays(chosen.join(' 至 ')) })}
          />
        </View>
      </Sample>
      <Sample name="Menu">
        <Header />
      </Sample>
      <Sample name="withModal, Portal">
        <Layers />
      </Sample>
      <Sample name="SortableGrid: rows to drag">
        <SortableRows />
      </Sample>
      <Sample name="withShadow, withLeftBar">
        <TaskRow text="拜访新开商户：老边饺子馆" barColor="important_1" />
      </Sample>
      <Sample name="Picker.Menu">
        <View style={{ height: 150 }}>
          <Picker.Menu
            data={categories}
            level={3}
            value={path}
            fieldNames={{ label: 'name', value: 'code', children: 'items' }}
            onChange={setPath}
          />
        </View>
      </Sample>
      <Sample name="Table">
        <Table columns={columns} dataSource={goods} />
      </Sample>
      <Sample name="Calendar">
        <View style={{ height: 360 }}>
          <Calendar
            value={['2024-05-28', '2024-06-03']}
            ranges={['2024-03-10', '2024-06-20']}
            onPress={() => {}}
          />
        </View>
      </Sample>
      <Sample name="TabBar">
        <View style={{ height: 140 }}>
          <TabBar>
            {['首页', '商户', '我的'].map((title, index) => (
              <TabBar.Item
                key={title}
                title={title}
                badge={index === 1 ? 12 : 0}
                icon={
                  <View style={{ width: 24, height: 24, borderRadius: 12, backgroundColor: '#ADC7FC' }} />
                }
                selected={index === tab}
                onPress={() => setTab(index)}
              >
                <Text style={{ padding: 16, color: '#333333' }}>{title}</Text>
              </TabBar.Item>
            ))}
          </TabBar>
        </View>
      </Sample>
    </>
  );
}
