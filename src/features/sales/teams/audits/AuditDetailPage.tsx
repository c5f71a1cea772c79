/*
 * Shows one request in full and lets a manager decide about it while it is open. Two kinds of
 * records, changes and appeals, are first turned into the same `Details`, so the drawing code
 * needs no distinction between them. A change is handed over complete by the page before, whereas
 * an appeal is loaded by its id. `Details` also carries the call that sends the decision, which
 * `ReviewBar` receives as it is.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';
import { isEmpty, same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { AnswerView } from '#/shell/common/AnswerView';
import { callsOf } from '#/shell/sales/feature';
import { PageBase } from '#/shell/sales/PageBase';
import { SalesPage } from '#/shell/sales/SalesPage';
import { sessionInfo } from '#/shell/sales/session';
import { colors } from '#/ui/common/theme/colors';
import { DetailCard } from '../../blocks/facts/DetailCard';
import { Facts } from '../../blocks/facts/Facts';
import { StatusRow } from '../../blocks/facts/StatusRow';
import { ReviewBar } from '../../blocks/ReviewBar';
import { MerchantLines } from './MerchantLines';
import { auditOperations } from './operations';
import {
  type Appeal,
  type AuditRequest,
  type AuditState,
  colorOf,
  type StatusChange,
  stateOfAppeal,
  stateOfChange,
} from './records';
import { SimilarMerchants } from './SimilarMerchants';

const { getAppealDetail, managerCheckStatus, appealApproval } = callsOf(auditOperations);

/**
 * `value` is what the service gets: 1 agrees, 2 refuses. The confirming answer repeats the name of
 * the button, hence the mapping.
 */
const decisions = [
  { name: '同意变更', value: 1, isMain: true, question: '您同意该商户的状态变更' },
  { name: '不同意', value: 2, question: '您不同意该商户的状态变更' },
].map(decision => ({ ...decision, answers: { yes: decision.name } }));

/** What the page shows of a request, whichever kind it is. */
interface Details {
  request: AuditRequest;
  state: AuditState;
  time?: string;
  applicant?: string;
  similarCount?: number;
  /**
   * Whether a decision is still due; the bar needs this and a manager.
   */
  isOpen: boolean;
  decide: (decision: number) => Promise<unknown>;
}

/**
 * The manager's own step goes before the whole request. With a step at 1 and a request at 0 the
 * change is closed for him; only a step without a status falls back to the request's `op_status`.
 */
const detailsOfChange = (change: StatusChange, isManager: boolean): Details => ({
  request: change,
  state: stateOfChange(change, isManager),
  time: change.apply_date,
  applicant: change.apply_name,
  // Later steps of the request may still be open when the manager has done his.
  isOpen: same(change.curr_op_node?.op_status ?? change.op_status, 0),
  decide: op_status => managerCheckStatus({ id: change.id, op_status }),
});

/**
 * An appeal has a single status, so that alone tells whether it is open. A missing or unreadable
 * number of similar merchants becomes 0, which hides their block.
 */
const detailsOfAppeal = (appeal: Appeal): Details => ({
  request: appeal,
  state: stateOfAppeal(appeal),
  time: appeal.appealer_date,
  applicant: appeal.appealer_name,
  similarCount: Number(appeal.suspicious_similar_count) || 0,
  isOpen: same(appeal.op_status, 0),
  // This service takes the decision as `verify_status`, unlike the one for changes, which takes
  // `op_status`.
  decide: verify_status => appealApproval({ id: appeal.id, verify_status }),
});

interface Params {
  checkId?: Id;
  isAppeal?: boolean;
  checkData?: StatusChange;
}

/** A request to change a merchant's business status, or an appeal against one. Managers decide about it here. */
export default class AuditDetailPage extends PageBase<Params> {
  private readonly isManager = Boolean(sessionInfo.app.isManager);

  /**
   * Used only for appeals, whose `checkId` must therefore be among the parameters.
   */
  private readonly loadAppeal = async () =>
    detailsOfAppeal(await getAppealDetail({ id: this.getParam('checkId') }));

  /**
   * Serves both as the child function of `AnswerView` and as a direct call, so it has to work from
   * `Details` alone. `similarCount` defaults to 0 because changes do not set it.
   */
  private readonly renderDetails = ({ request, state, similarCount = 0, ...details }: Details) => (
    <>
      <ScrollView contentContainerStyle={styles.blocks}>
        <StatusRow text={state.text} color={colorOf(state)} />
        <DetailCard title="商户信息">
          <MerchantLines name={request.company_name} id={request.company_id} />
        </DetailCard>
        <DetailCard>
          <Facts
            facts={[
              ['操作类型：', request.crm_type_name],
              ['申请原因：', request.reason],
            ]}
          />
        </DetailCard>
        <DetailCard>
          <Facts
            facts={[
              ['申请时间：', details.time],
              ['发起人：', details.applicant],
            ]}
          />
        </DetailCard>
        {!isEmpty(request.similar_company?.id) && (
          <DetailCard title="重复商户">
            <MerchantLines {...request.similar_company} />
          </DetailCard>
        )}
        {similarCount > 0 && <SimilarMerchants companyId={request.company_id} count={similarCount} />}
      </ScrollView>
      {this.isManager && details.isOpen && <ReviewBar decisions={decisions} send={details.decide} />}
    </>
  );

  override render() {
    // The defaults let the page draw without parameters: it then shows a change whose fields are
    // empty. `isAppeal` alone selects the kind, so `checkData` is ignored for appeals.
    const { isAppeal, checkData = {} } = this.params ?? {};
    return (
      <SalesPage title="商户状态详情">
        {this.isManager && <Text style={styles.notice}>审核结果会进行定期抽查，请认真审核！</Text>}
        {isAppeal ? (
          <AnswerView load={this.loadAppeal}>{this.renderDetails}</AnswerView>
        ) : (
          this.renderDetails(detailsOfChange(checkData, this.isManager))
        )}
      </SalesPage>
    );
  }
}

const styles = StyleSheet.create({
  notice: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    fontSize: 12,
    lineHeight: 18,
    color: colors.vermilion,
    backgroundColor: '#FFF6E1',
  },
  blocks: { gap: 12, paddingBottom: 12 },
});
