import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { callsOf } from '#/shell/driver/feature';
import { PageBase } from '#/shell/driver/PageBase';
import type { MonitorTaskbillCard } from '#/shell/driver/teamDelivery';
import { managerOperations } from './operations';
import { pageTitle } from './pageTitle';
import { TaskbillCard } from './shared/TaskbillCard';

const { getTaskWarningDetailMonitor } = callsOf(managerOperations);

interface Params {
  deliveryTime?: string | number;
  queryType?: string | number;
  stationRegionId?: Id;
  batchId?: Id;
  warnType?: string | number;
  title?: string;
}

/** The task bills behind a warning that drivers are late. */
export default class TaskWarningPage extends PageBase<Params> {
  private readonly list = new PagedList<MonitorTaskbillCard>({
    end: 'first answer',
    load: async () => {
      const { deliveryTime: queryTime, queryType, stationRegionId, batchId, warnType } = this.params ?? {};
      const query = { queryType, queryTime, stationRegionId, batchId, warnType };
      const answer = await getTaskWarningDetailMonitor(query);
      return answer?.itemList;
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <DriverPage title={pageTitle(this.getParam('title'), '晚点预警')}>
        <DriverList
          list={this.list}
          contentContainerStyle={{ paddingTop: 8, paddingHorizontal: 12 }}
          renderItem={({ item }) => <TaskbillCard data={item} onButtonPress={this.serverJumpTo} />}
        />
      </DriverPage>
    );
  }
}
