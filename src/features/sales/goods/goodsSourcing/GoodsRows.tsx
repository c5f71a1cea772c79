import { View } from 'react-native';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { Item } from '#/ui/sales/formRows/Item';
import { goodsSourcingOperations } from './operations';
import { LONGEST_TEXT, type PmsClassRecord, type SourcingItem } from './records';

const { getPmsClassAll } = callsOf(goodsSourcingOperations);
const clicks = salesClickIds.DemandCommodityNew;

interface TextRow {
  name: 'commodity_name' | 'brand' | 'specifications' | 'monthly_demand';
  title: string;
  placeholder: string;
  must: boolean;
  /** Reported when the row is about to be filled in. */
  click?: number;
}

const names: TextRow[] = [
  {
    name: 'commodity_name',
    title: '商品名称',
    placeholder: '请输入',
    must: true,
    click: clicks.goodsName,
  },
  { name: 'brand', title: '品牌名称', placeholder: '请输入', must: true },
];
const amounts: TextRow[] = [
  {
    name: 'specifications',
    title: '商品包规',
    placeholder: '例：每箱(24罐*330ml)',
    must: true,
    click: clicks.goodsSpecifications,
  },
  {
    name: 'monthly_demand',
    title: '月估购买',
    placeholder: '例：120',
    must: false,
    click: clicks.monthlyDemand,
  },
];

interface Props {
  goods: SourcingItem;
  onChange: (part: Partial<SourcingItem>) => void;
  report: (click: number) => void;
}

/** The rows of the form that tell which goods are wanted. */
export function GoodsRows({ goods, onChange, report }: Props) {
  const textRow = ({ name, click, ...row }: TextRow) => (
    <Item
      key={name}
      {...row}
      showLine
      editable
      maxLength={LONGEST_TEXT}
      value={goods[name]}
      onChangeText={text => onChange({ [name]: text })}
      onFocus={() => click && report(click)}
    />
  );
  const classRow = (classes: readonly PmsClassRecord[]) => {
    const options = classes.map(({ id, name = '' }) => ({ value: id, label: name }));
    if (options.length === 0) return null;
    return (
      <Item
        title="商品分类"
        must
        showArrow
        showLine
        placeholder="请选择"
        value={options.find(({ value }) => value === goods.pms_class1_id)?.label}
        pickerData={options}
        pickerValue={goods.pms_class1_id}
        onPickerOk={([id]) => {
          onChange({ pms_class1_id: id });
          report(clicks.goodsClass);
        }}
      />
    );
  };
  return (
    <View>
      {names.map(textRow)}
      <AnswerView isLasting height={50} load={getPmsClassAll}>
        {classRow}
      </AnswerView>
      {amounts.map(textRow)}
    </View>
  );
}
