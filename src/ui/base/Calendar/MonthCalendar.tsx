/*
 * Shows one month in which to choose a day or a range. The owner keeps the choice: `selectionOf`
 * turns `value` into a list, `lookOf` derives the look of each day from it, and a press reports
 * the next choice through `onChange`, which shows once it comes back as `value`. The component is
 * memoised, so it skips drawing only while its props stay identical; a new callback or list on
 * each render of the owner defeats that.
 */
import { isValidElement, memo, type ReactElement } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { isOutside, isSameDay, nextRange, rangePlace } from '#/platform/days';
import type { Theme } from '../theme';
import { useStyle, useTheme } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';
import { DayGrid, type DayLook, type Selection } from './DayGrid';
import { MonthCalendarHeader, type MonthCalendarHeaderProps } from './MonthCalendarHeader';

const createStyles = (theme: Theme) => ({
  wrapper: { backgroundColor: theme.$page_bg_color },
  dateWrapper: { marginTop: 7, marginBottom: 9 },
  dateItemWrapper: {
    width: '14.28%',
    height: 44,
    marginTop: 2,
    alignItems: 'center',
    justifyContent: 'center',
  } satisfies ViewStyle,
  dateItemRange: { backgroundColor: theme.$primary_color_1 },
  dateItemInnerWrapper: {
    width: 44,
    height: 44,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  } satisfies ViewStyle,
  dateItemActive: { backgroundColor: theme.$primary_color },
  dateItemDisabled: { backgroundColor: 'transparent' },
  dateItemLabel: { fontSize: theme.$font_size, color: theme.$text_color },
  dateItemLabelActive: { color: theme.$text_color_revert, fontWeight: 'bold' } satisfies TextStyle,
  dateItemLabelDisabled: { color: theme.$text_color_disabled, fontWeight: 'normal' } satisfies TextStyle,
  dateItemDes: {
    position: 'absolute',
    bottom: 2,
    left: 0,
    right: 0,
    textAlign: 'center',
    fontSize: 8,
    color: theme.$text_color_sub,
  } satisfies TextStyle,
  dateItemDesActive: { color: theme.$text_color_revert },
  dateItemDesDisabled: { color: theme.$text_color_disabled },
});

interface MonthCalendarProps<Type extends 'one' | 'range' = 'one'> {
  value?: Date | readonly Date[];
  /** One day, or the first and the last day of a range. */
  type?: Type;
  /** Any date in the month shown; the current month without it. */
  month?: Date;
  /** 0 is Sunday. */
  firstDayOfWeek?: number;
  /** Whether the names of the week days show, or what shows instead. */
  header?: boolean | ReactElement;
  /**
   * Both header styles reach only the built-in header, not an element given as `header`.
   */
  headerStyle?: MonthCalendarHeaderProps['style'];
  headerStyles?: MonthCalendarHeaderProps['styles'];
  minDate?: Date;
  maxDate?: Date;
  onChange?: (selection: Selection<Type>) => void;
  /** Draws a day instead of its number, unless it returns nothing. */
  renderDate?: (day: Date) => ReactElement | null | undefined;
  /**
   * Applied before the themed wrapper, so a background colour set here loses to the wrapper's own.
   */
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/**
 * Brings every form of `value` to a list. A lone date counts for nothing in a range, a list is cut
 * to its first date for a single choice, and a missing value gives an empty list.
 */
function selectionOf({ value, type }: Pick<MonthCalendarProps<'one' | 'range'>, 'value' | 'type'>) {
  if (value instanceof Date) return type === 'range' ? [] : [value];
  return type === 'range' ? (value ?? []) : (value?.slice(0, 1) ?? []);
}

function Calendar<Type extends 'one' | 'range' = 'one'>(props: MonthCalendarProps<Type>) {
  const { type, firstDayOfWeek = 0, header = true, minDate, maxDate, onChange } = props;
  const { $primary_color_1 } = useTheme();
  const styles = useStyle(createStyles, props.styles);
  const selection = selectionOf(props);
  const [first, last] = selection;

  const lookOf = (day: Date, column: number): DayLook => {
    const disabled = isOutside(day, minDate, maxDate);
    const chosen = selection.some(date => isSameDay(date, day));
    // With fewer than two dates `last` is undefined and the comparison is false, so no range is
    // drawn until both ends are there, nor when the two are equal. For the 10th to the 14th, the
    // 11th to the 13th are inside.
    const inside = first < last && rangePlace(day, selection) === 'middle';
    const atEdge = column === 0 || column === 6;
    // Called for each day of the grid on every render, so it should be cheap.
    const content = props.renderDate?.(day);
    // Inside a range, columns 1 to 5 colour the whole cell. The outer columns colour the square
    // and only the half facing the row, right in column 0 and left in column 6, so the band ends
    // flush with the square. The disabled styles come last: a chosen day out of bounds loses its
    // fill and its bold label. Anything but an element from `renderDate`, null or text included,
    // falls back to the day's number.
    return {
      disabled,
      band: { left: inside && column === 6, right: inside && column === 0 },
      cell: inside && !atEdge && styles.dateItemRange,
      square: [
        inside && atEdge && styles.dateItemRange,
        chosen && styles.dateItemActive,
        disabled && styles.dateItemDisabled,
      ],
      label: [
        styles.dateItemLabel,
        chosen && styles.dateItemLabelActive,
        disabled && styles.dateItemLabelDisabled,
      ],
      todayMark: [
        styles.dateItemDes,
        chosen && styles.dateItemDesActive,
        disabled && styles.dateItemDesDisabled,
      ],
      content: isValidElement(content) ? content : undefined,
    };
  };

  return (
    <View style={[props.style, styles.wrapper]}>
      {header === true ? (
        <MonthCalendarHeader
          firstDayOfWeek={firstDayOfWeek}
          style={props.headerStyle}
          styles={props.headerStyles}
        />
      ) : (
        header
      )}
      <DayGrid
        month={props.month}
        firstDayOfWeek={firstDayOfWeek}
        bandColor={$primary_color_1}
        style={styles.dateWrapper}
        cellStyle={styles.dateItemWrapper}
        squareStyle={styles.dateItemInnerWrapper}
        lookOf={lookOf}
        onPress={day => onChange?.((type === 'range' ? nextRange(selection, day) : day) as Selection<Type>)}
      />
    </View>
  );
}

/** The days of one month, to choose one or a range. */
export const MonthCalendar = memo(Calendar) as typeof Calendar;
