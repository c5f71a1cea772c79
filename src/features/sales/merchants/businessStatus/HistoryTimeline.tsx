/*
 * Turns history entries into timeline rows, with day and time on the left and title, person and
 * reason on the right. Rows keep the order of the entries and the first is marked as active, so
 * the caller has to pass the newest first.
 */
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { isEmpty } from '#/platform/functions';
import { dayText } from '#/ui/common/calendar/dates';
import { colors } from '#/ui/common/theme/colors';
import { Timeline } from '#/ui/sales/Timeline';
import { SmallTag } from '../../blocks/SmallTag';
import type { HistoryEntry } from './histories';

/**
 * The tag is green for a passed entry and red for any other; an entry without a state gets none.
 */
const titleOf = ({ title, state, isPassed }: HistoryEntry) => (
  <View style={styles.title}>
    <Text style={styles.name}>{title}</Text>
    {!isEmpty(state) && <SmallTag text={state} ground={isPassed ? colors.green : '#F24724'} />}
  </View>
);

/** What was asked for about a merchant's status, the newest first. */
export const HistoryTimeline = ({ entries }: { entries: readonly HistoryEntry[] }) => (
  <Timeline
    activeIndex={0}
    rows={entries.map(entry => {
      // The time is in seconds. Read as milliseconds, a present-day value would land in January
      // 1970.
      const time = dayjs.unix(Number(entry.time));
      return {
        left: [dayText(time), time.format('HH:mm:ss')],
        right: [titleOf(entry), entry.person ?? '', entry.reason ?? ''],
      };
    })}
  />
);

const styles = StyleSheet.create({
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  name: { fontSize: 14, color: colors.ink },
});
