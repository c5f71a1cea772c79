/*
 * Lays out form rows in two settings: a realistic form whose fields hold state, and cards on a
 * dark ground with fixed values. Picker rows keep the chosen values in state and show a label
 * derived from them or saved beside them. Nothing is submitted; the licence row and the close
 * button only log.
 */
import { useState } from 'react';
import { FormCardPage } from '#/features/sales/blocks/formRows/FormCardPage';
import { Text, View } from '#/ui/common/primitives';
import { Item } from '#/ui/sales/formRows/Item';
import { List } from '#/ui/sales/formRows/List';
import { Sample } from './Sample';

/**
 * Values are positions from 0, so 0 is a real choice (中餐) and must not be tested for truthiness.
 */
const kinds = ['中餐', '火锅', '快餐小吃', '饮品甜点'].map((label, index) => ({ label, value: index }));
/**
 * Child values restart at 0 in each district, so 小寨 and 钟楼 are both 0. Only the whole path is
 * unique: [1, 1] is 雁塔区, 曲江.
 */
const areas = [
  {
    label: '雁塔区',
    value: 1,
    children: ['小寨', '曲江', '电子城'].map((label, value) => ({ label, value })),
  },
  { label: '碑林区', value: 2, children: ['钟楼', '文艺路'].map((label, value) => ({ label, value })) },
];

function Rows() {
  const [name, setName] = useState('老陕面馆（小寨店）');
  // The picker works with one value per column, so even this single choice is a list. The row's
  // label is looked up from `kind[0]` on each render.
  const [kind, setKind] = useState<(number | undefined)[]>([0]);
  // Empty means nothing has been picked yet; `places` is then empty too.
  const [area, setArea] = useState<(number | undefined)[]>([]);
  const [places, setPlaces] = useState('');
  return (
    <>
      <List title="基本信息">
        <Item title="商户名称" must editable value={name} onChangeText={setName} showLine />
        <Item
          title="商户类型"
          must
          showArrow
          showLine
          value={kinds.find(({ value }) => value === kind[0])?.label}
          pickerData={kinds}
          pickerValue={kind}
          onPickerOk={setKind}
        />
        <Item
          title="所在商圈"
          placeholder="请选择"
          showArrow
          showLine
          value={places}
          cols={2}
          pickerData={areas}
          pickerValue={area}
          onPickerOk={(values, options) => {
            // The values go back to the picker as its selection, while the labels are saved for
            // display, which spares a search through two levels. Set both together, or the row and
            // the picker will disagree.
            setArea(values);
            // An option may be undefined; `join` turns it into an empty string. A full choice
            // gives 雁塔区 小寨.
            setPlaces(options.map(option => option?.label).join(' '));
          }}
        />
        <Item
          title="门店地址"
          value="西安市雁塔区小寨东路126号百隆广场负一层B区03号"
          labelLines={2}
          desc="与营业执照上的地址一致"
          showLine
        />
      </List>
      <List title="审核结果" footer={<Text style={{ padding: 16, fontSize: 12 }}>修改后将重新审核</Text>}>
        <Item title="联系电话" value="138****5678" tipInfo={{ result: 0 }} showLine />
        <Item
          title="营业执照"
          value="92610113MA6U"
          showArrow
          tipInfo={{ result: 2, type: 1, reason: '照片不清晰，请重新拍摄' }}
          onPress={() => console.log('licence')}
          showLine
        />
        <Item title="月营业额" value={0} valueType="blue" footer="查看明细" />
      </List>
    </>
  );
}

/** What forms of the sales pages are made of. */
export default function SalesForms() {
  // The second card has no close button and passes its extra top content as a function, with the
  // height of 40 given separately. Keep the two in step when that content changes.
  return (
    <>
      <Sample name="List, Item">
        <View style={{ marginHorizontal: -12, backgroundColor: '$page_bg_color' }}>
          <Rows />
        </View>
      </Sample>
      <Sample name="FormCardPage">
        <View style={{ height: 420, marginHorizontal: -12, backgroundColor: '#1F1F29' }}>
          <FormCardPage btnText="新增核查记录" onClose={() => console.log('close')}>
            <Item title="拜访时间" value="2026-12-23 10:30" />
            <Item title="拜访结果" editable placeholder="请输入" />
          </FormCardPage>
        </View>
        <View style={{ height: 300, marginHorizontal: -12, backgroundColor: '#1F1F29' }}>
          <FormCardPage
            noCloseBtn
            headContent="拜访详情"
            headRightContent="编辑"
            submitUnAvailable
            extraTop={() => <Text style={{ padding: 12, color: '#FFFFFF' }}>今日第 3 次拜访</Text>}
            extraTopHeight={40}
          >
            <Item title="商户" value="老陕面馆" />
          </FormCardPage>
        </View>
      </Sample>
    </>
  );
}
