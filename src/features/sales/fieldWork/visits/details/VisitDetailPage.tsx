import { StyleSheet } from 'react-native';
import { DetailCard } from '#/features/sales/blocks/facts/DetailCard';
import { LabelledRow } from '#/features/sales/blocks/facts/LabelledRow';
import { merchantOf } from '#/features/sales/merchants/merchantDetail/shared/merchants';
import { isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { PageScroll } from '#/shell/common/PageScroll';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { updateMockBdIdIfNeeded } from '#/shell/sales/request/mockIds';
import { SalesPage } from '#/shell/sales/SalesPage';
import { loadTodayTaskGroups } from '../../tasks/shared/loadTasks';
import { visitOperations } from '../operations';
import { CheckCountRow } from '../shared/cards/CheckCountRow';
import { loadVisit } from '../shared/loadVisit';
import { visitChecks } from '../shared/visitChecks';
import { OperationLogCard } from './OperationLogCard';
import { VisitInfoCard } from './VisitInfoCard';

const { getOpList } = callsOf(visitOperations);

interface Params {
  companyId: Id;
  visitId?: Id;
  isPoi?: boolean;
  isToolVisit?: boolean;
  type?: string;
  saleId?: Id;
  positionId?: Id;
  date?: string;
}

/** A visit on site and what was done in the app that day, or only what was done without being there. */
export default class VisitDetailPage extends PageBase<Params> {
  private readonly companyId = this.getParam('companyId');
  private readonly visitId = this.getParam('visitId') ?? '';
  private readonly isPoi = Boolean(this.getParam('isPoi'));
  private readonly isToolVisit = Boolean(this.getParam('isToolVisit'));
  private readonly showStore = !this.isPoi && this.getParam('type') === 'SALER';
  private readonly merchant = merchantOf(this, this.companyId);
  private readonly checks = visitChecks(this.visitId);

  override componentDidMount() {
    const { saleId, positionId } = this.params ?? {};
    // The parts below ask for their answers only after this: a manager gets to see what the salesperson sees.
    if (!isEmpty(saleId)) this.untilUnmount(updateMockBdIdIfNeeded(saleId, positionId));
    this.checkParams(['companyId'], () => {
      this.keepFresh(this.merchant.detail, this.checks);
      if (this.showStore) this.merchant.fetchInfoOnce();
      if (!this.isPoi && !this.isToolVisit) this.checks.refresh();
    });
  }

  private readonly loadVisit = async () => {
    const [visit, tasks] = await Promise.all([
      loadVisit(this.visitId),
      this.isPoi ? [] : loadTodayTaskGroups(this.companyId).catch(reportFault),
    ]);
    return { ...visit, taskCount: tasks?.length };
  };

  private readonly loadOperations = async () => {
    const query = { comp_id: this.companyId, date_key: this.getParam('date') };
    const { record_list = [] } = await getOpList({ ...query, all_visit: this.isToolVisit ? 0 : 1 });
    return record_list;
  };

  override render() {
    const { isToolVisit, merchant } = this;
    const { isShowButton, checkList } = this.checks.value ?? {};
    if (isEmpty(this.companyId)) return null;
    return (
      <SalesPage
        title={isToolVisit ? '操作记录' : '拜访详情'}
        right={isShowButton ? '增加核查' : undefined}
        onPressRight={() => this.goPage('AddCheckInfo', { visitId: this.visitId })}
      >
        <PageScroll contentContainerStyle={styles.cards}>
          {this.showStore && (
            <DetailCard title="商户信息">
              <LabelledRow label="商户名称：" value={merchant.name} />
              <LabelledRow label="商户ID：" value={merchant.companyId} />
            </DetailCard>
          )}
          {!isEmpty(this.visitId) && (
            <AnswerView load={this.loadVisit}>
              {visit => <VisitInfoCard {...visit} visitId={this.visitId} />}
            </AnswerView>
          )}
          <AnswerView load={this.loadOperations}>
            {operations => (
              <OperationLogCard title={isToolVisit ? '未到店操作记录' : '操作记录'} operations={operations} />
            )}
          </AnswerView>
          {!isToolVisit && <CheckCountRow checkList={checkList} />}
        </PageScroll>
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({ cards: { gap: 8, padding: 8 } });
