import type { Reason } from '#/features/sales/blocks/formRows/ReasonRow';
import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import type { ExchangeItem } from './shared/records';

/** The order that a case is about, and whose it is. */
export interface CaseOrder {
  order_id?: Id;
  company_id?: Id;
}

/** Goods of an order, and what is asked for about them. */
export interface CaseLine extends CaseOrder {
  order_item_id?: Id;
  business_type?: Id;
}

/** What the amount of a promised compensation follows from. */
export interface RefundTerms extends CaseLine {
  return_num?: string;
  /** How many times the price is paid. */
  compensate_promise_ratio?: string;
  refund_type: Id;
}

/** What an application is about: goods of an order, or those of a case that has to be sent again. */
export interface AfterSaleApplyItem extends ExchangeItem {
  // Of goods of an order:
  ssu_id?: Id;
  sku_id?: Id;
  sku_name?: string;
  /** The name of the picture in the store. */
  item_pic?: string;
  /** What has come. */
  real_goods_num?: Figure;
  real_goods_amount?: Figure;
  ssu?: readonly { price?: Figure }[];
}

export interface ReasonAnswer {
  reasons?: Reason[];
  is_gray?: Id;
}

/** Whether something can still be asked for about some goods of an order, and if not, why. */
export interface CaseCheck {
  is_over_time?: Id;
  is_over_time_alter?: string;
  is_return?: Id;
  is_return_msg?: string;
}

/** Whether the salesperson may ask for it, and what he has to be told. */
export interface CaseRights {
  is_risk_bd_asf?: Id;
  is_risk_bd_asf_alter?: string;
  is_driver_saler?: Id;
  is_driver_saler_msg?: string;
}

export interface PaymentAnswer {
  return_pay_way?: { name: string; value: Id; isAvailable?: Id }[];
  isWhiteBarPay?: boolean | Id;
}

interface Option {
  id: Id;
  name: string;
}

/** What can be asked for about some goods. */
export interface AfterSaleOptions {
  /** The largest quantity that a case may be about. */
  allow_return_num?: Figure;
  channel?: Id;
  refund_payment_type?: Option[];
  /** What was promised. */
  compensate_promise_type?: Option[];
  /** How many times the price may be paid at most. */
  compensate_max_ratio?: Figure;
  /** How goods are exchanged or sent after. */
  resend_type?: Option[];
}

/** What has to be known before an application. */
export interface Notice {
  version?: Id;
  contents?: string;
}

export interface ReturnApplication extends CaseOrder {
  /** How the merchant gets his money back. */
  payment_type: Id;
  return_amount: number;
  return_reason_class2_id?: Id;
  items: { oi_id?: Id; ssu_id?: Id; sku_id?: Id; return_num: string; remark: string; imgs: string[] }[];
}

export interface CompensationApplication extends CaseOrder {
  oi_id?: Id;
  compensate_method: Id;
  compensate_amount: string;
  compensate_count: number;
  return_reason_class2_id?: Id;
  compensate_remark: string;
  imgs: string[];
  channel?: Id;
}

export interface PromiseApplication extends CaseOrder {
  oi_id?: Id;
  /** What was promised, and how many times the price that is worth. */
  compensate_promise_type?: Id;
  compensate_ratio: string;
  return_num: string;
  return_amount?: Figure;
  refund_type: Id;
  return_reason_class2_id?: Id;
  compensate_remark: string;
  imgs: string[];
}

/** A case of any kind that is sent again. */
export interface ChangedCase {
  return_id: Id;
  company_id?: Id;
  business_type?: Id;
  approval_result: 1;
  payment_type: Id;
  apply_reason?: Id;
  remark: string;
  pics: string[];
  /** Of a compensation. */
  amount?: string;
  /** Of returns and exchanges. */
  return_num?: string;
  resend_type?: Id;
  take_type?: Id;
}
