import type { CouponRecord } from '#/features/sales/blocks/coupons/records';
import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';

/** Coupons that a merchant got in place of money. */
export type GivenCoupons = readonly { coupon_info?: CouponRecord }[];

/** Goods that a merchant sends back. */
export interface ReturnedGoods {
  /** The address of the picture. */
  img?: string;
  name?: string;
  order_id?: Id;
  /** How much of them, by which unit, and for how much. */
  received_num?: Figure;
  format?: string;
  receive_amount?: Figure;

  // What the merchant has said about them:
  return_id?: Id;
  apply_time_str?: string;
  apply_reason?: string;
  return_num?: Figure;
  price_unit?: string;
  company_remark?: string;
  /** Addresses of photos. */
  imgs?: string[];

  // What the driver has made of it:
  apply_amount?: Figure;
  distribute_num?: Figure;
}

/** Boxes and the like that go back with the goods. */
export interface ReturnedPacking {
  name?: string;
  received_num?: Figure;
  distribute_num?: Figure;
  price_unit?: string;
  receive_amount?: Figure;
  real_amount?: Figure;
}

export interface ApprovalStep {
  status_str?: string;
  description?: string;
  apply_time_str?: string;
}

export interface ReturnRecord {
  status_text?: string;
  status_msg?: string;
  /** Who has asked for it. */
  user_role_str?: string;
  real_amount?: Figure;
  /** 1: the driver has changed the order when he fetched the goods. */
  is_siji_alter?: unknown;
  driver_no?: Id;
  driver_name?: string;
  driver_phone?: string;
  payment_type_str?: string;
  coupon_info?: GivenCoupons;
  company_name?: string;
  company_id?: Id;
  company_phone?: string;
  /** Bought on credit. */
  isWhiteBarPay?: boolean;
}

export interface ReturnInfo {
  return?: ReturnRecord;
  items?: ReturnedGoods[];
  packing?: ReturnedPacking[];
  /** The current step comes first. */
  approvals?: ApprovalStep[];
}

/** What a merchant got, and how far that is. */
interface Outcome {
  status_text?: string;
  status_msg?: string;
  type_name?: string;
  coupon_info?: GivenCoupons;
}

export interface Compensation {
  id?: Id;
  c_t_str?: string;
  /** 1: the customer service, 2: the driver, 3: the salesperson has started it. */
  comp_from?: Id;
  type_name?: string;
  reason_name?: string;
  /** 3: goods in place of money. */
  type?: Id;
  remark?: string;
}

/** For one kind of goods in an order. */
export interface GoodsCompensation extends Compensation {
  company_name?: string;
  company_id?: Id;
  company_phone?: string;
  /** What had been promised. */
  compensate_promise_type_name?: string;
  item?: Outcome & {
    order_id?: Id;
    comp_amount?: Figure;
    amount?: Figure;
    real_compensate_num?: Figure;
    sku_price_unit?: string;
  };
}

export interface OrderCompensation extends Compensation, Outcome {
  total_compensate_real_amount?: Figure;
  order_info?: {
    id?: Id;
    c_t_str?: string;
    /** Addresses of its goods' pictures. */
    pics?: string[];
    real_compensate_num?: Figure;
    sku_price_unit?: string;
    total_compensate_real_amount?: Figure;
  };
}
