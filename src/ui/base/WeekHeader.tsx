/*
 * Draws a row of week day names in equal columns. The names and their order come from
 * `useWeekDays`, which is given the first day; the styles come from the theme and the caller's
 * overrides.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import type { ThemeNew } from './theme';
import { useStyleNew, useWeekDays } from './theme/hooks';
import type { StyleOverrides } from './theme/mergeStyles';

const createStyles = (theme: ThemeNew) => ({
  wrapper: {
    flexDirection: 'row',
    paddingVertical: 12,
    backgroundColor: theme.container_bg_color,
  } satisfies ViewStyle,
  item: { flex: 1, alignItems: 'center', justifyContent: 'center' } satisfies ViewStyle,
  itemLabel: {
    fontSize: theme.font_size,
    lineHeight: theme.font_size_line_height,
    color: theme.text_color_sub,
  },
});

interface WeekHeaderProps {
  /** 0 is Sunday. Without it the row is empty. */
  firstDayOfWeek?: number;
  /**
   * Names the row only; the labels have test IDs of their own.
   */
  testID?: string;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

/** The names of the week days above the seven columns of a month. */
export function WeekHeader({ firstDayOfWeek, testID, style, styles }: WeekHeaderProps) {
  const { wrapper, item, itemLabel } = useStyleNew(createStyles, styles);
  // The test ID counts places from the left, not days: with 1 as the first day, `weekLabel0` is
  // Monday and `weekLabel6` Sunday. The key is the day's own value, so a label keeps its identity
  // when the order changes.
  return (
    <View testID={testID} style={[wrapper, style]}>
      {useWeekDays(firstDayOfWeek).map(({ label, value }, place) => (
        <View key={value} style={item}>
          <Text testID={`weekLabel${place}`} style={itemLabel}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  );
}
