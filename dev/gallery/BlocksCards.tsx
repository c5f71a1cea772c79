import { Text, View } from '#/common-components/primitives';
import { DateSectionHeader } from '#/features/sales/blocks/DateSectionHeader';
import { ShadowCard } from '#/features/sales/blocks/ShadowCard';
import { Stars } from '#/features/sales/blocks/Stars';
import { Sample } from './Sample';

/** Frames, titles and figures of the cards that sales pages are made of. */
export default function BlocksCards() {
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
