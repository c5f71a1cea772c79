import { VisitRecordItem } from '#/features/sales/fieldWork/visits/shared/cards/VisitRecordItem';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { EmptyPlaceholder } from '#/ui/sales/placeholders/EmptyPlaceholder';
import { newestVisits } from '../merchantDetail/shared/newestVisits';

interface Params {
  poi_id: Id;
}

/** The newest visits to a place that may become a merchant. */
export default class ClueVisitsPage extends PageBase<Params> {
  private readonly poiId = this.getParam('poi_id');

  override componentDidMount() {
    this.checkParams(['poi_id']);
  }

  private readonly load = () => newestVisits(this.poiId, true);

  override render() {
    if (isEmpty(this.poiId)) return null;
    return (
      <SalesPage title="拜访记录">
        <AnswerView load={this.load}>
          {visits =>
            visits.length > 0 ? (
              <PageScroll>
                {visits.map(visit => (
                  <VisitRecordItem
                    key={visit.id}
                    info={visit}
                    showPic
                    onPress={() =>
                      this.goPage('VisitDetail', {
                        visitId: visit.id,
                        companyId: visit.comp_id ?? this.poiId,
                        isPoi: true,
                      })
                    }
                  />
                ))}
              </PageScroll>
            ) : (
              <EmptyPlaceholder tip="暂无拜访数据" centerY />
            )
          }
        </AnswerView>
      </SalesPage>
    );
  }
}
