/*
 * Shows the visits that the signed-in user made on one day. DayHistory holds the day and the pool
 * type and passes them to load, and DayHistoryPage draws the rest around the rows, so this page
 * only supplies the request and the look of a row.
 */
import { DayHistory, type DayParams } from '#/features/sales/blocks/dayHistory/DayHistory';
import { DayHistoryPage } from '#/features/sales/blocks/dayHistory/DayHistoryPage';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { sessionInfo } from '#/shell/sales/session';
import { visitOperations } from '../operations';
import { VisitRecordItem } from '../shared/cards/VisitRecordItem';
import { listedVisit } from '../shared/loadVisit';
import type { VisitRecord } from '../shared/records';

const { getSaleRecordList } = callsOf(visitOperations);

/** The user's own visits of one day. */
export default class OwnHistoryPage extends PageBase<DayParams> {
  private readonly history = new DayHistory<VisitRecord>(this.params, {
    load: async ({ offset, pageSize: limit }, { activeDay, poolType }) => {
      // The day is both start and end, which limits the request to it. The default for list is
      // needed because the rows are mapped below.
      const { list = [], count } = await getSaleRecordList({
        offset,
        limit,
        mock_bd_id: sessionInfo.app.sales_id,
        start_date: activeDay,
        end_date: activeDay,
        pool_type: poolType,
      });
      // Without a count the total stays missing, which is not the same as none: a count without
      // dates gives 0, and dates of '12' give 12.
      return { rows: list.map(listedVisit), total: count && Number(count.dates ?? 0) };
    },
  });

  override render() {
    return (
      <DayHistoryPage
        history={this.history}
        countName="拜访数"
        emptyText="当前日期没有拜访记录"
        ItemSeparatorComponent={null}
        renderItem={({ item }) => (
          <VisitRecordItem
            showPic
            showVisitContent
            info={item}
            onPress={() => this.goPage('VisitDetail', { visitId: item.id, companyId: item.comp_id })}
          />
        )}
      />
    );
  }
}
