import type { Figure, Flag } from '#/platform/numbers';

/** Takes some money off an order. */
export interface CouponRecord {
  /** What has to be bought for it, and what it is worth. */
  full_value?: Figure;
  sub_value?: Figure;
  name?: string;
  /** The days on which it was sent, and from which to which it can be used. */
  account_date?: string;
  begin_date?: string;
  end_date?: string;
  /** What it is for. */
  desc?: string;
  description?: string;
  /** Where it can be used, in words. */
  plat_form?: string;
  is_new?: Flag;
}

/** What coupons are asked for by. */
export const CouponStatus = { sent: -999, received: 0, used: 1, expired: -1 } as const;
