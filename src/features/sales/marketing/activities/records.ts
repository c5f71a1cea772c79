import type { CouponRecord } from '#/features/sales/blocks/coupons/records';
import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';

export interface ActivityGoods {
  /** Names the goods. */
  msg?: string;
  list?: {
    ssu_img?: string;
    ssu_name?: string;
    ssu_format?: string;
    price?: Figure;
    ssu_unit_name?: string;
  }[];
}

/** What a merchant can put into his account, and what he gets for it. */
export interface Recharge {
  money_field?: Id[];
  list?: { rule?: string; coupon?: CouponRecord[] }[];
}

export interface RedPackets {
  activityTime?: string;
  rule?: string[];
  list?: { activityName?: string; activityTime?: string }[];
}
