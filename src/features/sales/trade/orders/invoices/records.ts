import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
/** What a merchant wants on his invoices, and how its review stands. */
export interface InvoiceTitle {
  /** 2 passed, 3 rejected; anything else is under review. */
  status?: Id;
  mail_address?: string;
  invoice_type?: Id;
  submit_time_string?: string;
  check_time_string?: string;
  check_memo?: string;
}

/** A merchant's application for invoices. */
export interface InvoicePlan {
  id?: Id;
  /** Who sold the goods: 2 this company, 3 others. */
  type?: Id;
  /** The title of the card. */
  c_t_string?: string;
  invoice_type?: Id;
  status?: Id;
  money_double?: string;
  order_num?: Figure;
  invoice_num?: Figure;
  /** Why it isn't valid any more. */
  invalid_remark?: string;
}

export interface IssuedInvoice {
  id?: Id;
  money_double?: string;
  invoice_type?: Id;
  /** Who sold the goods: 1 this company, 2 others. */
  invoice_source?: Id;
  invoice_date_string?: string;
  /** Of the letter with a paper invoice. */
  delivery_number?: Id;
  invoice_pic_url?: string;
}

/** How many invoices or orders an application has, and what they come to. */
export interface InvoiceSum {
  count?: Figure;
  money?: Figure;
}

export interface InvoiceOrder {
  order_id?: Id;
  delivery_date_string?: string;
  money_double?: string;
  order_details?: {
    product_name?: string;
    price_double?: string;
    product_format?: string;
    amount?: Figure;
    total_money_double?: string;
  }[];
}

/** The way of the letter with a paper invoice, the latest step first. */
export interface InvoiceTrack {
  detail?: { time?: string; scantype?: string; memo?: string }[];
  delivery_company?: string;
}

const ELECTRONIC = 3;
export const isElectronic = ({ invoice_type }: IssuedInvoice) => Number(invoice_type) === ELECTRONIC;

const kinds: Record<string, string | undefined> = { 1: '普票', 2: '专票', 3: '电子票' };
export const kindOf = (type?: Id) => kinds[String(type)];

/** Who sold the goods, by the code of applications. */
const sources: Record<string, string | undefined> = { 2: '自营', 3: '第三方' };
export const sourceOf = (type?: Id) => sources[String(type)];
