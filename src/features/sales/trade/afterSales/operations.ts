import { operation } from '#/shell/sales/operation';
import type { AfterSaleOptions, Notice, PaymentAnswer, ReasonAnswer } from './records';
import type { Id } from './shared/records';

export const afterSalesOperations = {
  getReturnReason: operation<ReasonAnswer>(),
  getAllReturnPayment: operation<PaymentAnswer>(),
  afsBeforeCreate: operation<AfterSaleOptions>(),
  getAfterSaleRule: operation<Notice>({ loading: false }),
  /** Runs while the salesperson types. */
  calculateRefundAmount: operation<{ compensate_amount?: Id }>({ loading: false }),

  returnSubmit: operation<{ id?: Id; msg?: string }>(),
  compensateSubmitV2: operation<{ id?: Id }>(),
  promiseCompensateSubmit: operation<{ id?: Id }>(),
  /** Sends a changed case again. */
  afsEdit: operation<{ id?: Id }>(),
};
