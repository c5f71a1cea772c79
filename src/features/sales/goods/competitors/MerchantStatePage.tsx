/*
 * Loads a merchant's competitor history and shows it through `MerchantState`, with ways to report
 * him, to take the mark back and to see the goods. The paged list is used for a single record,
 * which brings loading and refreshing along. Taking the mark back happens here after a question,
 * while reporting starts on the reason page. After a change the list is loaded again instead of
 * being altered in place.
 */
import { merchantOf } from '#/features/sales/merchants/merchantDetail/shared/merchants';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { submitOnce } from '#/shell/common/submitOnce';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { confirm } from '#/ui/common/popups/confirm';
import { competitorHistory } from './history';
import { MerchantState } from './MerchantState';
import { competitorOperations } from './operations';
import type { CompeteHistoryRecord } from './records';

const { markCompanyCompete } = callsOf(competitorOperations);

interface Params {
  companyId: Id;
}

/** Whether the competitor serves a merchant, to be marked or taken back, and who said so before. */
export default class MerchantStatePage extends PageBase<Params> {
  /**
   * Has to stay above `merchant`, because fields are set in order and the next one already reads
   * it.
   */
  private readonly companyId = this.getParam('companyId');
  private readonly merchant = merchantOf(this, this.companyId);

  private readonly list = new PagedList<CompeteHistoryRecord>({
    end: 'first answer',
    // The first record is the merchant's own.
    load: async () => (await competitorHistory(this.companyId)).slice(0, 1),
  });

  override componentDidMount() {
    // The first load waits for the check, so that no history is asked for without a merchant.
    this.checkParams(['companyId'], this.list.refresh);
  }

  private readonly takeBack = submitOnce(async () => {
    // Declining ends here, before anything is sent.
    if (!(await confirm('确认修改提报状态？', { title: '' }))) return;
    const { sales_id: op_id, sales_name: op_name } = sessionInfo.app;
    // `mark_flag` 0 takes the mark back; `GoodsReportPage` sends 1 to set it. The salesperson's id
    // and name go along as those who made the change.
    await markCompanyCompete({
      compete_type: 1,
      company_id: this.companyId,
      mark_flag: 0,
      mark_type: 1,
      system_key: 'CRM',
      op_id,
      op_name,
    });
    // Reached only when the service has accepted the change, so the state and history shown come
    // from a fresh answer.
    this.list.reload();
    // Only pages further down show him.
    if (this.merchant.name) this.merchant.fetchInfo();
  });

  override render() {
    const { companyId } = this;
    return (
      <SalesPage title="竞对提报">
        <SalesList
          list={this.list}
          loadAllText=""
          renderItem={({ item }) => (
            <MerchantState
              history={item}
              onMark={() => this.goPage('Reason', { companyId })}
              onTakeBack={this.takeBack}
              onShowGoods={() => this.goPage('CommitGoodsList', { companyId, companyType: 1 })}
            />
          )}
        />
      </SalesPage>
    );
  }
}
