import type { Id } from '#/platform/navigation';
import type { Figure, Flag } from '#/platform/numbers';
import type { GoodsLine, ReplenishInfo } from '#/ui/sales/cards/SalesOrder/goodsLine';

/** How something that was missing is sent after. */
export interface ReplenishOrderInfo extends ReplenishInfo {
  status_desc?: string;
  replenishOrderNo?: string;
  originOrderId?: Id;
  customerId?: Id;
  customerName?: string;
  ssuName?: string;
  replenishmentWeight?: Figure;
  driverName?: string;
  driverPhone?: string;
  /** The service spells it so. */
  creatTime?: string;
  /** The address of the picture. */
  pic?: string;
}

/** One kind of goods in an order. */
export interface OrderLine extends GoodsLine {
  /** Of the line. */
  oi_id?: Id;
  ssu_id?: Id;
  sku_id?: Id;
  sku_name?: string;
  /** The name of the picture in the store. */
  item_pic?: string;
  price_unit?: string;
  /** What was ordered. */
  sku_total_num?: Figure;
  sku_total?: Figure;
  /** What has come. */
  real_goods_num?: Figure;
  real_goods_amount?: Figure;
  /** What is wrong with it. */
  quality_problem_label?: string;
  replenish_order_info?: ReplenishOrderInfo;
}

/** An order of a merchant. */
export interface OrderInfo {
  order_id?: Id;
  /** 1: the merchant still has to confirm it; from 3 on it is on its way. */
  order_status?: Id;
  crm_order_status?: { show_name?: string };
  /** 1: the price was guaranteed before. */
  is_lock_goods?: Flag;
  order_item?: OrderLine[];
  goods_amount?: Figure;
  order_total_price?: Figure;
  pay_info?: { pay_channel_name?: string; pay_amount?: Figure }[];
  payment_type_status?: Id;

  status?: string;
  company_name?: string;
  company_id?: Id;
  showName?: string;
  address?: string;
  payment_type?: string;
  c_t?: string;
  pay_time?: string;
  delivery_time?: string;
  u_t?: string;
  delivery_type_name?: string;

  show_supplier?: Flag | boolean;
  is_replenish_open?: Flag;
  is_order_receive_goods?: Flag;
}
