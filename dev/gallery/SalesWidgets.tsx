/*
 * Draws the cards, figures and small controls of the sales kit from fixed samples declared beside
 * the components. Merchant, Period and Explanation group the pieces that need shared data, state
 * or refs, and SalesWidgets places them among the simpler samples. State is held for the chosen
 * month and the chosen period; the popups are opened through handles kept in refs. Other press
 * handlers write to the console. Several controls appear more than once to show the effect of a
 * prop, such as SegmentProgress without a total, with a total of 0 and with 40.
 */
import { useRef, useState } from 'react';
import { BottomMask } from '#/ui/common/popups/BottomMask';
import { Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { Location } from '#/ui/sales/cards/storeFields/Location';
import { Phone } from '#/ui/sales/cards/storeFields/Phone';
import { Quota } from '#/ui/sales/cards/storeFields/Quota';
import { RoleTag } from '#/ui/sales/cards/storeFields/RoleTag';
import { Tags } from '#/ui/sales/cards/storeFields/Tag';
import { Title } from '#/ui/sales/cards/storeFields/Title';
import { DeliverShowCard } from '#/ui/sales/cards/storeQuotas/DeliverShowCard';
import { StoreQuotaRow } from '#/ui/sales/cards/storeQuotas/StoreQuotaRow';
import { InfoPopup, type InfoPopupHandle } from '#/ui/sales/controls/InfoPopup';
import { PopoverMenu } from '#/ui/sales/controls/PopoverMenu';
import { PriceNumber } from '#/ui/sales/controls/PriceNumber';
import { SegmentedButtons } from '#/ui/sales/controls/SegmentedButtons';
import { SegmentProgress } from '#/ui/sales/controls/SegmentProgress';
import { QuotaFlexWrapTab, TabInfo } from '#/ui/sales/dataCards/figures';
import { Header } from '#/ui/sales/dataCards/Header';
import { RankHeader } from '#/ui/sales/dataCards/RankHeader';
import { Segment } from '#/ui/sales/dataCards/Segment';
import { CustomData } from '#/ui/sales/figureGrids/CustomData';
import { FlexWrapQuotas } from '#/ui/sales/figureGrids/FlexWrapQuotas';
import { IconButton } from '#/ui/sales/IconButton';
import { Sample } from './Sample';

/**
 * The bare names are wrapped in objects because SegmentedButtons is given entries with a name
 * field; both of its samples share this list.
 */
const pools = ['全部商户', '私海商户', '公海商户'].map(name => ({ name }));
/**
 * The value equals the position, from 0 to 3, so Period can use what the menu selects as an index:
 * 本月 has value 2 and periods[2] is 本月.
 */
const periods = ['本日', '本周', '本月', '本季度'].map((title, value) => ({ title, value }));
const months = ['五月', '六月', '七月'].map(name => ({ name }));

/**
 * Values are a mix of numbers and text that is already formatted, such as '1,020.65'. Only the
 * first entry has a colour, so valueStyle in SalesWidgets falls back to #333333 for the other
 * three.
 */
const figures = [
  { name: '下单金额', value: '12.86w', color: '#3072F6' },
  { name: '下单商户', value: 126 },
  { name: '首次下单的新商户', value: 15 },
  { name: '客单价', value: '1,020.65' },
];

/**
 * Pairs are read by position: the shown name first, the key second. The map turns them into the
 * field names that CustomData is given, so swapping the two halves of a pair would show the key as
 * the name.
 */
const choice = [
  ['下单金额', 'order_amount'],
  ['下单商户数', 'order_stores'],
  ['新开商户数', 'new_stores'],
  ['七日内没有下单的私海商户数', 'silent_stores'],
].map(([quota_itme_ch_name, quota_itme_en_name]) => ({ quota_itme_ch_name, quota_itme_en_name }));

const heads = [1, 2, 3].map(index => ({ head_img: `icon/avatar_${index}` }));
/**
 * The second ranking takes heads.slice(1), avatars 2 and 3, so the header is drawn with a full row
 * of three heads and with a shorter one.
 */
const rankings = [
  { id: 1, icon: 'icon/rank', name_cn: '本月销售额排名', sub_name: '你排在第 8 名', top3_list: heads },
  {
    id: 2,
    icon: 'icon/rank',
    name_cn: '新开商户排名',
    sub_name: '距上一名差 2 家',
    top3_list: heads.slice(1),
  },
];

/**
 * Both popups are part of the tree from the first render, and the texts above them open them by
 * calling a handle, not by changing state. A press before a handle has arrived does nothing,
 * because the call is optional.
 */
function Explanation() {
  const popup = useRef<InfoPopupHandle>(undefined);
  const rules = useRef<InfoPopupHandle>(undefined);
  return (
    <View style={{ flexDirection: 'row', gap: 24 }}>
      <TouchableOpacity onPress={() => popup.current?.open()}>
        <Text style={{ color: '#3072F6' }}>数据说明</Text>
      </TouchableOpacity>
      <TouchableOpacity onPress={() => rules.current?.open()}>
        <Text style={{ color: '#3072F6' }}>提成规则</Text>
      </TouchableOpacity>
      <InfoPopup
        title="数据说明"
        renderChild={() => <Text>下单金额不含已取消和已退款的订单，每小时更新一次。</Text>}
        onRef={handle => {
          // Storing the handle in a ref causes no new render, and none is needed: the press
          // handler reads popup.current at the moment of the press.
          popup.current = handle;
        }}
      />
      <InfoPopup
        title="提成规则"
        renderChild={() => <Text>{'新开商户首次下单后，前三个月的订单计入提成。\n'.repeat(16)}</Text>}
        rightLink={{ text: '详细规则', goPage: () => rules.current?.close() }}
        onRef={handle => {
          // Must fill the rules ref and not popup; with the two swapped, each text would open the
          // other's explanation.
          rules.current = handle;
        }}
      />
    </View>
  );
}

/**
 * A light look for the menu placed on the left. The styles are nested by the part they apply to,
 * container first and then the single option with its wrapper, text and touchable.
 */
const light = {
  popoverStyle: { backgroundColor: '#FFFFFF', borderRadius: 8 },
  optionsStyle: { optionsContainer: { paddingVertical: 4 } },
  optionStyle: {
    optionWrapper: { paddingVertical: 10, paddingHorizontal: 20 },
    optionText: { color: '#333333' },
    optionTouchable: { underlayColor: '#F5F5F5' },
  },
};

/**
 * Draws one menu per placement over the same state, so a choice in either changes the text of
 * both. For 'bottom' the condition before light yields false, and spreading false adds no props,
 * which leaves that menu with its default look.
 */
function Period() {
  // An index into periods, starting at 0 for 本日. A value outside 0 to 3 would make the title
  // lookup fail while rendering.
  const [period, setPeriod] = useState(0);
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
      {(['bottom', 'left'] as const).map(placement => (
        <PopoverMenu
          key={placement}
          dataList={periods}
          placement={placement}
          {...(placement === 'left' && light)}
          onSelect={setPeriod}
        >
          <Text style={{ color: '$text_color' }}>{periods[period].title}</Text>
        </PopoverMenu>
      ))}
    </View>
  );
}

