/*
 * Draws the months of a campaign as a calendar in which each day has a colour, a place in its
 * band, a label and a check mark. The days from the service first pass through campaignDays, which
 * sorts them and adds today, and dayLooks turns the result into a lookup that the calendar asks
 * for each cell. The header of a month can carry a one-line explanation, which opens in full when
 * pressed.
 */
import dayjs from 'dayjs';
import { useMemo } from 'react';
import { ScrollView } from 'react-native';
import { isYes } from '#/platform/numbers';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '#/ui/common/primitives';
import { Calendar } from '#/ui/sales/calendar/Calendar';
import { KZModal } from '#/ui/sales/KZModal';
import type { BonusDay } from '../records';
import { campaignDays, dayLooks } from './bonusDays';
import { BonusDayCell, type BonusDayType } from './dayCells';

/** By the status of a day. */
const types: Record<string, BonusDayType> = { 1: 'white', 2: 'pink', 3: 'gray' };

interface Props {
  days?: readonly BonusDay[];
  /** What has to be reached; words in “” stay readable when the row is too short. */
  info?: string;
}

/** The months of the campaign, with what each day has brought. */
export function BonusMonths({ days: list, info }: Props) {
  // This array is never empty, because campaignDays adds today even to a missing list. The
  // calendar's start below reads days[0].date without a check and depends on that.
  const days = useMemo(() => campaignDays(list), [list]);
  const lookOf = useMemo(() => dayLooks(days), [days]);
  return (
    <View style={styles.calendar}>
      <Calendar
        start={days[0].date}
        end={days.at(-1)?.date}
        renderHeader={title => (
          <>
            <Text style={styles.month}>{title}</Text>
            {info ? <Explanation info={info} /> : null}
          </>
        )}
        renderItem={({ item, month }) => {
          // The record is undefined for a day that the service did not mention. The status then
          // becomes the text "undefined", which finds no type, so the cell gets no ground.
          const { edge, record } = lookOf(item);
          const isToday = item.isSame(dayjs(), 'day');
          // A day with a record fades by its own flag, whatever month it is drawn in. A day
          // without one fades when it lies outside the month shown, such as 31 July in the grid of
          // August.
          const isFaded = record ? isYes(record.is_grey) : !item.isSame(month, 'month');
          return (
            <BonusDayCell
              type={types[String(record?.status)]}
              edge={edge}
              selected={isToday}
              checked={isYes(record?.is_order)}
              text={isToday ? '今天' : String(item.date())}
              info={record?.status_desc}
              style={isFaded && styles.faded}
            />
          );
        }}
      />
    </View>
  );
}

/**
 * Gets the text undivided, so words that the row cuts short or leaves out can be read here.
 */
const showWhole = (info: string) =>
  KZModal.popupM({
    buttonText: '知道了',
    content: (
      <View style={styles.popup}>
        <Text style={styles.title}>达成要求</Text>
        <ScrollView style={styles.scroll}>
          <Text style={styles.whole}>{info}</Text>
        </ScrollView>
      </View>
    ),
  });

function Explanation({ info }: { info: string }) {
  // "Order “3 boxes” daily" gives "Order ", "3 boxes" and " daily". A text without quotation marks
  // lands whole in the first part, and the row then shows nothing else. What follows a second
  // opening mark is dropped from the row.
  const [before, quoted, after = ''] = info.split(/[“”]/);
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={() => showWhole(info)}>
      <CommonIcon name="ic_explain" size={14} color="$text_color_sub" />
      <Text numberOfLines={1} style={[styles.info, styles.shrinking]}>
        {before}
      </Text>
      {quoted ? (
        <>
          <Text numberOfLines={1} style={[styles.info, styles.quoted]}>{`“${quoted}”`}</Text>
          <Text numberOfLines={1} style={[styles.info, styles.shrinking]}>
            {after}
          </Text>
        </>
      ) : null}
    </TouchableOpacity>
  );
}

const styles = CStyleSheet.create({
  calendar: { marginTop: 12, paddingBottom: 12, borderRadius: 8, backgroundColor: '$container_bg_color' },
  month: { marginVertical: 12, fontSize: 16, fontWeight: '500', textAlign: 'center', color: '$text_color' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 12,
    paddingHorizontal: 12,
  },
  info: { fontSize: 12, color: '$text_color_sub' },
  shrinking: { flexShrink: 1, marginLeft: 2 },
  quoted: { maxWidth: 100 },
  faded: { opacity: 0.75 },
  popup: { alignSelf: 'stretch', paddingHorizontal: 16, paddingTop: 8 },
  title: { fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: '$text_color' },
  scroll: { maxHeight: 300, marginVertical: 16 },
  whole: { fontSize: 14, lineHeight: 20, color: '$text_color' },
});
