import type { StyleProp } from 'react-native';
import { parseTimeData } from '#/platform/timeLeft';
import { padZero } from '#/ui/base/utils';
import { NoticeLine } from '#/ui/common/cards/NoticeLine';
import { CStyleSheet, Text } from '#/ui/common/primitives';
import { cardMetrics } from '#/ui/common/quotas/metrics';
import type { ViewStyle } from '#/ui/common/theme/resolve';
import { useRemaining } from '#/ui/common/useRemaining';
import type { StoreAlert } from './records';

/** A single text: lists show so many of these that the boxes of the kit's countdown would slow them down. */
function TimeLeft({ end }: { end: number | string }) {
  const left = useRemaining(end);
  if (left === 0) return null;
  const { days, hours, minutes, seconds } = parseTimeData(left);
  const clock = `${padZero(hours)}时${padZero(minutes)}分${padZero(seconds)}秒`;
  return <Text style={styles.time}>{days ? `${days}天${clock}` : clock}</Text>;
}

interface StoreAlertsProps {
  data?: readonly StoreAlert[];
  /** Leaves out how much time is left. */
  plain?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** What a merchant's card warns of, and how much time is left for it. */
export function StoreAlerts({ data = [], plain, style }: StoreAlertsProps) {
  if (data.length === 0) return null;
  return (
    <NoticeLine
      data={data.map(({ name }) => name)}
      height={cardMetrics.messageHeight}
      scrollEnableWhenSingleData={false}
      textStyle={styles.name}
      renderEnd={(_, index) =>
        !plain && data[index].end_time ? <TimeLeft end={data[index].end_time} /> : null
      }
      style={[styles.row, style]}
    />
  );
}

const styles = CStyleSheet.create({
  row: { marginTop: cardMetrics.marginTop, paddingRight: 12 },
  // The time follows the name at once.
  name: { flexGrow: 0, flexBasis: 'auto', lineHeight: cardMetrics.messageHeight },
  time: {
    marginLeft: 4,
    fontSize: '$font_size_hint',
    lineHeight: cardMetrics.messageHeight,
    color: '$warning_color',
  },
});
