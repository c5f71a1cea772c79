import { inject } from '#/platform/stores';
import { PagedList } from '#/shell/common/PagedList';
import { DriverList } from '#/shell/driver/DriverList';
import { DriverPage } from '#/shell/driver/DriverPage';
import { PageBase } from '#/shell/driver/PageBase';
import type { MonitorTaskbillCard } from '#/shell/driver/teamDelivery';
import type { LeaderActions } from './feature';
import { pageTitle } from './pageTitle';
import { TaskbillCard } from './shared/TaskbillCard';

/** The task bills behind a warning that drivers are late. */
class TaskWarningPage extends PageBase<LeaderActions> {
  private readonly list = new PagedList<MonitorTaskbillCard>({
    end: 'first answer',
    load: async () => {
      const { deliveryTime: queryTime, queryType, stationRegionId, batchId, warnType } = this.params ?? {};
      const query = { queryType, queryTime, stationRegionId, batchId, warnType };
      const answer = await this.props.managerAction.getTaskWarningDetailMonitorPromise(query);
      return answer?.itemList;
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <DriverPage title={pageTitle(this.getParam('title'), '晚点预警')} onBack={this.goBack}>
        <DriverList
          list={this.list}
          contentContainerStyle={{ paddingTop: 8, paddingHorizontal: 12 }}
          renderItem={({ item }) => <TaskbillCard data={item} onButtonPress={this.serverJumpTo} />}
        />
      </DriverPage>
    );
  }
}

export default inject<LeaderActions>('managerAction')(TaskWarningPage);
