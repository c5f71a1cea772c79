import { same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { colors } from '#/ui/common/theme/colors';

/** A kind of requests, and how many of them wait for a decision. */
export interface AuditTool {
  tool_name_en?: string;
  tool_name_zn?: string;
  data_count?: number;
}

export interface AuditRequest {
  id?: Id;
  company_id?: Id;
  company_name?: string;
  /** To which status the merchant is to be changed. */
  crm_type_name?: string;
  reason?: string;
  op_status?: Id;
  /** Which merchant it is said to be once more. */
  similar_company?: { id?: Id; name?: string };
}

/** Somebody asks to change a merchant's business status. */
export interface StatusChange extends AuditRequest {
  apply_date?: string;
  apply_name?: string;
  audit_status?: Id;
  audit_status_name?: string;
  /** The step at which the manager decides. */
  curr_op_node?: { op_status?: Id; op_status_name?: string };
}

/** Somebody objects to such a change. */
export interface Appeal extends AuditRequest {
  op_status_name?: string;
  close_type_name?: string;
  appealer_date?: string;
  appealer_name?: string;
  /** How many merchants may be the same one. */
  suspicious_similar_count?: number;
}

export interface SimilarMerchant {
  id: Id;
  name?: string;
  address?: string;
}

/** How far a request has come. */
export interface AuditState {
  text?: string;
  isPassed: boolean;
}

/** Managers see the state of their own step, salespeople that of the whole request. */
export const stateOfChange = (change: StatusChange, isManager: boolean): AuditState =>
  isManager
    ? { text: change.curr_op_node?.op_status_name, isPassed: same(change.curr_op_node?.op_status, 1) }
    : { text: change.audit_status_name, isPassed: same(change.audit_status, 3) };

export const stateOfAppeal = ({ op_status, op_status_name }: Appeal): AuditState => ({
  text: op_status_name,
  isPassed: same(op_status, 1),
});

export const colorOf = ({ isPassed }: AuditState) => (isPassed ? colors.grey : colors.blue);
