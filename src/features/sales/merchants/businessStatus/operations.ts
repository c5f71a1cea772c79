import { operation } from '#/shell/sales/operation';

type Id = number | string;

/** A report that a merchant's status has changed. */
interface StatusReport {
  id: Id;
  /** In seconds. */
  c_t?: Id;
  crm_type_name?: string;
  apply_name?: string;
  reason?: string;
  /** 1 open, 3 passed. */
  audit_status?: number;
  audit_status_name?: string;
}

/** An application to restore a merchant. */
interface RestoreAppeal {
  id: Id;
  /** In seconds. */
  c_t?: Id;
  close_type_name?: string;
  appealer_name?: string;
  reason?: string;
  /** 0 open, 1 passed. */
  op_status?: number;
  op_status_name?: string;
}

export const businessStatusOperations = {
  getApplyHistory: operation<StatusReport[]>(),
  salerRevokeStatus: operation(),
  saveApply: operation(),
  getAppealList: operation<RestoreAppeal[]>(),
  revokeAppeal: operation(),
  saveApplyActive: operation(),
};
