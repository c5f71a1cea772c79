import { StyleSheet } from 'react-native';
import type { Theme } from '../theme/plainStyles';

/** Of the row of week days, a month's title and a week. */
const rowHeights = { weekDays: 44, title: 36, week: 56 };

export const createStyles = (theme: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row' },
    day: {
      flex: 1,
      height: rowHeights.weekDays,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.$fill_base,
    },
    dayText: { fontSize: theme.$font_size_base, color: theme.$color_text_third },
    sectionHeader: {
      height: rowHeights.title,
      flexDirection: 'row',
      alignItems: 'center',
      backgroundColor: theme.$fill_body,
    },
    sectionHeaderText: {
      flex: 1,
      textAlign: 'center',
      fontSize: theme.$font_size_base,
      color: theme.$color_text_base,
    },
    week: { height: rowHeights.week, flexDirection: 'row', backgroundColor: theme.$fill_base },
    date: { flex: 1, alignItems: 'center', justifyContent: 'center' },
    dateText: { fontSize: theme.$font_size_md, color: theme.$color_text_base },
    checked: { backgroundColor: theme.$global_base, borderRadius: theme.$radius_sm },
    checkedText: { color: theme.$color_reverse },
    todayText: {},
    invalidText: { color: '#AEAFB1' },
    inRange: { backgroundColor: theme.$global_base_4 },
    arrow: { width: 40, height: 36, alignItems: 'center', justifyContent: 'center' },
  });

export type CalendarStyles = ReturnType<typeof createStyles>;
