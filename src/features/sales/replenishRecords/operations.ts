import { operation } from '#/shell/sales/operation';

export type Id = number | string;

/** Goods of one kind and their price. */
interface Goods {
  item_pic?: string;
  sku_name?: string;
}
interface Price {
  price?: Id;
  format?: string;
  num?: Id;
}

/** Goods that a salesperson has bought for a merchant, as a list shows them. */
export interface ReplenishRecord {
  replenishOrderNo: Id;
  /** The order that lacked them. */
  goodsOrderId?: Id;
  accept_time?: string;
  /** 0 until the merchant has paid. */
  payStatus?: number;
  customerPayTotal?: Id;
  oiList?: (Goods & { ssu?: Price })[];
}

export interface ReplenishedLine extends Goods, Price {
  oi_id: Id;
  replenish_info?: { replenishment_weight?: string; customer_pay_total?: Id };
}

export interface ReplenishDetail {
  company_name?: string;
  order_id?: Id;
  order_items?: ReplenishedLine[];
  replenish_order?: {
    /** 1 paid, 0 not yet. */
    pay_status?: number;
    /** What the merchant owes. */
    customer_pay_total?: Id;
    /** What the salesperson has paid. */
    seller_pay_total?: Id;
    replenish_order_no?: Id;
    accept_time_str?: string;
    bank_info?: string;
    remark?: string;
    /** Ids of photos, joined by commas. */
    replenish_images?: string;
  };
}

export const replenishRecordOperations = {
  fetchReplenishDetailList: operation<{ data?: { rows?: ReplenishRecord[] } }>(),
  fetchReplenishDetail: operation<ReplenishDetail>(),
  /** The web page on which the merchant pays. */
  getReplenishCashierScan: operation<{ url?: string }>(),
};
