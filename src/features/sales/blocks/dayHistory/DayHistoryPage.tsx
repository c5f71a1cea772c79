import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { PagedListViewProps } from '#/shell/common/PagedListView';
import { SalesList } from '#/shell/sales/SalesList';
import { dayText } from '#/ui/common/calendar/dates';
import { colors } from '#/ui/common/theme/colors';
import { WeekCalendar } from '#/ui/sales/calendar/WeekCalendar';
import { commonStyles } from '#/ui/sales/commonStyles';
import { PopoverMenu } from '#/ui/sales/controls/PopoverMenu';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { NavigationBarFrame } from '#/ui/sales/titleBars/NavigationBarFrame';
import type { DayAndPool, DayHistory } from './DayHistory';

interface Props<Row> extends Omit<PagedListViewProps<Row, DayAndPool>, 'list'> {
  history: DayHistory<Row>;
  /** Stands before the number of what there is on that day. */
  countName: string;
}

const dayTitle = (day: string) => `${day.slice(5, 7)}月${day.slice(8)}日`;

/** The history of one day: a press on the day opens a calendar, the menu at the right narrows it to a kind of merchants. */
export const DayHistoryPage = observer(function DayHistoryPage<Row>(props: Props<Row>) {
  const { history, countName, ...list } = props;
  const { activeDay, isCalendarOpen, minDate, pools, poolTitle } = history;
  useEffect(() => void history.open(), [history]);
  return (
    <View style={commonStyles.page}>
      <View style={styles.dark}>
        <NavigationBarFrame
          RightComponent={() => (
            <PopoverMenu dataList={pools} placement="bottomRight" onSelect={history.choosePool}>
              <View style={styles.pool}>
                <Text style={styles.poolText}>{poolTitle}</Text>
                <StaticIcon icon="icon/iOS-arrow/arrow_down_white_large" size={14} />
              </View>
            </PopoverMenu>
          )}
        >
          <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={history.toggleCalendar}>
            <Text style={styles.day}>{dayTitle(activeDay)}</Text>
          </TouchableOpacity>
        </NavigationBarFrame>
      </View>
      <View style={isCalendarOpen && styles.months}>
        <WeekCalendar
          openStatus={isCalendarOpen}
          selected={activeDay}
          minDate={minDate}
          maxDate={dayText()}
          onSelectDay={({ dateString }) => history.chooseDay(dateString)}
        />
      </View>
      <SalesList
        list={history.list}
        loadAllText="没有更多内容了"
        ListHeaderComponent={<Text style={styles.count}>{`${countName}${history.list.rest ?? '-'}`}</Text>}
        {...list}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  dark: { backgroundColor: colors.slate },
  day: { fontSize: 18, color: colors.white },
  pool: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  poolText: { fontSize: 14, color: colors.white },
  // The list keeps the rest of the page.
  months: { height: '55%' },
  count: { paddingHorizontal: 16, paddingVertical: 8, fontSize: 12, color: colors.grey },
});
