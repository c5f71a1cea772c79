import { View } from 'react-native';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { taskOperations } from '../operations';
import { ReasonTaskList } from '../ReasonTaskList';
import { type GroupParams, groupQuery } from '../taskGroups/groupQuery';
import { SkuRow } from './SkuRow';

const { allTaskList } = callsOf(taskOperations);

/** Goods that a merchant has stopped buying; the salesperson says why. */
export default class SkuTaskListPage extends PageBase<GroupParams> {
  private readonly query = groupQuery(this);

  override render() {
    const { query } = this;
    return (
      <SalesPage title="SKU预警">
        <View style={{ height: 15 }} />
        {query && (
          <ReasonTaskList
            kind="sku"
            companyId={query.company_id}
            load={async () => (await allTaskList(query)).sku_task?.list}
            renderTask={(task, reason, onPress) => <SkuRow task={task} right={reason} onPress={onPress} />}
          />
        )}
      </SalesPage>
    );
  }
}
