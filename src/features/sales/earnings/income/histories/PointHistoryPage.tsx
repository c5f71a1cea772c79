import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { IconButton } from '#/ui/sales/IconButton';
import { incomeOperations } from '../operations';
import type { PointRecord } from '../records';
import { MonthHistory } from './MonthHistory';
import { PointRow } from './PointRow';

const { getProfitPointHistory } = callsOf(incomeOperations);

/** The points that merchants have brought in a month. */
export default class PointHistoryPage extends PageBase {
  private readonly search = () => this.goPage('ViewProfitPointHistorySearch');

  override render() {
    return (
      <SalesPage
        title="历史积分"
        right={<IconButton label="搜索" icon="icon/black_search" size={20} onPress={this.search} />}
      >
        <MonthHistory<PointRecord>
          monthsOf="point_history_month_enum"
          totalName="本月总积分共计: "
          emptyText="列表数据为空"
          load={async ({ pageNum, pageSize }, mon) => {
            const answer = await getProfitPointHistory({ page_num: pageNum, page_size: pageSize, mon });
            return { rows: answer.list, total: answer.total_score };
          }}
          renderRow={record => <PointRow record={record} />}
        />
      </SalesPage>
    );
  }
}
