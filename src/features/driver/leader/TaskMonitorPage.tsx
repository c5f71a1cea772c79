import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import type { DeliveryInfo, MonitorTaskbillCard } from '#/shell/driver/teamDelivery';
import click, { ViewTaskMonitorDetail } from '#/telemetry/driver/spms';
import { Tabs } from '#/ui/common/tabs/Tabs';
import { monitorOperations } from './operations';
import { countedTabs } from './shared/countedTabs';
import { type MerchantsParams, TaskbillCard } from './shared/TaskbillCard';

const { getTotalDriverDeliveryInfo, getDriverTaskbillInfo } = callsOf(monitorOperations);

const statuses = [
  { label: '待核货', count: 'noCheckNum', taskbillStatus: 2 },
  { label: '待配送', count: 'noDeliveryNum', taskbillStatus: 3 },
  { label: '待取件', count: 'noPickUpNum', taskbillStatus: 5 },
  { label: '待交款', count: 'noPayNum', taskbillStatus: 4 },
] as const;
const TO_PICK_UP = 2;

interface Params {
  deliveryTime?: string | number;
  queryType?: string | number;
  stationRegionId?: Id;
  batchId?: Id;
}

interface State {
  tabIndex: number;
  deliveryInfo: DeliveryInfo;
}

/** The task bills behind a figure, by what they wait for. */
export default class TaskMonitorPage extends PageBase<Params, State> {
  override state: State = { tabIndex: 0, deliveryInfo: {} };

  private readonly list = new PagedList<MonitorTaskbillCard, number>({
    end: 'first answer',
    load: async (_, tabIndex) => {
      const { taskbillStatus } = statuses[tabIndex];
      click(ViewTaskMonitorDetail.clickTaskTabs, { action_content: String(taskbillStatus) });
      const { deliveryTime: queryTime, queryType, stationRegionId, batchId } = this.params ?? {};
      const query = { queryType, queryTime, stationRegionId, batchId };
      const [deliveryInfo, answer] = await Promise.all([
        // The driver was told of a failure; the cards are worth showing without new figures.
        getTotalDriverDeliveryInfo(query).catch(() => this.state.deliveryInfo),
        getDriverTaskbillInfo({ ...query, taskbillStatus }),
      ]);
      return { rows: answer?.itemList, apply: () => this.setState({ deliveryInfo: deliveryInfo ?? {} }) };
    },
  });

  override componentDidMount() {
    this.list.show(this.state.tabIndex);
  }

  private readonly choose = (_: string, tabIndex: number) => {
    this.setState({ tabIndex });
    this.list.show(tabIndex);
  };

  private readonly openMerchants = (params: MerchantsParams) =>
    this.goPage('ViewMonitorDetail', { ...params });

  override render() {
    const { tabIndex, deliveryInfo } = this.state;
    return (
      <DriverPage title="监控详情">
        <Tabs
          tabs={countedTabs(
            statuses.map(({ label, count }) => [label, count]),
            deliveryInfo,
          )}
          activeTab={tabIndex}
          activeTextColor="$primary_color"
          onChange={this.choose}
        />
        <DriverList
          list={this.list}
          contentContainerStyle={{ paddingTop: 8, paddingHorizontal: 12 }}
          renderItem={({ item }) => (
            <TaskbillCard
              data={item}
              onTitlePress={tabIndex === TO_PICK_UP ? undefined : this.openMerchants}
              onButtonPress={this.serverJumpTo}
            />
          )}
        />
      </DriverPage>
    );
  }
}
