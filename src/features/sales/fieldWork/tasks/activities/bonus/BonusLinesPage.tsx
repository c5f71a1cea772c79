/*
 * Lists the bonus lines of one campaign, each with its description, date and amount. Mounting
 * refreshes the list, whose load sends the campaign, the position and the page size in one request
 * and takes the rows from the answer.
 */
import { RecordRow } from '#/features/sales/blocks/RecordRow';
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { activityOperations } from '../operations';
import type { BonusLine } from '../records';

const { companyRewardItems } = callsOf(activityOperations);

interface Params {
  activity_rule_id?: Id;
  mock_position_id?: Id;
}

/** The bonuses that a salesperson has earned in one campaign. */
export default class BonusLinesPage extends PageBase<Params> {
  private readonly list = new PagedList<BonusLine>({
    end: 'first answer',
    // There are no further pages to ask for: this is more than a campaign has.
    pageSize: 1000,
    // The page size set above travels on as page_size, so both change together. An empty or zero
    // mock_position_id becomes undefined, while activity_rule_id is sent just as the page got it,
    // even when it is missing.
    load: async ({ pageSize: page_size }) =>
      (
        await companyRewardItems({
          activity_rule_id: this.getParam('activity_rule_id'),
          mock_position_id: this.getParam('mock_position_id') || undefined,
          page_size,
        })
      ).list,
  });

  override componentDidMount() {
    this.list.refresh();
  }

  override render() {
    return (
      <SalesPage title="奖金明细" white>
        <SalesList
          list={this.list}
          emptyText="未搜到对应结果，换个搜索条件试试"
          loadAllText=""
          ItemSeparatorComponent={null}
          renderItem={({ item: { class_desc, date, salary } }) => (
            <RecordRow name={class_desc} note={date} amount={salary} />
          )}
        />
      </SalesPage>
    );
  }
}
