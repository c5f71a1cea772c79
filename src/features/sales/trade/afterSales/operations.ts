import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type {
  AfterSaleOptions,
  CaseCheck,
  CaseLine,
  CaseOrder,
  CaseRights,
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
  checkIOCanAfterSale: operation<{ row?: CaseCheck }, CaseOrder & { oi_id?: Id }>(),
  hasPowerAfterSale: operation<CaseRights, { business_type?: Id; company_id?: Id }>(),
  getReturnReason: operation<ReasonAnswer, void>(),
  getAllReturnPayment: operation<PaymentAnswer, CaseOrder & { is_return: 1 | 2 }>(),
  afsBeforeCreate: operation<AfterSaleOptions, CaseLine & { return_id?: Id }>(),
  getAfterSaleRule: operation<Notice, { type: 'repair' | 'reimbursement' }>({ loading: false }),
  /** Runs while the salesperson types. */
  calculateRefundAmount: operation<{ compensate_amount?: Figure }, RefundTerms>({ loading: false }),

  returnSubmit: operation<{ id?: Id; msg?: string }, ReturnApplication>({ once: ['order_id', 'oi_id'] }),
  /** By the form for returned goods. */
  goodsReturnSubmit: operation<{ msg?: string }, ReturnApplication>({
    once: ['order_id', 'oi_id'],
    asSalesperson: true,
  }),
  /** The older service, which knows no channels. */
  compensateSubmit: operation<{ id?: Id }, Omit<CompensationApplication, 'channel'>>({
    once: ['order_id', 'oi_id'],
  }),
  compensateSubmitV2: operation<{ id?: Id }, CompensationApplication>({ once: ['order_id', 'oi_id'] }),
  promiseCompensateSubmit: operation<{ id?: Id }, PromiseApplication>({ once: ['order_id', 'oi_id'] }),
  /** Sends a changed case again. */
  afsEdit: operation<{ id?: Id }, ChangedCase>({ once: ['return_id'] }),
};
