import { operation } from '#/shell/sales/operation';
import type { PaymentAnswer, ReasonAnswer } from './records';

export const afterSalesOperations = {
  getReturnReason: operation<ReasonAnswer>(),
  getAllReturnPayment: operation<PaymentAnswer>(),
  returnSubmit: operation<{ id?: number | string; msg?: string }>(),
  /** Sends a changed case again. */
  afsEdit: operation(),
};
