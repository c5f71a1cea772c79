import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { dayText } from '#/ui/common/calendar/dates';
import { Calendar } from '#/ui/common/monthCalendar';
import { colors } from '#/ui/common/theme/colors';
import { ThemeProvider } from '#/ui/common/theme/plainStyles';
import { theme } from '#/ui/common/theme/plainTheme';
import { commonStyles } from '#/ui/sales/commonStyles';
import { StaticIcon } from '#/ui/sales/StaticIcon';
import { NavigationBar } from '#/ui/sales/titleBars/NavigationBar';
import { visitOperations } from '../operations';
import { VisitRow } from '../shared/cards/VisitRow';
import type { CheckRecord } from '../shared/records';

const { getCheckList } = callsOf(visitOperations);

type Days = [string, string];

interface State {
  days: Days;
  isChoosing: boolean;
}

const inWords = (day: string) => dayjs(day).format('MM月DD日');

/** The checks that were made in some days. */
export default class CheckListPage extends PageBase<object, State> {
  override state: State = { days: [dayText(dayjs()), dayText(dayjs())], isChoosing: false };

  private readonly list = new PagedList<CheckRecord, Days>({
    idOf: ({ id }) => id,
    load: async ({ offset, pageSize }, [start_date, end_date]) => {
      const { list: rows, total } = await getCheckList({ start_date, end_date, offset, limit: pageSize });
      return { rows, total };
    },
  });

  override componentDidMount() {
    this.list.show(this.state.days);
  }

  private readonly choose = (days: Days) => {
    this.setState({ days, isChoosing: false });
    this.list.show(days);
  };

  private readonly toggleCalendar = () => this.setState(({ isChoosing }) => ({ isChoosing: !isChoosing }));

  private readonly open = ({ check_id, visit_id, company_name, company_id }: CheckRecord) =>
    this.goPage('CheckInfo', { check_id, visit_id, company_name, company_id });

  override render() {
    const { days, isChoosing } = this.state;
    return (
      <View style={commonStyles.page}>
        <View style={styles.header}>
          <NavigationBar
            title="核查记录"
            rightAction={this.toggleCalendar}
            styleContent={styles.title}
            RightComponent={() => (
              <View style={commonStyles.row}>
                <Text style={styles.days}>{days.map(inWords).join('-')}</Text>
                <StaticIcon icon="icon/iOS-arrow/arrow_down_grey_small" size={20} />
              </View>
            )}
          />
        </View>
        {isChoosing ? (
          <ThemeProvider value={calendarTheme}>
            <Calendar
              value={days}
              style={styles.header}
              styles={dayStyles}
              ranges={[dayText(dayjs().subtract(1, 'month').startOf('month')), dayText(dayjs())]}
              onPress={this.choose}
            />
          </ThemeProvider>
        ) : (
          <SalesList
            list={this.list}
            ItemSeparatorComponent={null}
            ListHeaderComponent={
              this.list.total ? (
                <Text style={styles.total}>
                  核查数 <Text style={styles.count}>{this.list.total}</Text>
                </Text>
              ) : null
            }
            renderItem={({ item }) => (
              <VisitRow
                images={item.check_images ?? []}
                title={item.check_desc}
                seller={item.visit_bd_name}
                companion={item.accompany_name}
                time={item.c_t}
                note={`${item.company_name ?? ''} ${item.company_id ?? ''}`}
                distance={item.check_distance}
                onPress={() => this.open(item)}
              />
            )}
          />
        )}
      </View>
    );
  }
}

const DARK = colors.slate;
const CHOSEN = '#5F5C6E';

const styles = StyleSheet.create({
  header: { backgroundColor: DARK },
  // In the middle there is no room for it beside the days.
  title: { paddingHorizontal: 44, justifyContent: 'flex-start' },
  days: { fontSize: 11, color: colors.white },
  total: {
    height: 30,
    paddingHorizontal: 12,
    fontSize: 12,
    lineHeight: 30,
    color: colors.darkGrey,
    backgroundColor: colors.ground,
  },
  count: { fontSize: 14 },
});

const dayStyles = StyleSheet.create({
  sectionHeaderText: {
    flex: 1,
    textAlign: 'center',
    fontSize: 14,
    fontWeight: 'bold',
    color: colors.white,
  },
  todayText: { color: colors.green },
  invalidText: { color: CHOSEN },
});

const calendarTheme = {
  ...theme,
  $fill_base: DARK,
  $fill_body: DARK,
  $color_text_base: colors.white,
  $color_text_third: colors.white,
  $global_base: CHOSEN,
  $global_base_4: CHOSEN,
};
