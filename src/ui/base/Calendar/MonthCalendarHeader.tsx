/*
 * Draws the row of week day names above a month, in the order that `useWeekDays` gives for the
 * first day of the week. The grid below must get the same number, or the names stand over the
 * wrong columns.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import type { Theme } from '../theme';
import { useStyle, useWeekDays } from '../theme/hooks';
import type { StyleOverrides } from '../theme/mergeStyles';

/**
 * Equal flex shares split the row into sevenths, which keeps the names above the grid's columns.
 */
const createStyles = (theme: Theme) => ({
  headerStyle: { flexDirection: 'row' } satisfies ViewStyle,
  headerItem: { flex: 1, height: 46, alignItems: 'center', justifyContent: 'center' } satisfies ViewStyle,
  headerItemLabel: { fontSize: theme.$font_size_sm, color: theme.$text_color_sub },
});

export interface MonthCalendarHeaderProps {
  /** 0 is Sunday. */
  firstDayOfWeek: number;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides<ReturnType<typeof createStyles>>;
}

export function MonthCalendarHeader({ firstDayOfWeek, style, styles }: MonthCalendarHeaderProps) {
  const { headerStyle, headerItem, headerItemLabel } = useStyle(createStyles, styles);
  return (
    <View style={[headerStyle, style]}>
      {useWeekDays(firstDayOfWeek).map(({ label, value }) => (
        <View key={value} style={headerItem}>
          <Text style={headerItemLabel}>{label}</Text>
        </View>
      ))}
    </View>
  );
}
