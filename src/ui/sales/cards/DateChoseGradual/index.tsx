import dayjs from 'dayjs';
import type { ColorValue, StyleProp } from 'react-native';
import { useDraft } from '#/ui/base/core/useDraft';
import { CommonIcon } from '#/ui/common/icons/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View, type ViewStyle } from '#/ui/common/primitives';

interface DateChoseGradualProps {
  /** How far a step goes. */
  type?: 'day' | 'month';
  /** Today if it is absent. A text is shown as it is and can't be stepped from. */
  value?: Date | string;
  /** The bounds: yesterday and tomorrow if they are absent. */
  startDate?: Date | string;
  endDate?: Date | string;
  dateFormator?: string;
  onSelectDate?: (date: Date) => void;
  /** Adds a triangle to the date, which usually opens a calendar. */
  onPressCurDate?: (date: Date | string) => void;
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
}

const units = { day: '天', month: '月' };

/** The chosen day or month, between steps to the one before and the one after. */
export function DateChoseGradual(props: DateChoseGradualProps) {
  const { type = 'day', value, dateFormator = 'YYYY-MM-DD', color = '$text_color_revert' } = props;
  const { startDate = dayjs().subtract(1, 'day'), endDate = dayjs().add(1, 'day') } = props;
  // Only another day than the page gave before takes the place of what the user has chosen since.
  const given = value instanceof Date ? dayjs(value).startOf('day').valueOf() : value;
  const [selected, select] = useDraft(value ?? new Date(), given);
  const date = selected instanceof Date ? dayjs(selected) : undefined;

  const step = (by: -1 | 1) => {
    // From the 31st, a month before or after would be the wrong one.
    const from = type === 'month' ? dayjs(selected).date(1) : dayjs(selected);
    const next = from.add(by, type).toDate();
    select(next);
    props.onSelectDate?.(next);
  };
  const stepButton = (by: -1 | 1, enabled?: boolean) => (
    <TouchableOpacity
      disabled={!enabled}
      hitSlop={12}
      style={[styles.part, !enabled && { opacity: 0.6 }]}
      onPress={() => step(by)}
    >
      {by < 0 && <CommonIcon name="ic_fold" arrow="left" size={8} color={color} />}
      <Text style={[styles.step, { color }]}>{` ${by < 0 ? '前' : '后'}一${units[type]} `}</Text>
      {by > 0 && <CommonIcon name="ic_fold" arrow="right" size={8} color={color} />}
    </TouchableOpacity>
  );

  return (
    <View style={[styles.bar, props.style]}>
      {stepButton(-1, date?.isAfter(startDate, type))}
      <TouchableOpacity
        disabled={!props.onPressCurDate}
        style={styles.part}
        onPress={() => props.onPressCurDate?.(selected)}
      >
        <Text style={[styles.date, { color }]}>{date?.format(dateFormator) ?? String(selected)}</Text>
        {props.onPressCurDate && (
          <CommonIcon name="ic_triangle_down" size={8} color={color} style={{ marginLeft: 4 }} />
        )}
      </TouchableOpacity>
      {stepButton(1, date?.isBefore(endDate, type))}
    </View>
  );
}

const styles = CStyleSheet.create({
  bar: {
    height: 49,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  part: { flexDirection: 'row', alignItems: 'center' },
  step: { fontSize: '$font_size' },
  date: { fontSize: '$font_size_md' },
});
