import { operation } from '#/shell/sales/operation';
import type {
  InvoiceOrder,
  InvoicePlan,
  InvoiceSum,
  InvoiceTitle,
  InvoiceTrack,
  IssuedInvoice,
} from './records';

export const invoiceOperations = {
  /** An empty list for a merchant without a title. */
  queryInvoiceAudit: operation<InvoiceTitle | []>(),
  getInvoicePlanList: operation<{ plans?: InvoicePlan[] }>(),
  getInvoiceList: operation<{ invoice_datas?: IssuedInvoice[] }>(),
  getInvoiceMoney: operation<InvoiceSum>(),
  /** The orders of an application. */
  getOrderList: operation<InvoiceOrder[]>(),
  getOrderMoney: operation<InvoiceSum>(),
  getInvoiceExpress: operation<{ track?: InvoiceTrack }>(),
  /** Answers with what to tell the user. */
  sendMail: operation<string>(),
};
