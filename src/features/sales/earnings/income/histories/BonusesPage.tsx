import { RecordRow } from '#/features/sales/blocks/RecordRow';
import type { PageParams } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { incomeOperations } from '../operations';
import type { Bonus } from '../records';

const { getProfitActivityDetail } = callsOf(incomeOperations);

interface Params extends PageParams {
  page_size?: string | number;
}

/** The bonuses behind a figure. Links of the server's open it, and it hands back whatever they say. */
export default class BonusesPage extends PageBase<Params> {
  private readonly bonuses = new PagedList<Bonus>({
    pageSize: Number(this.params?.page_size) || 15,
    load: ({ pageNum, pageSize }) =>
      getProfitActivityDetail({ ...this.params, page_num: pageNum, page_size: pageSize }),
  });

  override componentDidMount() {
    this.bonuses.refresh();
  }

  override render() {
    return (
      <SalesPage title="奖金明细">
        <SalesList
          list={this.bonuses}
          emptyText="暂无数据"
          loadAllText="已加载到底"
          ItemSeparatorComponent={null}
          renderItem={({ item: { company_name, date, salary } }) => (
            <RecordRow name={company_name} note={date} amount={salary} />
          )}
        />
      </SalesPage>
    );
  }
}
