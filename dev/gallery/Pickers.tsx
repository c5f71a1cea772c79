/*
 * Shows the pickers inline, fed with a tree, with independent lists, with no data while loading,
 * and with dates. Pickers writes the last callback it received as text under the first sample.
 * Dates keeps one date that its three pickers share.
 */
import { useState } from 'react';
import type { DateMode } from '#/ui/base/core/dateTree';
import { DatePicker } from '#/ui/base/Picker/DatePicker';
import { Picker } from '#/ui/base/Picker/Picker';
import { Text, View } from '#/ui/common/primitives';
import { Sample } from './Sample';

/**
 * The label doubles as the value, so initialValue and the reported values are the visible names.
 * Naming plain above its declaration is fine here, since the type query is gone at run time.
 */
const option = (label: string, children?: ReturnType<typeof plain>[]) => ({ label, value: label, children });
const plain = (label: string) => ({ label, value: label });

const districts = [
  option('北京市', ['朝阳区', '海淀区', '大兴区', '通州区'].map(plain)),
  option('天津市', ['和平区', '河西区', '南开区'].map(plain)),
  option('上海市', ['浦东新区', '徐汇区', '静安区', '闵行区', '黄浦区'].map(plain)),
  option('重庆市', ['渝中区', '江北区'].map(plain)),
];
/**
 * Two lists side by side without children, unlike districts: what is chosen in the first does not
 * narrow the second.
 */
const columns = [
  ['上午', '下午'],
  ['冷藏', '冷冻', '常温'],
].map(labels => labels.map(plain));

function Pickers() {
  const [choice, setChoice] = useState('');
  // Takes the callback's name first and returns the handler, which gives text such as "onOk: 上海市
  // 静安区".
  const report = (kind: string) => (values: unknown[]) => setChoice(`${kind}: ${values.join(' ')}`);
  return (
    <>
      <Sample name="Picker: tree">
        <Picker
          title="选择地区"
          cols={2}
          data={districts}
          initialValue={['上海市', '静安区']}
          onChange={report('onChange')}
          onOk={report('onOk')}
          onDismiss={() => setChoice('onDismiss')}
        />
        <Text style={{ color: '$text_color' }}>{choice}</Text>
      </Sample>
      <Sample name="Picker: lists, 4 rows, without toolbar">
        <Picker cols={2} data={columns} showToolbar={false} visibleItemCount={4} />
      </Sample>
      <Sample name="Picker: loading">
        <Picker title="配送时段" data={[]} visibleItemCount={3} loading />
      </Sample>
    </>
  );
}

const modes: DateMode[] = ['date', 'datetime', 'timesecond'];

function Dates() {
  // The initializer function runs on the first render only. Both onChange and onOk store into this
  // state, so a turn of the wheel already updates the text above, before it is confirmed.
  const [date, setDate] = useState(() => new Date());
  return (
    <>
      <Text style={{ color: '$text_color' }}>{date.toLocaleString('zh-CN')}</Text>
      {modes.map(mode => (
        <Sample key={mode} name={`DatePicker: ${mode}`}>
          <DatePicker title="选择时间" mode={mode} initialValue={date} onChange={setDate} onOk={setDate} />
        </Sample>
      ))}
    </>
  );
}

export default function PickersPage() {
  return (
    <View>
      <Pickers />
      <Dates />
    </View>
  );
}
