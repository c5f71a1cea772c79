import { StyleSheet } from 'react-native';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { PhotoGrid } from '#/features/sales/blocks/photos/PhotoGrid';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { salesClickIds } from '#/telemetry/sales/salesClickIds';
import { visitOperations } from '../operations';

const { getVisitKpRecordById, getKpTeleByVisitId } = callsOf(visitOperations);

interface Params {
  type?: string;
  mockPositionId?: Id;
  id?: Id;
}

/** A visit ("face") or a call ("tel") to the person behind a place that is no merchant yet. */
export default class KeyPersonVisitPage extends PageBase<Params> {
  private readonly isCall = this.getParam('type') === 'tel';

  private readonly load = () => {
    const position = this.getParam('mockPositionId');
    const query = { id: this.getParam('id'), ...(!isEmpty(position) && { mock_position_id: position }) };
    return this.isCall ? getKpTeleByVisitId(query) : getVisitKpRecordById(query);
  };

  private readonly leave = () => {
    this.clickTrace(salesClickIds.ViewCTVisitRecordDetail.back);
    this.goBack();
  };

  override render() {
    const { isCall } = this;
    return (
      <SalesPage title="拜访详情" onBack={this.leave}>
        <PageScroll contentContainerStyle={styles.page}>
          <AnswerView load={this.load}>
            {visit => (
              <DetailCard>
                <LabelledRow label="拜访时间:" value={visit.c_t} />
                <LabelledRow label="拜访原因:" value={visit.visit_reason} />
                <LabelledRow label="拜访详情:" value={visit.visit_content} />
                <LabelledRow label="被访人:" value={isCall ? visit.visit_person_name : visit.contact_name} />
                {isCall && (
                  <LabelledRow label="接通状态:" value={Number(visit.status) === 1 ? '已接通' : '未接通'} />
                )}
                {!isEmpty(visit.visit_images) && (
                  <LabelledRow label="照片:">
                    <PhotoGrid images={visit.visit_images} />
                  </LabelledRow>
                )}
              </DetailCard>
            )}
          </AnswerView>
        </PageScroll>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({ page: { padding: 8 } });
