/*
 * Lists the task groups that one merchant has for today and leads on to the merchant's task
 * history. The company id from the page parameters feeds the load, the click trace and both ways
 * off the page. Mounting checks that parameter and hands over the list's refresh.
 */
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { loadTodayTaskGroups } from './shared/loadTasks';
import type { TaskGroupRecord } from './shared/records';
import { TaskGroupRow } from './taskGroups/TaskGroupRow';
import { openTaskGroup } from './taskGroups/taskGroups';

interface Params {
  companyId: Id;
}

/** What is to be done today with a merchant, by kind. */
export default class TaskTodayPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  private readonly list = new PagedList<TaskGroupRecord>({
    end: 'first answer',
    // Runs anew on each load and reads the company id at that moment.
    load: () => loadTodayTaskGroups(this.companyId),
  });

  override componentDidMount() {
    // The refresh is passed on, not called here, so checkParams decides whether and when the first
    // load runs.
    this.checkParams(['companyId'], this.list.refresh);
  }

  private readonly openHistory = () => {
    this.clickTrace(salesClickIds.ViewTaskToday.history, { comp_id: this.companyId });
    this.goPage('ViewTaskHistory', { companyId: this.companyId });
  };

  override render() {
    return (
      <SalesPage title="今日任务" right="历史任务" onPressRight={this.openHistory}>
        <SalesList
          list={this.list}
          emptyText="暂无今日任务"
          renderItem={({ item }) => (
            <TaskGroupRow info={item} onPress={() => openTaskGroup(this.goPage, this.companyId, item)} />
          )}
        />
      </SalesPage>
    );
  }
}
