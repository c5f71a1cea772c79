import { operation } from '#/shell/sales/operation';
import type { Appeal, AuditTool, SimilarMerchant, StatusChange } from './records';

export const auditOperations = {
  /** The kinds of requests that the user deals with. */
  checkTabList: operation<AuditTool[]>(),
  managerStatusCheckList: operation<StatusChange[]>(),
  salerCheckStatusList: operation<StatusChange[]>(),
  managerCheckStatus: operation<unknown, { id?: number | string; op_status: number }>({ once: true }),
  managerGetAppealList: operation<Appeal[]>(),
  salerGetAppealList: operation<Appeal[]>(),
  getAppealDetail: operation<Appeal>(),
  getlistSimilar: operation<SimilarMerchant[]>(),
  appealApproval: operation<unknown, { id?: number | string; verify_status: number }>({ once: true }),
};
