import type { CardProps, TemplateCard } from '#/features/sales/blocks/home/TemplateCards';
import { imgUrl } from '#/platform/images';
import { windowWidth } from '#/platform/screen';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { usePageMoves } from '#/shell/sales/withGoPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { DeliverCard } from '#/ui/common/cards/DeliverCard';
import type { ProgressSegment } from '#/ui/common/Progress';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { type countDeliveries, useSeenDeliveries } from './deliveries';
import { cardFrame } from './HomeCard';

interface Figure {
  name?: string;
  value?: number | string;
}

type FigureName = 'andian_songda' | 'wandian_songda' | 'andian_peisong' | 'wandian_peisong' | 'quehuo';

interface DeliveryCardData extends TemplateCard<Partial<Record<FigureName, Figure>>> {
  today?: Awaited<ReturnType<typeof countDeliveries>>;
}

/** Delivered in time and late, on the way in time and late. */
const states = [
  { name: 'andian_songda', color: '#DAE6FD', isDelivered: true },
  { name: 'wandian_songda', color: '#FECFCD', isDelivered: true },
  { name: 'andian_peisong', color: '$primary_color', isDelivered: false },
  { name: 'wandian_peisong', color: '$warning_color', isDelivered: false },
] as const;

const BAR_WIDTH = windowWidth - 56;
const LEAST_WIDTH = 12;

/** Segments of the same kind are drawn as one of two colours. */
function segmentsOf(data: NonNullable<DeliveryCardData['data']>): ProgressSegment[] {
  const shown = states
    .map(state => ({ ...state, value: Number(data[state.name]?.value) || 0 }))
    .filter(({ value }) => value > 0);
  const least = (shown.reduce((sum, { value }) => sum + value, 0) * LEAST_WIDTH) / BAR_WIDTH;
  return shown.map(({ color, isDelivered, value }, index) => ({
    value: Math.max(value, least),
    style: [
      { backgroundColor: color },
      shown[index + 1]?.isDelivered === isDelivered && styles.joinsNext,
      shown[index - 1]?.isDelivered === isDelivered && styles.joinsLast,
    ],
  }));
}

/** How far the deliveries to the salesperson's merchants have come today. */
export function DeliveryCard({ card, onPress }: CardProps & { card: DeliveryCardData }) {
  const { clickTrace } = usePageMoves();
  const { data = {}, today } = card;
  const { count, added } = today ?? { count: 0, added: 0 };
  useSeenDeliveries(today);
  const segments = segmentsOf(data);
  const isNone = segments.length === 0;
  const delivered = states.filter(
    ({ name, isDelivered }) => isDelivered && Number(data[name]?.value) > 0,
  ).length;
  const isShort = Number(data.quehuo?.value) > 0;

  const car = (
    <View style={[styles.tag, delivered > 0 ? styles.atEnd : styles.atStart]}>
      <StaticIcon icon="icon/driver_blue_car" size={25} />
      {isShort && (
        <Text style={[styles.short, delivered === segments.length ? styles.before : styles.after]}>缺货</Text>
      )}
    </View>
  );
  const nothing = (
    <View style={[styles.tag, styles.atStart]}>
      <StaticIcon icon="icon/no_deliver_state" size={34} />
      <Text style={styles.none}>暂无配送</Text>
    </View>
  );

  return (
    <DeliverCard
      style={cardFrame}
      styles={narrowStates}
      data={{
        title: (
          <View style={styles.title}>
            <Text style={styles.name}>今日配送</Text>
            <Text style={styles.count}>{count}</Text>
            <Text style={styles.name}>单</Text>
            {added > 0 && <Text style={styles.added}>{`+${added}`}</Text>}
          </View>
        ),
        outOfStock: card.outOfStock,
        iconAlign: 'right',
        onIconPress: () => nativeBridge.showToast(card.title ?? ''),
        onPress: () => {
          clickTrace(salesClickIds.HomePageNew.todayDeliverMore);
          onPress(card);
        },
        uri: imgUrl('icon/driver_card_bg'),
        progress: isNone ? [{ value: 1, style: styles.placeholder }] : segments,
        renderTag: (_, index) => {
          if (isNone) return nothing;
          return index === Math.max(delivered - 1, 0) ? car : null;
        },
        list: states
          .filter(({ name }) => data[name]?.name)
          .map(({ name, color }) => ({ statusString: data[name]?.name, number: data[name]?.value, color })),
      }}
    />
  );
}

/** Else the names of four states touch on small phones. */
const narrowStates = { statuses: { marginHorizontal: 8 } } as const;

const styles = CStyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { fontSize: 14, fontWeight: 'bold', color: '$text_color' },
  count: { fontSize: 18, fontWeight: 'bold', color: '$text_color' },
  added: {
    paddingHorizontal: 6,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 16,
    fontWeight: 'bold',
    color: '$text_color_revert',
    backgroundColor: '$warning_color',
  },
  placeholder: { backgroundColor: '$primary_color' },
  // Over the gap between segments, and a little further.
  joinsNext: { marginRight: -6, borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  joinsLast: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  tag: { position: 'absolute', bottom: 14, flexDirection: 'row', alignItems: 'center' },
  atStart: { left: 0 },
  atEnd: { right: 0 },
  none: { width: 60, marginLeft: 4, fontSize: 12, color: '$text_color_sub' },
  short: {
    position: 'absolute',
    width: 32,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 10,
    lineHeight: 16,
    textAlign: 'center',
    color: '$text_color_revert',
    backgroundColor: '$warning_color',
  },
  before: { right: 29 },
  after: { left: 29 },
});
