/*
 * Puts the small tabs, switches, filters and buttons on one page where they can be operated. The
 * controls that need a selection get it from little stateful wrappers, which pass the current
 * value down and take the new one from the callback, so repeated copies switch independently.
 * Plain buttons write to the console. Tabs and filter states use their list position as key, which
 * lets the wrappers start at 0 and, for the filter, look up an entry directly.
 */
import { useState } from 'react';
import { BottomBtn } from '#/features/sales/blocks/BottomBtn';
import { DarkPage } from '#/features/sales/blocks/DarkPage';
import { FilterTab } from '#/features/sales/blocks/FilterTab';
import { rules, rulesOffer } from '#/features/sales/blocks/rulesOffer';
import { SwitchTabs } from '#/features/sales/blocks/SwitchTabs';
import { TabStrip } from '#/features/sales/blocks/TabStrip';
import { TypeItems } from '#/features/sales/marketing/fees/TypeItems';
import { Text, View } from '#/ui/common/primitives';
import { PageSample, type SamplePageProps } from './PageSample';
import { Sample } from './Sample';

const press = () => console.log('pressed');
/**
 * Keys are the positions 0 to 5. The users cut this list from the front, so key 0 is present at
 * whatever count they ask for and can serve as the first selection.
 */
const tabs = ['全部', '待处理', '跟进中', '已成交', '已关闭', '已过期'].map((title, key) => ({ key, title }));

/**
 * TabStrip gets string keys while the list has numeric ones, so both the keys and the active value
 * pass through String. The state accepts either type; without the conversion the initial 0 would
 * not strictly equal the key '0'.
 */
function Strip({ count, dark }: { count: number; dark?: boolean }) {
  const [active, setActive] = useState<string | number>(0);
  return (
    <TabStrip
      tabs={tabs.slice(0, count).map(({ key, title }) => ({ key: String(key), title }))}
      activeTab={String(active)}
      updateTab={setActive}
      styleType={dark ? 'dark' : 'normal'}
    />
  );
}

/**
 * Here the numeric keys are used as they are, so active needs no conversion.
 */
function Switch({ count }: { count: number }) {
  const [active, setActive] = useState(0);
  return <SwitchTabs tabs={tabs.slice(0, count)} activeKey={active} onClick={setActive} />;
}

/**
 * The key has to equal the position, because the filter below finds its label with states[state].
 * Reordering is harmless as long as the keys are still derived from the index.
 */
const states = ['全部状态', '待审核', '已通过'].map((label, key) => ({ key, label }));

function State() {
  const [state, choose] = useState(0);
  return <FilterTab name={states[state].label} options={states} value={state} onChoose={choose} />;
}

/**
 * close comes from the surrounding page sample, and the button passes it on, which gives the dark
 * page a visible way out.
 */
const Dark = ({ close }: SamplePageProps) => (
  <DarkPage title="我的等级">
    <BottomBtn text="知道了" onPress={close} />
  </DarkPage>
);

const fees = [
  { key: 'all', desc: '全部' },
  { key: 'used', desc: '已使用' },
  { key: 'unused', desc: '未使用' },
];

/**
 * The choice is kept as a position in fees, not as its key. The list starts open so that it is
 * visible at once, and its top of 40 matches the line height of the text above it, which it would
 * otherwise cover. The fixed height of 220 reserves room for the open list. Choosing an item here
 * just moves the index; the handlers that change isOpen are the text and the blank area.
 */
function FeeTypes() {
  const [chosen, choose] = useState(0);
  const [isOpen, open] = useState(true);
  return (
    <View style={{ height: 220 }}>
      <Text style={{ lineHeight: 40 }} onPress={() => open(!isOpen)}>
        {fees[chosen].desc}
      </Text>
      {isOpen && (
        <TypeItems
          top={40}
          itemList={fees}
          chosedIndex={chosen}
          onItemPress={(_, index) => choose(index)}
          onBlankPress={() => open(false)}
        />
      )}
    </View>
  );
}

/** Small tabs, switches and buttons of the sales pages. */
export default function BlocksControls() {
  // rulesOffer is called in two steps: the first takes an object that tells whether the page is in
  // focus, here a stub that says yes, and the second takes the rule and the message. Its promise
  // is logged, so the outcome can be read in the console.
  return (
    <>
      <PageSample name="DarkPage" page={Dark} />
      <Sample name="TabStrip">
        <View style={{ marginHorizontal: -12, gap: 12 }}>
          <Strip count={3} />
          <Strip count={6} />
          <Strip dark count={4} />
        </View>
      </Sample>
      <Sample name="TypeItems">
        <FeeTypes />
      </Sample>
      <Sample name="SwitchTabs">
        <Switch count={2} />
        <Switch count={3} />
      </Sample>
      <Sample name="FilterTab">
        <View style={{ height: 44, flexDirection: 'row' }}>
          <State />
          <State />
        </View>
      </Sample>
      <Sample name="rulesOffer">
        <BottomBtn
          text="佣金制度"
          onPress={() =>
            rulesOffer({ isFocused: () => true })(rules.ASK, '佣金制度已更新，请及时查看').then(console.log)
          }
        />
      </Sample>
      <Sample name="BottomBtn">
        <View style={{ marginHorizontal: -12, gap: 12 }}>
          <BottomBtn text="分配销售" onPress={press} />
          <BottomBtn disabled text="分配销售" onPress={press} />
          <BottomBtn text="联系配送" btnBgColor="#30C790" onPress={press} />
        </View>
      </Sample>
    </>
  );
}
