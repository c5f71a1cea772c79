/**
 * Goods and activities as the service tells them; every field may be missing, so readers need
 * fallbacks.
 */
export interface DemandGoods {
  sku_id?: number | string;
  sku_name?: string;
  sku_img?: string;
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
