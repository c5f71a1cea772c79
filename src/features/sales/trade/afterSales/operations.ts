import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type {
  AfterSaleOptions,
  CaseLine,
  CaseOrder,
  ChangedCase,
  CompensationApplication,
  Notice,
  PaymentAnswer,
  PromiseApplication,
  ReasonAnswer,
  RefundTerms,
  ReturnApplication,
} from './records';

export const afterSalesOperations = {
  getReturnReason: operation<ReasonAnswer, void>(),
  getAllReturnPayment: operation<PaymentAnswer, CaseOrder & { is_return: 1 | 2 }>(),
  afsBeforeCreate: operation<AfterSaleOptions, CaseLine & { return_id?: Id }>(),
  getAfterSaleRule: operation<Notice, { type: 'repair' | 'reimbursement' }>({ loading: false }),
  /** Runs while the salesperson types. */
  calculateRefundAmount: operation<{ compensate_amount?: Figure }, RefundTerms>({ loading: false }),

  returnSubmit: operation<{ id?: Id; msg?: string }, ReturnApplication>({ once: true }),
  compensateSubmitV2: operation<{ id?: Id }, CompensationApplication>({ once: true }),
  promiseCompensateSubmit: operation<{ id?: Id }, PromiseApplication>({ once: true }),
  /** Sends a changed case again. */
  afsEdit: operation<{ id?: Id }, ChangedCase>({ once: true }),
};
