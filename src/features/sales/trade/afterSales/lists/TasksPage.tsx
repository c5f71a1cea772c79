import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { MyTasks } from './MyTasks';

/** The complaints that a salesperson has to see to. */
export default class TasksPage extends PageBase {
  override render() {
    return (
      <SalesPage title="售后服务">
        <MyTasks from="afterSaleTask" />
      </SalesPage>
    );
  }
}
