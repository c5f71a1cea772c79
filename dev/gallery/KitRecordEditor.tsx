import { useState } from 'react';
import { Button } from '#/ui/common/Button';
import { Text } from '#/ui/common/primitives';
import type { EditedRecord } from '#/ui/common/recordEditor/fields';
import { MultiInput } from '#/ui/common/recordEditor/MultiInput';
import { MultiModal, popupConfig } from '#/ui/common/recordEditor/MultiModal';
import { Sample } from './Sample';

const first: EditedRecord = {
  name: '张师傅',
  level: '中级',
  boxes: 12,
  onDuty: true,
  area: { city: '成都' },
};
const config = {
  name: { title: '姓名', hint: '请输入姓名' },
  level: { type: 'enum', title: '级别', enumList: ['初级', '中级', '高级'] },
  boxes: { title: '筐数' },
  onDuty: { title: '在岗' },
  area: { title: '区域' },
};

export default function KitRecordEditor() {
  const [value, setValue] = useState(first);
  return (
    <>
      <Sample name="MultiInput">
        <MultiInput value={value} config={config} onConfirmPress={setValue}>
          <Text style={{ padding: 12, color: '$text_color' }}>{JSON.stringify(value)}</Text>
        </MultiInput>
      </Sample>
      <Sample name='MultiInput type="view"'>
        <MultiInput type="view" value={value} config={config} onBlur={setValue} />
      </Sample>
      <Sample name="popupConfig">
        <Button onPress={() => popupConfig({ value, config, onConfirmPress: setValue })}>编辑</Button>
        <MultiModal />
      </Sample>
    </>
  );
}
