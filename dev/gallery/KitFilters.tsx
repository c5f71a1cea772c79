import { useState } from 'react';
import { Filter } from '#/ui/common/filter/Filter';
import type { FilterData, FilterSelectResult } from '#/ui/common/filter/model/types';
import { Text } from '#/ui/common/primitives';
import { Sample } from './Sample';

/**
 * Numbers the labels from 1: items('早班', '午班', '晚班') gives keys 1, 2 and 3. Keys are therefore
 * unique within one menu only, and inserting a label shifts the keys of those after it.
 */
const items = (...labels: string[]) => labels.map((label, index) => ({ key: index + 1, label }));

/**
 * The shape of data depends on type: base_filter and sort_filter carry an array of groups here,
 * the other kinds a single object. Two bars receive this same object.
 */
const deliveries: FilterData = {
  status: {
    type: 'base_filter',
    label: '配送状态',
    data: [
      {
        key: 'state',
        label: '订单状态',
        multi: true,
        menu: items('待取件', '配送中', '已送达', '已签收', '已拒收'),
      },
      { key: 'pay', label: '付款方式', menu: items('现金', '微信支付', '月结') },
    ],
  },
  sort: {
    type: 'sort_filter',
    label: '排序',
    data: [
      { key: 'time', label: '送达时间', menu: items('从早到晚', '从晚到早') },
      { key: 'distance', label: '距离', menu: items('从近到远', '从远到近') },
      { key: 'amount', label: '订单金额', menu: items('从高到低', '从低到高') },
    ],
  },
  line: {
    type: 'multi_filter',
    label: '线路',
    data: { key: 'line', multi: true, menu: items('城东一线', '城东二线', '高新线', '老城区线') },
  },
  shift: { type: 'flat_filter', label: '班次', data: { key: 'shift', menu: items('早班', '午班', '晚班') } },
  count: {
    type: 'select_filter',
    label: '件数',
    data: { key: 'count', menu: items('件数从少到多', '件数从多到少') },
  },
  day: { type: 'date_filter', label: '日期', data: { key: 'day', maxRange: 31 } },
};

/**
 * Drag ranges divide evenly by their step: 50 / 5 = 10 steps for the weight, (1000 - 100) / 50 =
 * 18 for the price. The areas 'new' and 'old' have needQuery and no menu; their streets are what
 * streetsOf supplies.
 */
const questions: FilterData = {
  goods: {
    type: 'level_two',
    label: '商品',
    data: [
      {
        key: 'kind',
        label: '商品类别',
        canFold: true,
        category: [
          {
            key: 'fresh',
            label: '生鲜',
            multi: true,
            mutexKey: 'kind',
            menu: items('蔬菜', '水果', '肉禽', '水产'),
          },
          { key: 'dry', label: '干货', multi: true, mutexKey: 'kind', menu: items('粮油', '调料', '饮料') },
        ],
      },
      {
        key: 'store',
        label: '存放',
        category: [
          { key: 'temperature', label: '温度', type: 'step', menu: items('冷冻', '冷藏', '阴凉', '常温') },
        ],
      },
      {
        key: 'size',
        label: '每件重量和体积',
        category: [
          {
            key: 'weight',
            label: '重量',
            type: 'drag',
            min: 0,
            max: 50,
            stepLength: 5,
            unit: 'kg',
            releaseMax: true,
          },
        ],
      },
    ],
  },
  area: {
    type: 'level_one',
    label: '区域',
    data: [
      {
        key: 'area',
        type: 'sort',
        multi: true,
        menu: [
          { key: 'all', label: '全部', unique: true, menu: items('全部区域') },
          { key: 'east', label: '城东区', menu: items('东关街道', '万寿路街道', '韩森寨街道') },
          { key: 'new', label: '高新区', needQuery: true },
          { key: 'old', label: '老城区', needQuery: true },
        ],
      },
    ],
  },
  price: {
    type: 'level_zero',
    label: '金额',
    data: {
      key: 'price',
      label: '订单金额',
      type: 'drag',
      min: 100,
      max: 1000,
      stepLength: 50,
      unit: '元',
      releaseMin: true,
      releaseMax: true,
    },
  },
};
/**
 * Copies questions and its goods entry, then adds displayType, so questions itself stays without
 * one. The copy is shallow: area, price and the goods data are still the same objects, and an edit
 * to them shows in all three bars.
 */
const withDisplay = (displayType: 'tab' | 'navigate'): FilterData => ({
  ...questions,
  goods: { ...questions.goods, displayType },
});
/**
 * Built once here and not during render, since a call inside the component would make a new object
 * after each selection.
 */
const tabbed = withDisplay('tab');
const besideMenu = withDisplay('navigate');

/**
 * Answers for one area after a delay. The key 'old' gets an empty list, which is the case
 * renderEmpty is there for; any other key gets the same three streets.
 */
async function streetsOf({ item }: { item: { key: string | number } }) {
  // The 600 ms pause leaves time to see how the bar behaves while it waits.
  await new Promise(resolve => setTimeout(resolve, 600));
  return item.key === 'old' ? [] : items('丈八街道', '鱼化寨街道', '电子城街道');
}

const nothingThere = () => <Text style={{ padding: 16, color: '$text_color_sub' }}>暂无街道</Text>;

/** The filter bar with all kinds of tabs. What it reports stands below it. */
export default function KitFilters() {
  // Undefined until the first selection, which is why the output falls back to a dash.
  const [result, setResult] = useState<FilterSelectResult>();
  // setResult serves as onSelect directly, so the state holds the reported object as it came.
  const report = { onSelect: setResult, getQueryItems: streetsOf, renderEmpty: nothingThere };
  // Only two fields of the result are printed. JSON.stringify drops a field that is undefined, so
  // a missing key in the output means that the bar reported no value for it.
  return (
    <>
      <Sample name="Filter">
        <Filter data={deliveries} {...report} />
      </Sample>
      <Sample name="Filter: drop, ellipse">
        <Filter
          data={deliveries}
          modalMode="drop"
          headerType="ellipse"
          resetType="default"
          style={{ padding: 8, backgroundColor: '$page_bg_color' }}
          {...report}
        />
      </Sample>
      <Sample name="Filter: level_two, level_one, level_zero">
        <Filter data={questions} modalMode="drop" {...report} />
      </Sample>
      <Sample name="level_two: tab">
        <Filter data={tabbed} modalMode="drop" {...report} />
      </Sample>
      <Sample name="level_two: navigate">
        <Filter data={besideMenu} {...report} />
      </Sample>
      <Sample name="onSelect">
        <Text style={{ fontSize: 12, color: '$text_color' }}>
          {result
            ? JSON.stringify({ handled: result.handledSelectItem, server: result.serverActive }, null, 1)
            : '—'}
        </Text>
      </Sample>
    </>
  );
}
