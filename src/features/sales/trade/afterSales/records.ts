import type { Reason } from '../../blocks/formRows/ReasonRow';
import type { ExchangeItem, Id } from './shared/records';

/** What an application is about: goods of an order, or those of a case that has to be sent again. */
export interface AfterSaleApplyItem extends ExchangeItem {
  // Of goods of an order:
  ssu_id?: Id;
  sku_id?: Id;
  sku_name?: string;
  /** The name of the picture in the store. */
  item_pic?: string;
  /** What has come. */
  real_goods_num?: Id;
  real_goods_amount?: Id;
  ssu?: readonly { price?: Id }[];
}

export interface ReasonAnswer {
  reasons?: Reason[];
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
  allow_return_num?: Id;
  channel?: Id;
  refund_payment_type?: Option[];
  /** What was promised. */
  compensate_promise_type?: Option[];
  /** How many times the price may be paid at most. */
  compensate_max_ratio?: Id;
  /** How goods are exchanged or sent after. */
  resend_type?: Option[];
}

/** What has to be known before an application. */
export interface Notice {
  version?: Id;
  contents?: string;
}
