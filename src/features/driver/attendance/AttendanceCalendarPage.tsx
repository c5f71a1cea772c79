import dayjs from 'dayjs';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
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

/** The driver's attendance, month by month, with what happened on the selected day. */
export default class AttendanceCalendarPage extends PageBase {
  /** What is known of a month's days, by their dates. */
  private readonly records = new Answer(async (month: string) => {
    const { dailyList = [] } = (await queryDailyAttendance({ month })) ?? {};
    return Object.fromEntries(
      dailyList.map(({ dateString, ...record }): [string, DayRecord] => [dateString, record]),
    );
  });
  private readonly list = new PagedList<RecordRow[], string>({
    choice: dayText(),
    end: 'first answer',
    load: async (_, date) => {
      const answer = await attendanceQueryDailyDetail({ date });
      return answer?.datas?.length ? [answer.datas] : [];
    },
  });

  override componentDidMount() {
    this.keepFresh(this.records);
    this.showMonth(new Date());
    this.list.refresh();
  }

  private readonly showMonth = (month: Date) => this.records.show(dayjs(month).format('YYYY-MM'));

  private renderCalendar() {
    const { choice: selectDate } = this.list;
    const { value: records = {} } = this.records;
    // As far ahead as leave can be asked for.
    const latest = dayText(dayjs().add(1, 'month'));
    return (
      <Calendar
        mode="month"
        range={false}
        value={selectDate}
        ranges={[undefined, latest]}
        onPress={this.list.show}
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
      <DriverPage title="司机考勤">
        <DriverList
          list={this.list}
          styles={belowCalendar}
          // On small phones there is little room below it.
          ListHeaderComponent={this.renderCalendar()}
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

const near = { marginTop: 24 };
const belowCalendar = {
  textEmpty: near,
  emptyLoadFailText: near,
  emptyLoadingActivityIndicator: near,
};

const styles = CStyleSheet.create({
  detail: { marginTop: 12, padding: 16, backgroundColor: '$container_bg_color' },
});
