import { useState } from 'react';
import { Text, View } from 'react-native';
import { Collapse } from '#/ui/base/Collapse/Collapse';
import { DropdownItem } from '#/ui/base/DropdownMenu/DropdownItem';
import { DropdownMenu } from '#/ui/base/DropdownMenu/DropdownMenu';
import { DropdownMenuItem } from '#/ui/base/DropdownMenu/DropdownMenuItem';
import { Icon } from '#/ui/base/icons/Icon';
import { List } from '#/ui/base/List/List';
import { ListRow } from '#/ui/base/List/ListRow';
import { PullRefresh } from '#/ui/base/PullRefresh/PullRefresh';
import { RefreshIndicator } from '#/ui/base/PullRefresh/RefreshIndicator';
import { SwipeAction } from '#/ui/common/swipeAction/SwipeAction';
import { Sample } from './Sample';

const press = () => console.log('pressed');

const answer = '请检查是否已经开始接单。';

const optionsOf = (...labels: string[]) => labels.map(label => ({ label, value: label }));
const warehouses = optionsOf(...Array.from({ length: 24 }, (_, index) => `${index + 1} 号仓库`));

function Menus() {
  const [sort, setSort] = useState('最新');
  const [warehouse, setWarehouse] = useState<string>();
  return (
    <View style={{ height: 44 }}>
      <DropdownMenu>
        <DropdownItem options={optionsOf('最新', '最近', '最急')} value={sort} onChange={setSort} />
        <DropdownItem title="仓库" options={warehouses} value={warehouse} onChange={setWarehouse} />
        <DropdownMenuItem text="筛选" icon={<Icon icon="icon_setting_outlined" size={14} />} />
      </DropdownMenu>
    </View>
  );
}

const pause = () => new Promise(resolve => setTimeout(resolve, 1500));

function Pulled() {
  const [rows, setRows] = useState(8);
  return (
    <View style={{ height: 220 }}>
      <PullRefresh
        onRefresh={() => pause().then(() => setRows(8))}
        onLoadMore={() => pause().then(() => setRows(rows + 4))}
      >
        {Array.from({ length: rows }, (_, index) => `第 ${index + 1} 单`).map(name => (
          <ListRow key={name} prefix={name} content="上下拉动" />
        ))}
      </PullRefresh>
    </View>
  );
}

const positions = ['left', 'right', 'top', 'bottom'] as const;

export default function Lists() {
  return (
    <>
      <Sample name="DropdownMenu">
        <Menus />
      </Sample>
      <Sample name="List">
        <List renderHeader={<Text style={{ padding: 12 }}>今天的任务</Text>}>
          <ListRow prefix="取货" content="浦东一号仓" clickable onPress={press} />
          <ListRow
            size="lg"
            prefix={{
              icon: <Icon icon="icon_location_outlined" size={20} />,
              label: '送货',
              description: '第 3 站',
            }}
            content={{ label: '世纪大道 100 号', description: '18:00 前送达' }}
            clickable
          />
          <ListRow
            size="sm"
            prefix={{ label: { value: '很长的标题只显示一行', config: { numberOfLine: 1 } } }}
            content={{ label: { value: '¥ 1,280.00', config: { style: { color: '#F5222D' } } } }}
          />
          <ListRow content="只有右边的内容" clickable clickableWithArrow={false} onPress={press} />
        </List>
      </Sample>
      <Sample name="SwipeAction">
        <SwipeAction
          left={[{ text: '置顶', onPress: press }]}
          right={[
            { text: '标记', onPress: press },
            {
              text: '删除',
              onPress: press,
              style: { backgroundColor: '#F45E33' },
              textStyle: { color: '#FFFFFF' },
            },
          ]}
          onOpen={side => console.log('open', side)}
          onClose={side => console.log('closed', side)}
        >
          <ListRow prefix="向两边拖动" content="浦东一号仓" clickable onPress={press} />
        </SwipeAction>
      </Sample>
      <Sample name="PullRefresh">
        <Pulled />
      </Sample>
      <Sample name="RefreshIndicator">
        <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          {positions.map(position => (
            <RefreshIndicator key={position} height={50} hintPosition={position} />
          ))}
          <RefreshIndicator hint={null} />
        </View>
      </Sample>
      <Sample name="Collapse">
        <Collapse activeKeys={[0]} onChange={open => console.log(open)}>
          <Collapse.Panel header="为什么收不到订单？">{answer}</Collapse.Panel>
          <Collapse.Panel header="怎样联系调度？">
            <Text style={{ padding: 16 }}>在首页点击右上角的消息。</Text>
          </Collapse.Panel>
        </Collapse>
      </Sample>
    </>
  );
}
