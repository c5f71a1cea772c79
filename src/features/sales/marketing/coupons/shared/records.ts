import type { CouponRecord } from '#/features/sales/blocks/coupons/records';
import type { Id } from '#/platform/navigation';

export interface CouponEntry {
  coupon_info?: CouponRecord;
}

/** What makes goods cheaper for a while. */
export interface ActivityRecord {
  activityId?: Id;
  activityType?: number | string;
  activityTag?: string;
  activityTagColor?: string;
  activityName?: string;
  activityStartTime?: string;
  activityEndTime?: string;
  rule?: string;
  /** The coupons that it gives. */
  cont?: { coupon?: CouponRecord[] };
}
