import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type {
  AfterSaleOptions,
  ChangedCase,
  CompensationApplication,
  Notice,
  PaymentAnswer,
  PromiseApplication,
  ReasonAnswer,
  ReturnApplication,
} from './records';

export const afterSalesOperations = {
  getReturnReason: operation<ReasonAnswer>(),
  getAllReturnPayment: operation<PaymentAnswer>(),
  afsBeforeCreate: operation<AfterSaleOptions>(),
  getAfterSaleRule: operation<Notice>({ loading: false }),
  /** Runs while the salesperson types. */
  calculateRefundAmount: operation<{ compensate_amount?: Figure }>({ loading: false }),

  returnSubmit: operation<{ id?: Id; msg?: string }, ReturnApplication>({ once: true }),
  compensateSubmitV2: operation<{ id?: Id }, CompensationApplication>({ once: true }),
  promiseCompensateSubmit: operation<{ id?: Id }, PromiseApplication>({ once: true }),
  /** Sends a changed case again. */
  afsEdit: operation<{ id?: Id }, ChangedCase>({ once: true }),
};
