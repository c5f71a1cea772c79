/*
 * Shows small presentational blocks with fixed literal data, so their looks can be checked without
 * a server. The component holds no state: presses on the blocks go to the console, except for one
 * text that opens a popup by a plain function call instead of a rendered element. Wrappers with a
 * margin of -12 widen their content by 12 on both sides, for blocks that are meant to run from
 * edge to edge.
 */
import { DateSectionHeader } from '#/features/sales/blocks/DateSectionHeader';
import { changeColor, FigureTile } from '#/features/sales/blocks/FigureTile';
import { popupCard } from '#/features/sales/blocks/popupCard';
import { ShadowCard } from '#/features/sales/blocks/ShadowCard';
import { Stars } from '#/features/sales/blocks/Stars';
import { Text, View } from '#/ui/common/primitives';
import { Sample } from './Sample';

/**
 * The body is passed as a function because the callback that closes the popup comes from popupCard
 * itself and has to be wired into the content. The text is thus both the message and its own close
 * button.
 */
const openCard = () =>
  popupCard('活动规则', close => (
    <Text style={{ color: '#3072F6' }} onPress={close}>
      知道了
    </Text>
  ));

/** Frames, titles and figures of the cards that sales pages are made of. */
export default function BlocksCards() {
  // The tiles cover a value given as text and as a number, a tile without a name, and words in
  // place of the value. changeColor gets -1 in one tile and 3 in another, so a fall and a rise can
  // be compared side by side.
  return (
    <>
      <Sample name="DateSectionHeader">
        <View style={{ marginHorizontal: -12 }}>
          <DateSectionHeader
            border
            title="品类销售额分布"
            date="2026-12-23"
            onPress={() => console.log('day')}
          />
          <DateSectionHeader title="订单趋势">
            <Text style={{ fontSize: 12, color: '#999999' }}>近 30 天</Text>
          </DateSectionHeader>
        </View>
      </Sample>
      <Sample name="FigureTile, changeColor">
        <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
          <FigureTile value="12.86w" name="下单金额" onPress={() => console.log('amount')} />
          <FigureTile nameFirst value={126} name="下单商户" />
          <FigureTile insteadOfValue="未开通" name="团均SKU数" />
          <FigureTile value="98%" />
          <FigureTile
            value="860.5"
            name="客单价"
            tip="下单金额除以下单商户数"
            valueStyle={{ color: changeColor(-1) }}
          />
          <FigureTile
            value={15}
            name="首次下单的新商户"
            style={{ width: 80 }}
            beside={<Text style={{ fontSize: 12, color: changeColor(3) }}>+3</Text>}
          />
        </View>
      </Sample>
      <Sample name="popupCard">
        <Text style={{ color: '#3072F6' }} onPress={openCard}>
          活动规则
        </Text>
      </Sample>
      <Sample name="ShadowCard">
        <ShadowCard>
          <Text style={{ padding: 12, color: '#333333', backgroundColor: '#FFFFFF' }}>老张川菜馆</Text>
        </ShadowCard>
      </Sample>
      <Sample name="Stars">
        <Stars />
        <View style={{ padding: 8, backgroundColor: '#3C394B' }}>
          <Stars star={3} desc="一般" />
        </View>
      </Sample>
    </>
  );
}
