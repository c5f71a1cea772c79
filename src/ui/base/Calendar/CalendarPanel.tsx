/*
 * Draws one month of days and turns a press on a day into the next selection. It keeps no
 * selection of its own: it reads `selectedDate`, works out the new selection from it and hands
 * that to `onChange`, so the marks move only when the owner passes the result back. DayGrid lays
 * out the cells, asks `lookOf` for the styles, band and content of each day and reports the
 * pressed one.
 */
import type { ReactElement } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { isOutside, isSameDay, nextRange, rangePlace } from '#/platform/days';
import type { ThemeNew } from '../theme';
import { useStyleNew, useThemeNew } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';
import { tintOn } from '../utils';
import { WeekHeader } from '../WeekHeader';
import { DayGrid, type DayLook, type Selection } from './DayGrid';

/**
 * The cell width is just under a seventh: 7 × 14.28% is 99.96%, so seven cells fit in a wrapping
 * row, while 14.29% would come to 100.03% and push the last one down.
 */
const createStyles = (theme: ThemeNew) => ({
  wrapper: { backgroundColor: theme.container_bg_color },
  panelWrapper: { marginTop: 7, marginBottom: 9 },
  itemWrapper: {
    width: '14.28%',
    height: theme.calendar_panel_item_height,
    marginTop: 2,
    alignItems: 'center',
    justifyContent: 'center',
  } satisfies ViewStyle,
  itemInnerWrapper: {
    width: theme.calendar_panel_item_height,
    height: theme.calendar_panel_item_height,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  } satisfies ViewStyle,
  itemInnerWrapperActive: { backgroundColor: theme.primary_color },
  itemLabel: { fontSize: theme.font_size, color: theme.text_color },
  itemLabelActive: { color: theme.text_color_revert, fontWeight: 'bold' } satisfies TextStyle,
  itemLabelDisabled: { color: theme.text_color_forbidden },
  dateItemDes: {
    position: 'absolute',
    bottom: 3,
    left: 0,
    right: 0,
    textAlign: 'center',
    fontSize: 8,
    lineHeight: 8,
    color: theme.text_color_sub,
  } satisfies TextStyle,
  dateItemDesActive: { color: theme.text_color_revert },
});

export type CalendarType = 'single' | 'range' | 'mutiple';

interface DayFlags {
  selected: boolean;
  disabled: boolean;
  /**
   * True for the first and the last day too, but only once both ends are chosen.
   */
  inRange: boolean;
}

export interface CalendarPanelProps<Type extends CalendarType = 'single'> {
  /**
   * Of a list, a single choice reads only the first date.
   */
  selectedDate?: Date | readonly Date[];
  /** One day, the first and the last day of a range, or any days. */
  type?: Type;
  /** Any date in the month shown; the current month without it. */
  currentMonth?: Date;
  /** 0 is Sunday. */
  firstDayOfWeek?: number;
  showWeekHeader?: boolean;
  minDate?: Date;
  maxDate?: Date;
  /** Of a range's band; a light tint of the primary colour without it. */
  inRangeColor?: string;
  /**
   * Gets the whole new selection, not just the pressed day, unless one day is chosen.
   */
  onChange?: (selection: Selection<Type>) => void;
  /** Draws each day instead of its number. */
  renderDate?: (day: Date, flags: DayFlags) => ReactElement | null;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

function selectionAfter(type: CalendarType | undefined, selection: readonly Date[], pressed: Date) {
  if (type === 'range') return nextRange(selection, pressed);
  if (type !== 'mutiple') return pressed;
  const others = selection.filter(date => !isSameDay(date, pressed));
  // A shorter list means the pressed day was chosen, so the press takes it out. With the 3rd and
  // 5th chosen, pressing the 5th leaves the 3rd, and pressing the 8th gives 3rd, 5th, 8th, in
  // order of pressing. The given list itself is not changed.
  return others.length < selection.length ? others : [...others, pressed];
}

/** The days of one month, to choose one, a range or several. */
export function CalendarPanel<Type extends CalendarType = 'single'>(props: CalendarPanelProps<Type>) {
  const { type, selectedDate = [], firstDayOfWeek = 0 } = props;
  const { container_bg_color, primary_color } = useThemeNew();
  const inRangeColor = props.inRangeColor || tintOn(container_bg_color, primary_color, 0.15);
  const styles = useStyleNew(createStyles, props.styles);
  const given = selectedDate instanceof Date ? [selectedDate] : selectedDate;
  const selection = type === 'range' || type === 'mutiple' ? given : given.slice(0, 1);

  const lookOf = (day: Date, column: number): DayLook => {
    const disabled = isOutside(day, props.minDate, props.maxDate);
    const selected = selection.some(date => isSameDay(date, day));
    const place = type === 'range' && selection.length === 2 ? rangePlace(day, selection) : undefined;
    const inRange = place !== undefined;
    // The start day gets the right half of the band, the end day the left half and the days
    // between both, except at the outer sides of columns 0 and 6. Later styles win: the chosen
    // colour covers the range's tint, and a disabled label loses its active colour but stays bold.
    // Content that is undefined leaves the number in place, while null empties the square.
    return {
      disabled,
      band: {
        left: (place === 'middle' || place === 'end') && column !== 0,
        right: (place === 'middle' || place === 'start') && column !== 6,
      },
      square: [inRange && { backgroundColor: inRangeColor }, selected && styles.itemInnerWrapperActive],
      label: [styles.itemLabel, selected && styles.itemLabelActive, disabled && styles.itemLabelDisabled],
      todayMark: [styles.dateItemDes, selected && styles.dateItemDesActive],
      content: props.renderDate?.(day, { selected, disabled, inRange }),
    };
  };

  return (
    <View style={[styles.wrapper, props.style]}>
      {(props.showWeekHeader ?? true) && <WeekHeader firstDayOfWeek={firstDayOfWeek} />}
      <DayGrid
        month={props.currentMonth}
        firstDayOfWeek={firstDayOfWeek}
        bandColor={inRangeColor}
        style={styles.panelWrapper}
        cellStyle={styles.itemWrapper}
        squareStyle={styles.itemInnerWrapper}
        lookOf={lookOf}
        onPress={day => props.onChange?.(selectionAfter(type, selection, day) as Selection<Type>)}
      />
    </View>
  );
}
