import type { Id } from '#/platform/navigation';
import { Answer } from '#/shell/common/Answer';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import type { MonitorTaskbillCard } from '#/shell/driver/teamDelivery';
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

/** The task bills behind a figure, by what they wait for. */
export default class TaskMonitorPage extends PageBase<Params> {
  private readonly info = new Answer(() => getTotalDriverDeliveryInfo(this.query));
  /** The choice is the shown tab. */
  private readonly list = new PagedList<MonitorTaskbillCard, number>({
    choice: 0,
    end: 'first answer',
    load: async (_, tabIndex) => {
      const { taskbillStatus } = statuses[tabIndex];
      return (await getDriverTaskbillInfo({ ...this.query, taskbillStatus }))?.itemList;
    },
  });

  override componentDidMount() {
    this.keepFresh(this.info);
    this.show(this.list.choice);
  }

  private get query() {
    const { deliveryTime: queryTime, queryType, stationRegionId, batchId } = this.params ?? {};
    return { queryType, queryTime, stationRegionId, batchId };
  }

  private show(tabIndex: number) {
    const { taskbillStatus } = statuses[tabIndex];
    click(ViewTaskMonitorDetail.clickTaskTabs, { action_content: String(taskbillStatus) });
    this.info.refresh();
    this.list.show(tabIndex);
  }

  private readonly openMerchants = (params: MerchantsParams) =>
    this.goPage('ViewMonitorDetail', { ...params });

  override render() {
    return (
      <DriverPage title="监控详情">
        <Tabs
          tabs={countedTabs(
            statuses.map(({ label, count }) => [label, count]),
            this.info.value,
          )}
          activeTab={this.list.choice}
          onChange={(_, tabIndex) => this.show(tabIndex)}
        />
        <DriverList
          list={this.list}
          onRefresh={() => this.show(this.list.choice)}
          contentContainerStyle={{ paddingTop: 8, paddingHorizontal: 12 }}
          renderItem={({ item }) => (
            <TaskbillCard
              data={item}
              onTitlePress={this.list.choice === TO_PICK_UP ? undefined : this.openMerchants}
              onButtonPress={this.serverJumpTo}
            />
          )}
        />
      </DriverPage>
    );
  }
}
