import dayjs from 'dayjs';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { teamDeliveryOperations } from '#/shell/driver/operations';
import { PageBase } from '#/shell/driver/PageBase';
import type { RouteName } from '#/shell/driver/routeNames';
import type { DeliveryInfo, MonitorTaskbillCard } from '#/shell/driver/teamDelivery';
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

interface State {
  choice: Choice;
  areas: Entry[];
  deliveryInfo: DeliveryInfo;
}

const dayEntry = (fromToday: number): Entry => {
  const day = dayjs().startOf('day').add(fromToday, 'day');
  return { key: day.unix(), label: day.format('YYYY年MM月DD日') };
};

/** Follows the deliveries of all drivers in an area. */
export abstract class DeliveryMonitorPage extends PageBase<object, State> {
  /** Shows the merchants of one task bill. */
  protected abstract readonly merchantsPage: RouteName;
  protected abstract loadAreas(): Promise<Entry[]>;

  private readonly days = [-1, 0, 1].map(dayEntry);

  override state: State = {
    choice: { day: this.days[1], tabIndex: 0, taskbillStatus: 0 },
    areas: [],
    deliveryInfo: {},
  };

  private readonly list = new PagedList<MonitorTaskbillCard, Choice>({
    end: 'first answer',
    load: async (_, choice) => {
      const areas = choice.area ? this.state.areas : await this.loadAreas();
      const area = choice.area ?? areas[0];
      if (!area) return [];
      const byTask = choice.tabIndex === BY_TASK;
      const query = { queryType: byTask ? 2 : 1, queryTime: choice.day.key, stationRegionId: area.key };
      const [deliveryInfo, answer] = await Promise.all([
        // The driver was told of a failure; the cards are worth showing without new figures.
        getTotalDriverDeliveryInfo(query).catch(() => this.state.deliveryInfo),
        getDriverTaskbillInfo({ ...query, taskbillStatus: byTask ? choice.taskbillStatus : 0 }),
      ]);
      const shown = { ...choice, area };
      return {
        rows: answer?.itemList,
        choice: shown,
        apply: () => this.setState({ choice: shown, areas, deliveryInfo: deliveryInfo ?? {} }),
      };
    },
  });

  override componentDidMount() {
    this.list.show(this.state.choice);
  }

  private readonly choose = (change: Partial<Choice>) => {
    const choice = { ...this.state.choice, ...change };
    this.setState({ choice });
    this.list.show(choice);
  };

  private readonly openMerchants = (params: MerchantsParams) =>
    this.goPage(this.merchantsPage, { ...params });

  override render() {
    const { choice, areas, deliveryInfo } = this.state;
    const { day, area, tabIndex, taskbillStatus } = choice;
    return (
      <DriverPage title="配送监控">
        <DayAndArea
          days={this.days}
          day={day}
          onDayPress={day => this.choose({ day })}
          areas={areas}
          area={area}
          onAreaPress={area => this.choose({ area })}
        />
        <Tabs
          tabs={tabs}
          activeTab={tabIndex}
          activeTextColor="$primary_color"
          underlineWidth={40}
          onChange={(_: string, tabIndex: number) => this.choose({ tabIndex })}
        />
        <DriverList
          list={this.list}
          contentContainerStyle={{ paddingTop: 8, paddingHorizontal: 12 }}
          ListHeaderComponent={
            area && (
              <DeliverySummary
                data={deliveryInfo}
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
