import { StyleSheet } from 'react-native';
import type { Theme } from '../theme/plainStyles';

export const createStyles = (theme: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row' },
    day: {
      flex: 1,
      height: 44,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.$fill_base,
    },
    dayText: { fontSize: theme.$font_size_base, color: theme.$color_text_third },
    sectionHeader: {
      height: 36,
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
    week: { height: 56, flexDirection: 'row', backgroundColor: theme.$fill_base },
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
