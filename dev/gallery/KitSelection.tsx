import { useRef, useState } from 'react';
import { Button } from '#/ui/common/Button';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { ListAdapter } from '#/ui/common/list/ListAdapter';
import { Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { PushAlert } from '#/ui/common/push/PushAlert';
import { StepperOld } from '#/ui/common/StepperOld';
import { SelectableList } from '#/ui/common/selection/SelectableList';
import { SelectList } from '#/ui/common/selection/SelectList';
import type { SelectionHandle } from '#/ui/common/selection/useSelectableRows';
import { Sample } from './Sample';

const merchants = ['蜀香园火锅', '老码头酒楼', '川味小厨', '大龙燚'].map((name, id) => ({ name, id }));

function Merchant({ name }: { name: string }) {
  return (
    <View style={{ flex: 1, paddingVertical: 12, borderBottomWidth: 1, borderColor: '$border_color' }}>
      <Text style={{ color: '$text_color' }}>{name}</Text>
      <Text style={{ color: '$text_color_sub', fontSize: 12 }}>高新区天府大道北段1700号</Text>
    </View>
  );
}

function PagedList() {
  const [adapter] = useState(() => new ListAdapter({ list: merchants }));
  const [keys, setKeys] = useState<string[]>(['1']);
  const list = useRef<SelectionHandle>(null);
  return (
    <View style={{ gap: 8 }}>
      <SelectableList
        ref={list}
        adapter={adapter}
        defaultSelectedKeys={['1']}
        scrollEnabled={false}
        contentContainerStyle={{ paddingBottom: 0 }}
        ItemSeparatorComponent={null}
        onSelected={({ selectedKeys }) => setKeys(selectedKeys)}
        renderItem={({ item }) => <Merchant name={item.name} />}
      />
      <View style={{ flexDirection: 'row', gap: 8, alignItems: 'center' }}>
        <Text style={{ flex: 1, color: '$text_color' }}>已选 {keys.join('、')}</Text>
        <Button style={{ height: 32, width: 80 }} onPress={() => list.current?.selectAll()}>
          全选
        </Button>
        <Button
          type="ghost-primary"
          style={{ height: 32, width: 80 }}
          onPress={() => list.current?.disSelectAll()}
        >
          清空
        </Button>
      </View>
    </View>
  );
}

const message = (id: number) => ({ global_msg_id: id, module: 'DRIVER', page: 'ViewPickUpList' });

function showMessages() {
  const list = [5, 4, 3, 2, 1].map(message);
  PushAlert.show(
    list,
    ({ global_msg_id }, close) => (
      <View
        style={{
          flexDirection: 'row',
          padding: 16,
          borderRadius: 8,
          borderWidth: 1,
          borderColor: '$border_color',
          backgroundColor: '$container_bg_color',
        }}
      >
        <Text style={{ flex: 1, color: '$text_color' }}>第{global_msg_id}个新的取货任务</Text>
        <TouchableOpacity hitSlop={16} onPress={close}>
          <CommonIcon name="ic_close" size={16} />
        </TouchableOpacity>
      </View>
    ),
    { maxAnimationCount: 3 },
  );
}

export default function KitSelection() {
  return (
    <>
      <Sample name="StepperOld">
        <View style={{ flexDirection: 'row', gap: 12 }}>
          <StepperOld defaultValue={0} max={3} />
          <StepperOld defaultValue={12} />
          <StepperOld defaultValue={12} disabled />
        </View>
      </Sample>
      <Sample name="PushAlert">
        <Button onPress={showMessages}>收到5条消息</Button>
      </Sample>
      <Sample name="SelectableList">
        <PagedList />
      </Sample>
      <Sample name="SelectList">
        <SelectList
          data={merchants}
          multi={false}
          scrollEnabled={false}
          renderItem={({ item }) => <Text style={{ padding: 8, color: '$text_color' }}>{item.name}</Text>}
        />
      </Sample>
    </>
  );
}
