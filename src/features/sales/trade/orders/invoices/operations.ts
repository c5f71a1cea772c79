/*
 * Declares the invoice requests with the types of their answers and parameters. Pages pass this
 * table to callsOf and call the functions they take from it. Rows are optional in the wrapped
 * answers, so a caller must allow for a missing list.
 */
import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type {
  InvoiceOrder,
  InvoicePlan,
  InvoiceSum,
  InvoiceTitle,
  InvoiceTrack,
  IssuedInvoice,
} from './records';

interface Application {
  company_id: Id;
  id: Id;
}

/**
 * The requests about orders need the application's type besides its keys; those about issued
 * invoices don't.
 */
interface TypedApplication extends Application {
  type: Id;
}

/**
 * The paged lists count with pageNum, which their loaders pass on as page.
 */
interface Page {
  page: number;
  pageSize: number;
}

export const invoiceOperations = {
  /** An empty list for a merchant without a title. */
  queryInvoiceAudit: operation<InvoiceTitle | [], { company_id: Id }>(),
  getInvoicePlanList: operation<{ plans?: InvoicePlan[] }, { company_id: Id } & Page>(),
  getInvoiceList: operation<{ invoice_datas?: IssuedInvoice[] }, Application & Page>(),
  getInvoiceMoney: operation<InvoiceSum, Application>(),
  /** The orders of an application. */
  getOrderList: operation<InvoiceOrder[], TypedApplication & Page>(),
  getOrderMoney: operation<InvoiceSum, TypedApplication>(),
  getInvoiceExpress: operation<{ track?: InvoiceTrack }, Application & { delivery_number: Id }>(),
  /** Answers with what to tell the user. */
  sendMail: operation<string, Application & { email?: string }>(),
};
