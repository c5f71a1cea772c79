import { useEffect, useState } from 'react';
import type { StyleProp } from 'react-native';
import { parseTimeData } from '#/corvel/Countdown';
import { padZero } from '#/corvel/utils';
import { CStyleSheet, Text } from '../../primitives';
import { cardMetrics } from '../../quotas';
import type { ViewStyle } from '../../theme';
import { NoticeLine } from '../NoticeLine';
import type { StoreAlert } from './records';

function timeLeft(end: number) {
  const { days, hours, minutes, seconds } = parseTimeData(end - Date.now());
  return `${days ? `${days}天` : ''}${padZero(hours)}时${padZero(minutes)}分${padZero(seconds)}秒`;
}

/** A single text: lists show so many of these that the boxes of the kit's countdown would slow them down. */
function TimeLeft({ end }: { end: number }) {
  const [, tick] = useState(0);
  const isOver = !(end > Date.now());
  useEffect(() => {
    if (isOver) return;
    const timer = setInterval(() => tick(count => count + 1), 1000);
    return () => clearInterval(timer);
  }, [isOver]);
  return isOver ? null : <Text style={styles.time}>{timeLeft(end)}</Text>;
}

export interface StoreAlertsProps {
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
        !plain && data[index].end_time ? <TimeLeft end={Number(data[index].end_time) * 1000} /> : null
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
