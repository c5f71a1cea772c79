/*
 * Shows dropdown menus, dropdown lists and plain menu rows, with the chosen entries held in the
 * page's state. One state value is shared by a menu and a list of the same order texts, so a
 * choice in either shows in both. Other menus have no click handler and change nothing here. Small
 * anchors supply the text that opens each menu.
 */
import { useState } from 'react';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { DropDownList } from '#/ui/common/menus/DropDownList';
import { DropMenu } from '#/ui/common/menus/DropMenu';
import { Item, TouchItem } from '#/ui/common/menus/Item';
import { Text, View } from '#/ui/common/primitives';
import { Sample } from './Sample';

const orders = ['全部订单', '待签收', '已签收'];
/**
 * Keys are the positions 0 to 5. Unlike the plain texts in orders, these records are matched by
 * key.
 */
const days = ['今天', '明天', '后天', '本周', '下周', '本月'].map((label, key) => ({ label, key }));

/**
 * Only draws the text and the triangle; it has no press handler, so opening is left to the menu
 * around it.
 */
function Anchor({ text }: { text: string }) {
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4, padding: 8 }}>
      <Text style={{ color: '$text_color' }}>{text}</Text>
      <CommonIcon name="ic_triangle_down" size={10} />
    </View>
  );
}

export default function KitMenus() {
  // Holds an index into orders, not the text, so it can serve as index for DropMenu and as value
  // for DropDownList.
  const [order, setOrder] = useState(0);
  // Holds the whole record, so setDay can be passed directly as onItemPress. The list also reports
  // an index as second argument, which a state setter ignores.
  const [day, setDay] = useState(days[0]);
  // Separate from order, although both index the same texts: pressing a row moves the mark among
  // the rows and leaves the menus alone.
  const [chosen, choose] = useState(0);
  // The top margin of 190 in the last sample pushes its anchor down, to bring about the case with
  // little room below.
  return (
    <>
      <Sample name="DropMenu: at the right edge, at the left one, upwards with its own width">
        <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          <DropMenu
            data={orders}
            index={order}
            align="left"
            trianglePosition="left"
            activeTextStyle={{ color: '$primary_color', fontWeight: 'bold' }}
            onClick={(_, index) => setOrder(index)}
          >
            <Anchor text={orders[order]} />
          </DropMenu>
          <DropMenu data={days} position="up" itemWidth={120}>
            <Anchor text="六项" />
          </DropMenu>
          <DropMenu data={['转单', '改派']} trianglePosition="right">
            <Anchor text="更多" />
          </DropMenu>
        </View>
      </Sample>
      <Sample name="DropDownList: records, texts without a tick">
        <View style={{ flexDirection: 'row' }}>
          <DropDownList data={days} value={day.key} onItemPress={setDay} style={{ flex: 1 }}>
            <Anchor text={day.label} />
          </DropDownList>
          <DropDownList
            data={orders}
            value={order}
            showIconOnChose={false}
            onItemPress={(_, index) => setOrder(index)}
            style={{ flex: 1 }}
          >
            <Anchor text={orders[order]} />
          </DropDownList>
        </View>
      </Sample>
      <Sample name="TouchItem, Item">
        {orders.map((label, index) => (
          <TouchItem key={label} label={label} chosed={index === chosen} onPress={() => choose(index)} />
        ))}
        <Item label="不能按的一行，文字太长的时候在末尾截断，不会换到第二行" showLine={false} />
      </Sample>
      <Sample name="DropMenu: opens upwards where there is no room below">
        <View style={{ marginTop: 190, alignSelf: 'center' }}>
          <DropMenu data={days}>
            <Anchor text="低处" />
          </DropMenu>
        </View>
      </Sample>
    </>
  );
}
