import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';

/** A report that a merchant's status has changed. */
export interface StatusReport {
  id: Id;
  /** In seconds. */
  c_t?: Id;
  crm_type_name?: string;
  apply_name?: string;
  reason?: string;
  /** 1 open, 3 passed. */
  audit_status?: number;
  audit_status_name?: string;
  old_status_name?: string;
  new_status_name?: string;
  user_name?: string;
  /** When, in words. */
  c_t_s?: string;
  /** 0 waiting, 1 passed, 2 rejected. */
  verify_status?: Id;
  verify_status_name?: string;
  /** What the reviewer remarked. */
  operation_log?: string;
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

interface NamedManager {
  id?: Id;
  name?: string;
}

interface OfMerchant {
  company_id: Id;
}

export const businessStatusOperations = {
  /** The managers who decide about reports. */
  getManagers: operation<NamedManager[], void>(),
  getApplyHistory: operation<StatusReport[], OfMerchant>(),
  salerRevokeStatus: operation<unknown, { id: Id }>({ once: ['id'] }),
  saveApply: operation<
    unknown,
    { company_id: Id; type: number; reason?: string; repeat_company_ids?: (Id | undefined)[] }
  >({ once: ['company_id'], asSalesperson: true }),
  getAppealList: operation<RestoreAppeal[], OfMerchant>(),
  revokeAppeal: operation<unknown, { id: Id }>({ once: ['id'] }),
  saveApplyActive: operation<unknown, { company_id: Id; type: 0; desc: string }>({ once: ['company_id'] }),
};
