import { listOf, same } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { callsOf } from '#/shell/sales/feature';
import { businessStatusOperations } from './operations';

const { getApplyHistory, salerRevokeStatus, getAppealList, revokeAppeal } = callsOf(businessStatusOperations);

/** What somebody has asked for about a merchant's status, and what became of it. */
export interface HistoryEntry {
  id: Id;
  /** In seconds. */
  time?: Id;
  title?: string;
  state?: string;
  isPassed: boolean;
  isOpen: boolean;
  person?: string;
  reason?: string;
}

interface History {
  title: string;
  /** The newest entry first. */
  load: (company_id: Id) => Promise<HistoryEntry[]>;
  /** Takes an open entry back. */
  revoke: (id: Id) => Promise<unknown>;
}

export const histories: readonly History[] = [
  {
    title: '提报记录',
    async load(company_id) {
      const reports = await getApplyHistory({ company_id });
      return reports.map(({ id, c_t, reason, audit_status, ...report }) => ({
        id,
        reason,
        time: c_t,
        title: report.crm_type_name,
        state: report.audit_status_name,
        isPassed: same(audit_status, 3),
        isOpen: same(audit_status, 1),
        person: report.apply_name,
      }));
    },
    revoke: id => salerRevokeStatus({ id }),
  },
  {
    title: '申诉记录',
    async load(company_id) {
      const appeals = await getAppealList({ company_id });
      return listOf(appeals).map(({ id, c_t, reason, op_status, ...appeal }) => ({
        id,
        reason,
        time: c_t,
        title: appeal.close_type_name,
        state: appeal.op_status_name,
        isPassed: same(op_status, 1),
        isOpen: same(op_status, 0),
        person: appeal.appealer_name,
      }));
    },
    revoke: id => revokeAppeal({ id }),
  },
];
