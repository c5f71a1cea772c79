import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { Tab } from '#/ui/sales/Tab';
import { taskOperations } from '../operations';
import type { CentreTask } from '../records';
import { TaskPriorityItem } from '../taskDetail/TaskPriorityItem';

const { getTaskList } = callsOf(taskOperations);

const tabs = [
  { label: '未完成', value: 2 },
  { label: '已完成', value: 3 },
];

interface Params {
  companyId: Id;
  companyName?: string;
}

/** What the task centre wants done with one merchant, and what has been done. */
export default class MerchantTaskCentrePage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  private readonly list = new PagedList<CentreTask, number>({
    idOf: ({ task_id }) => task_id,
    choice: tabs[0].value,
    end: 'first answer',
    load: (_, task_status) => getTaskList({ company_id: this.companyId, task_status }),
  });

  override componentDidMount() {
    this.checkParams(['companyId'], this.list.refresh);
  }

  override render() {
    return (
      <SalesPage title={this.getParam('companyName') || '任务中心'}>
        <Tab items={tabs} onChange={({ value }) => this.list.show(value)} />
        <SalesList
          list={this.list}
          emptyText="暂无任务"
          renderItem={({ item }) => (
            <TaskPriorityItem
              data={item}
              style={{ marginTop: 8 }}
              onPress={() =>
                this.goPage('ViewTaskComplete', { companyId: this.companyId, taskId: item.task_id })
              }
            />
          )}
        />
      </SalesPage>
    );
  }
}
