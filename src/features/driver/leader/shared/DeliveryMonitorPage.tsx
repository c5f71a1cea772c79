import dayjs from 'dayjs';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { teamDeliveryOperations } from '#/shell/driver/operations';
import { PageBase } from '#/shell/driver/PageBase';
import type { RouteName } from '#/shell/driver/routeNames';
import type { MonitorTaskbillCard } from '#/shell/driver/teamDelivery';
import { Tabs } from '#/ui/common/tabs/Tabs';
import { DayAndArea, type Entry } from './DayAndArea';
import { DeliverySummary } from './DeliverySummary';
import { type MerchantsParams, TaskbillCard } from './TaskbillCard';

const { getTotalDriverDeliveryInfo, getDriverTaskbillInfo } = callsOf(teamDeliveryOperations);

const tabs = ['按商户', '按任务'];
const BY_TASK = 1;

/** What the page shows: the deliveries of one day in one area. */
interface Choice {
  day: Entry;
  /** Absent until the service has told which areas there are. */
  area?: Entry;
  tabIndex: number;
  /** Which task bills, where those are counted: 0 for all, else what they wait for. */
  taskbillStatus: number;
}

const dayEntry = (fromToday: number): Entry => {
  const day = dayjs().startOf('day').add(fromToday, 'day');
  return { key: day.unix(), label: day.format('YYYY年MM月DD日') };
};

/** Follows the deliveries of all drivers in an area. */
export abstract class DeliveryMonitorPage extends PageBase {
  /** Shows the merchants of one task bill. */
  protected abstract readonly merchantsPage: RouteName;
  protected abstract loadAreas(): Promise<Entry[]>;

  private readonly days = [-1, 0, 1].map(dayEntry);

  private readonly areas = new Answer(() => this.loadAreas());
  private readonly info = new Answer(getTotalDriverDeliveryInfo);
  private readonly list = new PagedList<MonitorTaskbillCard, Choice>({
    choice: { day: this.days[1], tabIndex: 0, taskbillStatus: 0 },
    end: 'first answer',
    load: async (_, choice) => {
      const { area = (await this.areas.known())[0] } = choice;
      if (!area) return [];
      const byTask = choice.tabIndex === BY_TASK;
      const query = { queryType: byTask ? 2 : 1, queryTime: choice.day.key, stationRegionId: area.key };
      this.info.show(query);
      const answer = await getDriverTaskbillInfo({
        ...query,
        taskbillStatus: byTask ? choice.taskbillStatus : 0,
      });
      return { rows: answer?.itemList, choice: { ...choice, area } };
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  private readonly choose = (change: Partial<Choice>) => this.list.show({ ...this.list.choice, ...change });

  private readonly openMerchants = (params: MerchantsParams) =>
    this.goPage(this.merchantsPage, { ...params });

  override render() {
    const { day, area, tabIndex, taskbillStatus } = this.list.choice;
    return (
      <DriverPage title="配送监控">
        <DayAndArea
          days={this.days}
          day={day}
          onDayPress={day => this.choose({ day })}
          areas={this.areas.value ?? []}
          area={area}
          onAreaPress={area => this.choose({ area })}
        />
        <Tabs
          tabs={tabs}
          activeTab={tabIndex}
          underlineWidth={40}
          onChange={(_: string, tabIndex: number) => this.choose({ tabIndex })}
        />
        <DriverList
          list={this.list}
          contentContainerStyle={{ paddingTop: 8, paddingHorizontal: 12 }}
          ListHeaderComponent={
            area && (
              <DeliverySummary
                data={this.info.value}
                byTask={tabIndex === BY_TASK}
                taskbillStatus={taskbillStatus}
                onStatusPress={taskbillStatus => this.choose({ taskbillStatus })}
              />
            )
          }
          renderItem={({ item }) => (
            <TaskbillCard data={item} onTitlePress={this.openMerchants} onButtonPress={this.serverJumpTo} />
          )}
        />
      </DriverPage>
    );
  }
}
