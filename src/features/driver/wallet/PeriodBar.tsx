import dayjs from 'dayjs';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, View } from '#/ui/common/primitives';
import { Picker } from '#/ui/common/wheels';
import type { PeriodFields } from './records';

interface Props {
  period: PeriodFields;
  caption?: string;
  amount?: string;
  /** Gets the first moment of the chosen month or day, in unix seconds. */
  onChoose: (timestamp: number) => void;
}

/** The month or day that an income list shows; a press on it chooses another. */
export function PeriodBar({ period, caption, amount, onChoose }: Props) {
  const { dateMode, times, minTimes, maxTimes } = period;
  if (times === undefined) return null;
  const isMonth = dateMode === 'month';
  return (
    <View style={styles.bar}>
      <Picker.DatePicker
        mode={isMonth ? 'month' : 'date'}
        value={dayjs.unix(times).toDate()}
        // Without bounds the picker offers nothing but today.
        minDate={(minTimes ? dayjs.unix(minTimes) : dayjs().subtract(10, 'year')).toDate()}
        maxDate={maxTimes ? dayjs.unix(maxTimes).toDate() : undefined}
        onOk={(date: Date) => onChoose(dayjs(date).unix())}
      >
        <View style={styles.pill}>
          <Text style={styles.time}>{dayjs.unix(times).format(isMonth ? 'YYYY.MM' : 'YYYY.MM.DD')}</Text>
          <CommonIcon name="ic_triangle_down" size={8} color="$text_color_sub" />
        </View>
      </Picker.DatePicker>
      <Text style={styles.money}>
        <Text style={styles.caption}>{caption && `${caption} `}</Text>
        {amount}
      </Text>
    </View>
  );
}

const styles = CStyleSheet.create({
  bar: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 12,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 12,
    height: 28,
    borderRadius: 14,
    backgroundColor: '$container_bg_color',
  },
  time: { fontSize: 14, color: '$text_color' },
  money: { flexShrink: 1, fontSize: 18, color: '$text_color', textAlign: 'right' },
  caption: { fontSize: 12, color: '$text_color_sub' },
});
