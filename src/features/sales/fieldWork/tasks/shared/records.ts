import type { CouponRecord } from '#/features/sales/blocks/coupons/records';
import type { Id } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';

/** A coupon that a task is about. */
export interface TaskCoupon extends CouponRecord {
  /** The last day on which it counts. */
  end_date_day?: string;
}

export interface TaskNote {
  /** Of a call that the telesales asked for. */
  target?: string;
  op_name?: string;
  remark?: string;
  /** Of custom tasks and competitors' offers. */
  detail?: string;
}

/** Something to be done with a merchant. */
export interface TaskRecord {
  id?: Id;
  object_type?: Id;
  object_type_name?: string;
  task_name?: string;
  /** A list of coupons, a note or a text, by the type. */
  task_detail?: string | TaskNote | TaskCoupon[];
  /** 0 open, 1 done. */
  status?: Flag;
  /** What the merchant thinks of a marketing task, in words. */
  pro_sku_selected?: string;
  /** Ticked in the visit under way; added by the app. */
  checked?: boolean;
  /** Of the row that stands for all SKU warnings. */
  complete_num?: number;
  total_num?: number;
  count?: string;
}

/** Goods that the merchant has stopped buying. */
export interface SkuTask {
  id?: Id;
  company_id?: Id;
  /** 0 until somebody has said why. */
  status?: Flag;
  /** The reason, in words. */
  pro_sku_selected?: string;
  pics?: string;
  sku_name?: string;
  sku_format?: string;
}

/** All SKU warnings of a merchant. */
export interface SkuTaskGroup {
  detail?: string;
  type_name?: string;
  complete_num?: number;
  total_num?: number;
  list?: SkuTask[];
}

export interface MerchantTaskAnswer {
  row?: TaskRecord[];
  sku_task?: SkuTaskGroup;
}

/** The tasks of one kind that a merchant has on one day. */
export interface TaskGroupRecord {
  task_type_name?: string;
  task_info?: string;
  /** How many are open. */
  task_undone?: Id;
  /** 1: it's too late for them. */
  overtime?: Flag;
  task_group_type?: string;
  object_type?: Id[];
  object_id?: Id;
  /** 1 today's, 2 earlier ones. */
  list_type?: Id;
}

export interface TaskDay {
  date_key?: string;
  tasks?: TaskGroupRecord[];
}
