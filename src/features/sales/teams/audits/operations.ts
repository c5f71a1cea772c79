import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { Appeal, AuditTool, SimilarMerchant, StatusChange } from './records';

interface Rows {
  offset: number;
  limit: number;
}

export const auditOperations = {
  /** The kinds of requests that the user deals with. */
  checkTabList: operation<AuditTool[], void>(),
  managerStatusCheckList: operation<StatusChange[], Rows & { op_status: number }>(),
  salerCheckStatusList: operation<StatusChange[], Rows & { audit_status: number }>(),
  managerCheckStatus: operation<unknown, { id?: number | string; op_status: number }>({ once: ['id'] }),
  managerGetAppealList: operation<Appeal[], Rows & { op_status: number }>(),
  salerGetAppealList: operation<Appeal[], Rows & { op_status: number }>(),
  getAppealDetail: operation<Appeal, { id?: Id }>(),
  getlistSimilar: operation<SimilarMerchant[], { company_id?: Id }>(),
  appealApproval: operation<unknown, { id?: number | string; verify_status: number }>({ once: ['id'] }),
};
