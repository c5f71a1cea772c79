import { type ReactNode, useMemo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { isSameDay, monthCells } from '#/platform/days';
import { TouchableOpacity } from '../core/touchables';

/** One day or several, as the kind of choice asks. */
export type Selection<Type> = Type extends 'range' | 'mutiple' ? Date[] : Date;

export interface DayLook {
  disabled: boolean;
  /** The halves of the cell that a range's band runs through. */
  band?: { left: boolean; right: boolean };
  cell?: StyleProp<ViewStyle>;
  square: StyleProp<ViewStyle>;
  label: StyleProp<TextStyle>;
  todayMark: StyleProp<TextStyle>;
  /** Takes the place of the day's number and mark. */
  content?: ReactNode;
}

interface DayGridProps {
  /** Any date in the month; without it the current month shows. */
  month?: Date;
  firstDayOfWeek?: number;
  /** Draws the days of the neighbouring months too. */
  extraDays?: boolean;
  bandColor?: string;
  todayLabel?: string;
  style: ViewStyle;
  cellStyle: ViewStyle;
  squareStyle: ViewStyle;
  lookOf: (day: Date, column: number) => DayLook;
  onPress: (day: Date) => void;
}

/** The days of a month below their week days. */
export function DayGrid(props: DayGridProps) {
  const { month, firstDayOfWeek, extraDays, bandColor, todayLabel = '今天', lookOf } = props;
  const cells = useMemo(
    () => monthCells(month ?? new Date(), firstDayOfWeek, extraDays),
    [month, firstDayOfWeek, extraDays],
  );
  const today = new Date();
  return (
    <View style={[own.grid, props.style]}>
      {cells.map((day, place) => {
        const look = day && lookOf(day.value, place % 7);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place in the grid
          <View key={place} style={[props.cellStyle, look?.cell]}>
            {look?.band?.left && <View style={[own.left, { backgroundColor: bandColor }]} />}
            {look?.band?.right && <View style={[own.right, { backgroundColor: bandColor }]} />}
            <TouchableOpacity
              testID={`itemInnerWrapper${place}`}
              disabled={look?.disabled ?? true}
              onPress={() => day && props.onPress(day.value)}
              style={[props.squareStyle, look?.square]}
            >
              {look?.content === undefined ? (
                <>
                  <Text style={look?.label}>{day?.label}</Text>
                  {day && isSameDay(day.value, today) && <Text style={look?.todayMark}>{todayLabel}</Text>}
                </>
              ) : (
                look.content
              )}
            </TouchableOpacity>
          </View>
        );
      })}
    </View>
  );
}

const own = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  left: { position: 'absolute', top: 0, bottom: 0, left: 0, right: '50%' },
  right: { position: 'absolute', top: 0, bottom: 0, left: '50%', right: 0 },
});
