/*
 * Draws the time left as boxes for hours, minutes and seconds, with a colon between them and a
 * title in front. The value runs from useRemaining through parseTimeData into the boxes; the
 * component itself holds neither state nor a timer.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { parseTimeData } from '#/platform/timeLeft';
import { padZero } from '#/ui/base/utils';
import { colors } from '../common/theme/colors';
import { useRemaining } from '../common/useRemaining';

interface TimeoutProps {
  /** In seconds since 1970. */
  endTime?: number | string;
  title?: string;
  /** Of the boxes around the figures; texts beside them take it too. */
  color?: string;
}

/** Counts the hours, minutes and seconds down that are left until a moment. */
export function Timeout({ endTime, title = '剩余时间', color }: TimeoutProps) {
  // Days get no box of their own but are added to the hours below: 2 days and 3 hours show as 51.
  const { days, hours, minutes, seconds } = parseTimeData(useRemaining(endTime));
  return (
    <View style={styles.row}>
      {title !== '' && <Text style={[styles.title, color && { color }]}>{title}</Text>}
      {Object.entries({ hours: days * 24 + hours, minutes, seconds }).map(([unit, value]) => (
        <Fragment key={unit}>
          {unit !== 'hours' && <Text style={[styles.separate, color && { color }]}>:</Text>}
          <View style={[styles.timeBackground, color && { backgroundColor: color }]}>
            <Text style={styles.time}>{padZero(value)}</Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The boxes have a least width instead of a fixed one, so hours from 100 on can widen theirs.
 * Tabular figures are equally wide, which keeps the row from shifting as the seconds change.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { marginRight: 4, fontSize: 12, color: colors.ink },
  separate: { marginHorizontal: 2, fontSize: 12, color: colors.ink },
  timeBackground: {
    minWidth: 18,
    paddingHorizontal: 2,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: colors.red,
  },
  time: { fontSize: 12, lineHeight: 16, fontVariant: ['tabular-nums'], color: colors.white },
});
