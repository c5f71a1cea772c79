import { RecordRow } from '#/features/sales/blocks/RecordRow';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { incomeOperations } from '../operations';
import type { IncomeRecord } from '../records';
import { MonthHistory } from './MonthHistory';

const { getProfitIncomeHistory } = callsOf(incomeOperations);

/** What the salesperson has earned in earlier months. */
export default class IncomeHistoryPage extends PageBase {
  override render() {
    return (
      <SalesPage title="历史收益">
        <MonthHistory<IncomeRecord>
          monthsOf="history_month_enum"
          totalName="本月总收益共计:"
          isWhole
          emptyText=""
          load={async (_, income_date) => {
            const { income_list, total_income } = await getProfitIncomeHistory({ income_date });
            return { rows: income_list, total: total_income };
          }}
          renderRow={({ income_name, income_value }) => (
            <RecordRow name={income_name} amount={income_value} />
          )}
          onChoose={() => this.clickTrace(salesClickIds.ViewProfitRecord.monthChange)}
        />
      </SalesPage>
    );
  }
}
