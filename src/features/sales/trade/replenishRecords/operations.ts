import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type { ReplenishOrderInfo } from '../orders/shared/records';

/** Goods of one kind and their price. */
interface Goods {
  item_pic?: string;
  sku_name?: string;
}
interface Price {
  price?: Figure;
  format?: string;
  num?: Figure;
}

/** Goods that a salesperson has bought for a merchant, as a list shows them. */
export interface ReplenishRecord {
  replenishOrderNo: Id;
  /** The order that lacked them. */
  goodsOrderId?: Id;
  accept_time?: string;
  /** 0 until the merchant has paid. */
  payStatus?: number;
  customerPayTotal?: Figure;
  oiList?: (Goods & { ssu?: Price })[];
}

export interface ReplenishedLine extends Goods, Price {
  oi_id: Id;
  replenish_info?: { replenishment_weight?: string; customer_pay_total?: Figure };
}

export interface ReplenishDetail {
  company_name?: string;
  order_id?: Id;
  order_items?: ReplenishedLine[];
  replenish_order?: {
    /** 1 paid, 0 not yet. */
    pay_status?: number;
    /** What the merchant owes. */
    customer_pay_total?: Figure;
    /** What the salesperson has paid. */
    seller_pay_total?: Figure;
    replenish_order_no?: Id;
    accept_time_str?: string;
    bank_info?: string;
    remark?: string;
    /** Ids of photos, joined by commas. */
    replenish_images?: string;
  };
}

/** Goods of an order that a salesperson can buy for the merchant. */
export interface ReplenishOrderLine extends Goods {
  oi_id: Id;
  ssu?: Price[];
  /** What was ordered, in the unit that is paid for, and for how much. */
  sku_total_num?: Figure;
  price_unit?: string;
  sku_total?: Figure;
  oi_price_for_replenish?: { origin_price?: Figure; omc_order_id?: Id; omc_order_item_id?: Id };
}

interface ReplenishClaim {
  order_id: Id;
  company_id: Id;
  remark: string;
  images: string[];
  order_item_list: {
    oi_id: Id;
    sku_name?: string;
    omc_order_id?: Id;
    omc_order_item_id?: Id;
    origin_price?: Figure;
    weight: number;
    /** What the salesperson has paid for one unit. */
    saler_price: number;
  }[];
}

export const replenishRecordOperations = {
  /** How goods that an order lacked are sent after. */
  getOrderItemsReplenishInfo: operation<ReplenishOrderInfo[], { company_id: Id; order_id: Id }>(),
  fetchReplenishOrderDetailList: operation<
    { order_item?: ReplenishOrderLine[] },
    { company_id: Id; order_id: Id }
  >(),
  /** Gives the web page on which the merchant pays. */
  submitReplenishApply: operation<{ url?: string; replenish_order_id?: Id }, ReplenishClaim>({
    once: ['order_id', 'oi_id'],
  }),

  fetchReplenishDetailList: operation<
    { data?: { rows?: ReplenishRecord[] } },
    { company_id: Id; page: number }
  >(),
  fetchReplenishDetail: operation<
    ReplenishDetail,
    { company_id: Id; order_id: Id; replenish_order_no: Id }
  >(),
  /** The web page on which the merchant pays. */
  getReplenishCashierScan: operation<
    { url?: string },
    {
      replenish_order_id?: Id;
      company_id: Id;
      pay_amount?: Figure;
      order_amount?: Figure;
    }
  >(),
};