/**
 * The same store as in storeFigures: comp_id here and company_id there hold one number.
 */
const merchant = { comp_name: '香满园餐馆（春熙路店）老字号川菜', comp_id: 1028836 };
/**
 * The first tag has a desc and the second has none. Merchant puts the first alone beside the title
 * through slice(0, 1), then shows both in a row below.
 */
const tags = [
  { name: '重点', desc: '每周至少拜访一次', style: { bg_color: '#3072F6', font_color: '#FFFFFF' } },
  { name: '新品推荐', style: { bg_color: '#FFEEE8', font_color: '#FF5615' } },
];
/**
 * Figures come as numbers and as text, 123456 beside '860.5', so StoreQuotaRow is given both
 * kinds.
 */
const storeFigures = {
  company_id: 1028836,
  today_order_money: 123_456,
  normal_cycle_order_avg: '860.5',
  month_frequency: 12,
};
/**
 * Index 0 is falsy, so the first entry gets the key 'frequency' and the other four get 'detail'.
 * The values run 0, 3.5, 7, 10.5 and 14, which puts a zero among the samples.
 */
const chosenFigures = ['周频次', '月频次', '客单价', '毛利率', '未下单天数'].map((desc, index) => ({
  key: index ? 'detail' : 'frequency',
  val: index * 3.5,
  desc,
  detail: `${desc}按自然周期计算`,
}));

/**
 * Shows StoreQuotaRow in its two forms: plain figures with a list of card names, and chosen
 * figures under tag_content with isSelect. The four Quota boxes share the row equally through
 * flex: 1; the third has no status, and the fourth brings its own height, ground and trend
 * colours.
 */
