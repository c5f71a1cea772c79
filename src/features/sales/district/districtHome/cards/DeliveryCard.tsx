import { StyleSheet, Text, View } from 'react-native';
import type { CardProps } from '#/features/sales/blocks/home/TemplateCards';
import { DeliverStatusItem } from '#/ui/common/cards/DeliverCard';
import { Progress } from '#/ui/common/Progress';
import { colors } from '#/ui/common/theme/colors';
import { Grid } from '#/ui/sales/district/Grid';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { CardFrame } from '../shared/CardFrame';

interface Deliveries {
  name?: string;
  value?: number | string;
  color?: string;
}

/** Of all deliveries, and of those that wait, that have arrived and that have failed. */
const partColors = [undefined, '#B1C9FC', colors.blue, colors.red];

const countOf = ({ value }: Deliveries) => Number(value) || 0;

const Marker = ({ icon, arrow }: { icon: string; arrow: string }) => (
  <View style={styles.marker}>
    <StaticIcon icon={icon} size={24} />
    <StaticIcon icon={arrow} size={8} />
  </View>
);

/** How far the day's deliveries have come: none yet, some, or all. */
function DeliveryBar({ waiting, arrived, failed }: Record<'waiting' | 'arrived' | 'failed', Deliveries>) {
  const parts = [arrived, waiting, failed].filter(part => part.color && countOf(part) > 0);
  const total = parts.reduce((sum, part) => sum + countOf(part), 0);
  if (total === 0)
    return (
      <>
        <View style={styles.line}>
          <Marker icon="icon/goods_state" arrow="icon/arrow_down_blue" />
          <Text style={styles.none}>暂未配送</Text>
        </View>
        <Progress data={{ value: 1, style: { backgroundColor: partColors[1] } }} />
      </>
    );
  const isOver = countOf(waiting) === 0;
  return (
    <>
      <View style={styles.line}>
        {isOver &&
          [arrived, failed].map((part, index) => (
            <Text key={part.color ?? index} style={[styles.share, { color: part.color }]}>
              {`${part.name ?? ''} ${((countOf(part) / total) * 100).toFixed(2)}%`}
            </Text>
          ))}
      </View>
      <Progress
        data={parts.map(part => ({ value: countOf(part), style: { backgroundColor: part.color }, part }))}
        renderTag={({ part }) =>
          !isOver &&
          part === arrived && (
            <View style={styles.end}>
              <Marker icon="icon/delivery_state" arrow="icon/arrow_down_blue" />
            </View>
          )
        }
      />
    </>
  );
}

/** The district's deliveries of today. */
export function DeliveryCard({ card: { title, img, data = [] } }: CardProps<Deliveries[]>) {
  const parts = data.map((part, index) => ({ ...part, color: partColors[index] }));
  const [, waiting = {}, arrived = {}, failed = {}] = parts;
  return (
    <CardFrame name={title} image={img}>
      <View style={styles.body}>
        <DeliveryBar waiting={waiting} arrived={arrived} failed={failed} />
      </View>
      <Grid lineSpacing={12} style={styles.figures}>
        {parts.map(({ name, value, color }, index) => (
          <DeliverStatusItem key={name ?? index} data={{ statusString: name, number: value, color }} />
        ))}
      </Grid>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  body: { paddingTop: 8, paddingHorizontal: 16 },
  line: { height: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  marker: { width: 24, alignItems: 'center' },
  none: { flex: 1, fontSize: 14, fontWeight: 'bold', color: colors.grey },
  share: { fontSize: 12, fontWeight: 'bold' },
  // Its middle stands on the end of the segment.
  end: { position: 'absolute', right: -12, bottom: 14 },
  figures: { paddingVertical: 16 },
});
