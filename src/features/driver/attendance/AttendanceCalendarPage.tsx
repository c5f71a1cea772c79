import dayjs from 'dayjs';
import { PagedList } from '#/shell/common/PagedList';
import { reportFault } from '#/shell/common/reportFault';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { BottomButtons } from '#/shell/driver/widgets/BottomButtons';
import { dayText } from '#/ui/common/calendar/dates';
import { Calendar } from '#/ui/common/monthCalendar';
import { CStyleSheet, View } from '#/ui/common/primitives';
import { AttendanceDayCell } from './AttendanceDayCell';
import { operations } from './operations';
import { RecordRows } from './RecordRows';
import type { DayRecord, RecordRow } from './records';

const { attendanceQueryDailyDetail, queryDailyAttendance } = callsOf(operations);

const linkTo = (name: string, route: string, buttonType: string) => ({
  name,
  buttonType,
  actionType: 'page',
  actionContent: `kzapp://driver/${route}`,
});

const buttons = {
  data: [
    linkTo('请假记录', 'AttendanceLeaveRecordPage', 'ghost-primary'),
    linkTo('我要请假', 'AttendanceAskLeavePage', 'primary'),
  ],
};

interface State {
  selectDate: string;
  /** What is known of the days, by their dates. */
  records: Record<string, DayRecord>;
}

/** The driver's attendance, month by month, with what happened on the selected day. */
export default class AttendanceCalendarPage extends PageBase<object, State> {
  override state: State = { selectDate: dayText(), records: {} };
  private month = dayjs().format('YYYY-MM');

  private readonly list = new PagedList<RecordRow[], string>({
    end: 'first answer',
    load: async (_, date) => {
      const answer = await attendanceQueryDailyDetail({ date });
      return answer?.datas?.length ? [answer.datas] : [];
    },
  });

  override componentDidMount() {
    this.whenShown(this.refresh);
  }

  private readonly refresh = () => {
    this.loadMonth().catch(reportFault);
    this.list.show(this.state.selectDate);
  };

  private async loadMonth() {
    const answer = await queryDailyAttendance({ month: this.month });
    const loaded = answer?.dailyList?.map(({ dateString, ...record }) => [dateString, record]) ?? [];
    this.setState(({ records }) => ({ records: { ...records, ...Object.fromEntries(loaded) } }));
  }

  private readonly showMonth = (month: Date) => {
    this.month = dayjs(month).format('YYYY-MM');
    this.loadMonth().catch(reportFault);
  };

  private readonly select = (selectDate: string) => {
    this.setState({ selectDate });
    this.list.show(selectDate);
  };

  private renderCalendar() {
    const { selectDate, records } = this.state;
    // As far ahead as leave can be asked for.
    const latest = dayText(dayjs().add(1, 'month'));
    return (
      <Calendar
        mode="month"
        range={false}
        value={selectDate}
        ranges={[undefined, latest]}
        onPress={this.select}
        onMonthChange={this.showMonth}
        dayRender={({ isValid, dateDay }) => {
          const dateString = dayText(dateDay);
          return (
            isValid && (
              <AttendanceDayCell
                date={{ dateString, day: dateDay.getDate() }}
                state={dateString > latest ? 'disabled' : undefined}
                selectDate={selectDate}
                businessInfo={records[dateString]}
              />
            )
          );
        }}
      />
    );
  }

  override render() {
    return (
      <DriverPage title="司机考勤" safe>
        {this.renderCalendar()}
        <DriverList
          list={this.list}
          onRefresh={this.refresh}
          emptyText="当天暂无考勤记录"
          loadAllText=""
          renderItem={({ item }) => (
            <View style={styles.detail}>
              <RecordRows rows={item} />
            </View>
          )}
        />
        <BottomButtons buttons={buttons} onPress={this.serverJumpTo} />
      </DriverPage>
    );
  }
}

const styles = CStyleSheet.create({
  detail: { marginTop: 12, padding: 16, backgroundColor: '$container_bg_color' },
});