function Merchant() {
  return (
    <View style={{ gap: 8 }}>
      <Title info={merchant} verifyTag={<RoleTag roleCode="115" />} tags={<Tags tags={tags.slice(0, 1)} />} />
      <Tags tags={tags} rectangle={false} />
      <Phone phone="13800000001" name="王老板" />
      <Location
        address={'成都市锦江区春熙路 18 号附 6 号\n后门收货，早上六点以后有人'}
        location={{ lat: 30.65, lon: 104.08 }}
      />
      <StoreQuotaRow info={storeFigures} cards={['order', 'single', 'cycle', 'last']} />
      <StoreQuotaRow info={{ tag_content: chosenFigures }} isSelect />
      <DeliverShowCard info={{ total_amount: 30, order_count: 4, sku_count: 26 }} />
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <Quota value="12.86w" title="下单金额" status="up" style={{ flex: 1 }} />
        <Quota value={860.5} title="客单价" status="down" style={{ flex: 1 }} />
        <Quota value={12} title="下单商户" style={{ flex: 1 }} />
        <Quota
          value="3.2%"
          title="退货率"
          status="up"
          height={62}
          backgroundColor="#FFFFFF"
          trendColors={{ up: '#FD615B', down: '#30C790' }}
          style={{ flex: 1 }}
        />
      </View>
    </View>
  );
}

/** What the data cards and pages of the sales apps are put together from. */
export default function SalesWidgets() {
  // An index into months. Segment is told the active tab and reports a press through setMonth, so
  // without this state the marked tab would stay at 五月.
  const [month, setMonth] = useState(0);
  return (
    <>
      <Sample name="storeFields, StoreQuotaRow, DeliverShowCard">
        <Merchant />
      </Sample>
      <Sample name="Header, TabInfo">
        <View style={{ padding: 12, marginHorizontal: -12, backgroundColor: '#F5F5F5' }}>
          <Header title="我的业绩" icon="icon/icon_yeji" extra="截至昨日" tag="新" showArrow radius="top" />
          <TabInfo
            colums={4}
            tabs={figures.map(({ name, value }) => ({ key: name, title: name, value }))}
            onPress={console.log}
          />
          <View style={{ height: 8 }} />
          <Header title="优惠券" showArrow arrowRight={false} />
        </View>
      </Sample>
      <Sample name="QuotaFlexWrapTab">
        <QuotaFlexWrapTab
          data={figures}
          titleKey="name"
          valueKey="value"
          valueStyle={({ color }) => ({ color: color ?? '#333333' })}
          onPress={console.log}
        />
      </Sample>
      <Sample name="Segment">
        <Segment tabs={months} tabKey="name" activeTab={month} onPress={setMonth} />
      </Sample>
      <Sample name="RankHeader">
        <RankHeader data={rankings} onPress={console.log} />
      </Sample>
      <Sample name="CustomData, FlexWrapQuotas">
        <View style={{ marginHorizontal: -12, backgroundColor: '$page_bg_color' }}>
          <CustomData
            title="可添加的指标"
            extra="点击加号添加"
            data={choice}
            icon="icon/custom_add"
            onIconPress={console.log}
          />
          <CustomData title="已添加的指标" />
          <FlexWrapQuotas
            title="常用指标"
            data={figures.slice(0, 3)}
            titleKey="name"
            icon="icon/custom_del"
            onEdit={console.log}
          />
        </View>
      </Sample>
      <Sample name="SegmentedButtons">
        <SegmentedButtons buttons={pools} onPress={console.log} />
        <SegmentedButtons
          type="slider"
          autoWidth
          bold
          defaultActIndex={1}
          buttons={pools}
          onPress={console.log}
        />
      </Sample>
      <Sample name="IconButton">
        <View style={{ flexDirection: 'row', gap: 24 }}>
          <IconButton label="关闭" icon="icon/close_black" size={18} onPress={() => console.log('close')} />
          <IconButton label="打电话" icon="icon/new/icon_tel" onPress={() => console.log('call')} />
        </View>
      </Sample>
      <Sample name="PopoverMenu">
        <Period />
      </Sample>
      <Sample name="InfoPopup">
        <Explanation />
      </Sample>
      <Sample name="BottomMask">
        <View style={{ height: 120 }}>
          <Text style={{ color: '$text_color' }}>被遮住的内容</Text>
          <BottomMask style={{ justifyContent: 'flex-end' }} onClose={() => console.log('close')}>
            <Text style={{ padding: 12, backgroundColor: '#FFFFFF' }}>请选择处理方式</Text>
          </BottomMask>
        </View>
      </Sample>
      <Sample name="SegmentProgress">
        <SegmentProgress
          list={[
            { number: 100, color: '#D6E3FE', from: 'left' },
            { number: 64, color: '#3072F6', from: 'left' },
          ]}
        />
        <SegmentProgress height={4} total={0} list={[{ number: 5, color: '#FF5615', from: 'right' }]} />
        <SegmentProgress height={4} total={40} list={[{ number: 5, color: '#FF5615', from: 'right' }]} />
      </Sample>
      <Sample name="PriceNumber">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 16 }}>
          <PriceNumber value={12_345.678} />
          <PriceNumber value={860.5} up />
          <PriceNumber value="12.5" up={false} />
          <PriceNumber value={26_000} bits={0} numStyle={{ color: '#3072F6' }} />
        </View>
      </Sample>
    </>
  );
}
