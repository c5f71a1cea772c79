import { StyleSheet } from 'react-native';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { StoreListCard } from '#/ui/sales/cards/StoreListCard/StoreListCard';
import { blockOperations, type MerchantRecord } from '../../blocks/operations';
import { reviewTasks } from '../../blocks/reviewTasks';
import { isReview } from '../../fieldWork/tasks/shared/taskTypes';

const { getCompanyList } = callsOf(blockOperations);

interface Params {
  objectType?: string | number;
  msgTmpType?: string | number;
  title?: string;
}

/** The salesperson's merchants with an open task of one type, or with what a message tells of. */
export default class TaskMerchantListPage extends PageBase<Params> {
  private readonly list = new PagedList<MerchantRecord>({
    end: 'empty page',
    idOf: ({ id }) => id,
    load: async ({ offset, pageSize }) => {
      const { objectType, msgTmpType } = this.params ?? {};
      const { companies } = await getCompanyList({
        offset,
        comp_type: 1,
        limit: pageSize,
        filter: {
          home_task_type: objectType,
          home_task_status: 0,
          ...(msgTmpType ? { msgTmpType } : { task_types: [objectType] }),
        },
      });
      return companies;
    },
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    const { objectType = '', title } = this.params ?? {};
    return (
      <SalesPage title={isReview({ object_type: objectType }) ? reviewTasks[objectType]?.title : title}>
        <SalesList
          list={this.list}
          emptyText="暂无数据"
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <StoreListCard info={item} goDetail={() => this.goPage('StoreDetail', { companyId: item.id })} />
          )}
        />
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({ list: { padding: 10 } });
