/*
 * Shows the cards drivers and their team leaders work with, filled with made-up deliveries, fees
 * and notices. The data used by more than one card sits in constants at the top, and the rest is
 * written where it is used. Most handlers are console.log itself, so a press prints every argument
 * the card passes. Only Folding keeps state, to show a card whose page decides when it is open.
 */
import { useState } from 'react';
import { BottomButtons } from '#/ui/common/cards/BottomButtons';
import { DeliverCard } from '#/ui/common/cards/DeliverCard';
import { DGridButtons } from '#/ui/common/cards/DGridButtons';
import { DistributionCard } from '#/ui/common/cards/DistributionCard';
import { KnowledgeItem } from '#/ui/common/cards/KnowledgeItem';
import { Profit, type ProfitHeaderType } from '#/ui/common/cards/Profit';
import { Text } from '#/ui/common/primitives';
import { Sample } from './Sample';

/**
 * Each name becomes a button whose action points at the sample page, for example
 * "ViewSample?name=改派". The name goes into the query as it is, without encoding, so one holding &
 * or # would break the query apart. DistributionCard gets all five, BottomButtons the first four
 * and then the first two.
 */
const buttons = ['联系司机', '查看路线', '改派', '催单', '报告异常'].map(name => ({
  name,
  action_type: 'page',
  action_content: `ViewSample?name=${name}`,
}));
/**
 * The last entry is the disabled case, with a label longer than the others.
 */
const kinds = [
  { name: '联系商户', buttonType: 'ghost-primary' },
  { name: '报告异常', buttonType: 'ghost-primary' },
  { name: '确认送达', buttonType: 'primary' },
  { name: '已超时不能改派', buttonType: 'primary', buttonDisable: true },
];
/**
 * The entries differ on purpose: a total without a current value, both together, a current value
 * alone, and one with an action. The amount is a string because a number could not keep the comma
 * and final zero of "1,286.50". The last step wraps each entry as { quota }, the form
 * quotasInfo.data is given in.
 */
const quotas = [
  { name: '应送商户', total: 32, unit: '家' },
  { name: '已送达', current: 18, total: 32, unit: '家' },
  { name: '拒收金额', current: '1,286.50', unit: '元', current_color: '$warning_color' },
  { name: '迟到', current: 2, unit: '家', action_type: 'page' },
].map(quota => ({ quota }));
/**
 * Spread into both DistributionCards, so they differ only in the button layout, the slot and the
 * handlers given there. A change here shows in both.
 */
const card = {
  basicInfo: { title: '王建国（川A·8K623）', arrow: true },
  assistInfo: ['高新线路 3', '4.2 米厢货', '06:10 出仓', '预计 11:30 送完'],
  quotasInfo: { data: quotas, columns: 2 },
};

function Folding() {
  const [isOpen, setOpen] = useState(false);
  // The header type is derived from isOpen instead of being stored, so the two cannot disagree.
  // The annotation makes the compiler check both words against ProfitHeaderType.
  const type: ProfitHeaderType = isOpen ? 'open' : 'close';
  // The content is passed in both states, so headerType alone tells Profit whether the card is
  // open. Pressing the header flips isOpen, and the next render passes the other type.
  return (
    <Profit
      data={{ title: '任务单 PS20240506001', value: '¥186.00', subtitles: ['05-06 06:10 出仓'] }}
      headerType={type}
      onPressHeader={() => setOpen(!isOpen)}
    >
      <Text style={{ color: '$text_color_sub' }}>页面自己打开和收起的内容</Text>
    </Profit>
  );
}

/** What drivers and their team leaders see most. */
export default function CardsOfDrivers() {
  // Figures that belong together are typed separately and have to be changed together. In
  // DeliverCard the bar values 18, 12 and 2 repeat the numbers of the list and add up to 32, and
  // in Profit the subtitles ¥280.00 and ¥46.50 make up the ¥326.50.
  return (
    <>
      <Sample name="DistributionCard">
        <DistributionCard
          {...card}
          buttonInfo={{ data: buttons, showType: 'normal' }}
          bottomSlot={<Text style={{ margin: 16, color: '$text_color_sub' }}>中间可以放别的内容</Text>}
          onPress={() => console.log('card')}
          onTitlePress={console.log}
          onQuotaPress={console.log}
          onButtonPress={console.log}
        />
        <DistributionCard {...card} buttonInfo={{ data: buttons, showType: 'space' }} />
      </Sample>
      <Sample name="BottomButtons">
        <BottomButtons buttons={buttons.slice(0, 4)} onPress={console.log} />
        <BottomButtons buttons={buttons.slice(0, 2)} onPress={console.log} />
      </Sample>
      <Sample name="DGridButtons">
        <DGridButtons data={kinds} onButtonPress={console.log} />
      </Sample>
      <Sample name="KnowledgeItem">
        <KnowledgeItem
          data={{
            title: '冷链商品怎么交接',
            icon: '/gateway/images/icon/notice.png',
            content:
              '冷链商品到店后，请和商户一起核对温度和数量，拍照后再放入冷柜。温度超过 8 度时不要交接，先联系客服。',
            time: '2024-05-06 08:30',
          }}
        />
        <KnowledgeItem data={{ title: '什么时候可以申请改派' }} />
      </Sample>
      <Sample name="Profit">
        <Profit
          data={{
            title: '配送费',
            tips: '已完成 18 单',
            value: '¥326.50',
            subtitles: ['基础 ¥280.00', '超重 ¥46.50'],
          }}
          markColor="$primary_color"
          headerType="right"
        />
        <Profit data={{ title: '本月收入', value: '¥6,280.00' }} />
        <Profit data={{ title: '奖励', value: '¥120.00' }} headerType="fold" openDefault>
          <Text style={{ color: '$text_color_sub' }}>全勤 ¥100.00，好评 ¥20.00</Text>
        </Profit>
        <Folding />
      </Sample>
      <Sample name="DeliverCard">
        <DeliverCard
          data={{
            lackInfo: { title: '有 3 家商户缺货', desc: '请在 10:00 前联系商户确认' },
            progress: [
              { value: 18, style: { backgroundColor: '$primary_color' } },
              { value: 12, style: { backgroundColor: '$waiting_color' } },
              { value: 2, style: { backgroundColor: '$warning_color' } },
            ],
            list: [
              { statusString: '已送达', number: 18, color: '#0DAF52' },
              { statusString: '配送中', number: 12, color: '#FF9600' },
              { statusString: '已迟到', number: 2, color: '#F5222D' },
            ],
          }}
        />
      </Sample>
    </>
  );
}
