export interface DemandGoods {
  sku_id?: number | string;
  sku_name?: string;
  sku_img?: string;
}

export interface CouponRecord {
  /** What has to be bought for it, and what it is worth. */
  full_value?: number | string;
  sub_value?: number | string;
  name?: string;
  end_date?: string;
  /** Where it can be used, in words. */
  plat_form?: string;
  is_new?: number | string;
}

export interface ActivityRecord {
  activityType?: number | string;
  activityTag?: string;
  activityTagColor?: string;
  activityName?: string;
  activityStartTime?: string;
  activityEndTime?: string;
  rule?: string;
}
