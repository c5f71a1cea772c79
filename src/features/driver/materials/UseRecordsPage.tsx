import dayjs from 'dayjs';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import { DayBar } from '#/shell/driver/widgets/DayBar';
import type { ChosenDays } from '#/ui/common/calendar/CalendarList';
import { KZModal } from '#/ui/common/KZModal';
import { TouchableOpacity } from '#/ui/common/primitives';
import { Cell } from '#/ui/common/rows/cells';
import { operations } from './operations';
import type { UseRecord } from './records';

const { getUseDetail } = callsOf(operations);

const MOST_DAYS_APART = 8;

/** In unix seconds. */
interface Range {
  startDate: number;
  endDate: number;
}

/** What the driver took and returned in some days. */
export default class UseRecordsPage extends PageBase {
  private readonly list = new PagedList<UseRecord, Range>({
    choice: { startDate: dayjs().subtract(7, 'day').unix(), endDate: dayjs().unix() },
    end: 'first answer',
    load: async (_, range) => {
      const answer = await getUseDetail(range);
      const {
        infoList,
        beginTime: startDate = range.startDate,
        endTime: endDate = range.endDate,
      } = answer ?? {};
      return { rows: infoList, choice: { startDate, endDate } };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  /** Without a choice both ends are now. */
  private choose([first, last = first]: ChosenDays) {
    this.list.show({ startDate: dayjs(first).unix(), endDate: dayjs(last).unix() });
  }

  private readonly openCalendar = async () => {
    const days = await KZModal.popupCalendarList({ maxRange: MOST_DAYS_APART });
    if (days) this.choose(days);
  };

  override render() {
    const { startDate, endDate } = this.list.choice;
    return (
      <DriverPage title="领还明细">
        <TouchableOpacity accessibilityRole="button" onPress={this.openCalendar}>
          <DayBar days={[startDate, endDate].map(time => dayjs.unix(time).format('MM月DD日')).join('-')} />
        </TouchableOpacity>
        <DriverList
          list={this.list}
          renderItem={({ item: { title, subTitle, value } }) => (
            <Cell size="lg" title={title} titleWidthType="auto" subTitle={subTitle} value={value} />
          )}
        />
      </DriverPage>
    );
  }
}
