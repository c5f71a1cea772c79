/*
 * Lists the doubted visits of one salesperson, page by page, and opens the details of the one that
 * is tapped. The salesperson and the period come from the params and stay the same while the page
 * is open. The mock ids are set before the first load is started, and what that call returns is
 * handed to untilUnmount.
 */
import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import { SalesList } from '#/shell/sales/SalesList';
import { SalesPage } from '#/shell/sales/SalesPage';
import { NoDataText } from '#/ui/sales/placeholders/NoDataText';
import { visitOperations } from '../operations';
import { dateFields } from '../shared/periods/periods';
import type { VisitRecord } from '../shared/records';
import { DoubtedVisitCard } from './DoubtedVisitCard';
import { salespersonFields } from './salesperson';

const { getSaleRecordList } = callsOf(visitOperations);

/**
 * All of these are optional; the period may come as a key, as a pair of dates, or not at all.
 */
interface Params {
  bd_id?: Id;
  position_id?: Id;
  periodKey?: Id;
  dateRange?: [string, string];
}

/** The visits of one salesperson that the service doubts. */
export default class DoubtedVisitsPage extends PageBase<Params> {
  private readonly salesId = this.getParam('bd_id');
  private readonly positionId = this.getParam('position_id');

  /**
   * No total is returned with the rows, so the end has to be found by a page that comes back
   * empty.
   */
  private readonly list = new PagedList<VisitRecord>({
    end: 'empty page',
    load: async ({ offset, pageSize: limit }) => {
      // The same call as for all visits of a salesperson; is_unusual is what narrows it to the
      // doubted ones.
      const { list: rows } = await getSaleRecordList({
        offset,
        limit,
        poolType: 0,
        ...salespersonFields(this.salesId, this.positionId),
        data_type: this.getParam('periodKey'),
        ...dateFields({ dateRange: this.params?.dateRange }),
        is_unusual: 1,
      });
      return { rows };
    },
  });

  override componentDidMount() {
    // Has to stay ahead of refresh, so that the first request goes out with the ids already
    // updated.
    this.untilUnmount(updateMockBdIdIfNeeded(this.salesId, this.positionId));
    this.list.refresh();
  }

  /**
   * The visit alone is not enough for the details: merchant, day, salesperson and position are
   * taken from the same row.
   */
  private readonly open = (visit: VisitRecord) =>
    this.goPage('ViewVisitDetail', {
      visitId: visit.id,
      companyId: visit.comp_id,
      date: visit.date_key,
      saleId: visit.bd_id,
      positionId: visit.position_id,
      type: 'SALER',
    });

  override render() {
    return (
      <SalesPage title="疑似异常">
        <SalesList
          list={this.list}
          emptyText={<NoDataText text="无记录" />}
          loadAllText="没有更多数据"
          ItemSeparatorComponent={null}
          renderItem={({ item }) => <DoubtedVisitCard info={item} onPress={() => this.open(item)} />}
        />
      </SalesPage>
    );
  }
}
