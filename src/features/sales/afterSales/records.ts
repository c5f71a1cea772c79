import type { Reason } from '../blocks/formRows/ReasonRow';

type Id = number | string;

/** What an application is about: goods of an order, or those of a case that has to be sent again. */
export interface AfterSaleApplyItem {
  order_id?: Id;
  company_id?: Id;
  /** Of the line in the order. */
  oi_id?: Id;
  tags?: { name: string; color?: string }[];

  // Of goods of an order:
  ssu_id?: Id;
  sku_id?: Id;
  sku_name?: string;
  /** The name of the picture in the store. */
  item_pic?: string;
  /** What has come. */
  real_goods_num?: Id;
  real_goods_amount?: Id;
  price_unit?: string;
  ssu?: { price?: Id }[];

  // Of a case:
  return_id?: Id;
  business_type?: Id;
  name?: string;
  pic?: string;
  format?: string;
}

export interface ReasonAnswer {
  reasons?: Reason[];
}

export interface PaymentAnswer {
  return_pay_way?: { name: string; value: Id; isAvailable?: Id }[];
  isWhiteBarPay?: boolean | Id;
}
