import type { CouponRecord } from '#/features/sales/blocks/coupons/records';
import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';

/** A part of the venue. It only shows while it is open. */
export interface Scene<Row = unknown> {
  is_open?: boolean;
  title?: string;
  /** Which activities of the merchant tell more of it. */
  activity_type?: Id;
  list?: Row[];
  tip_list?: string[];
  tip_name?: string;
}

export interface VenueGoods {
  sku_id?: Id;
  ssu_img?: string;
  ssu_name?: string;
  ssu_format?: string;
  original_price_desc?: string;
  total_price_desc?: string;
  tags?: string[];
  extra_info?: { sale_price?: Figure };
}

/** Coupons that a merchant buys together. */
export interface MemberPack {
  activityId?: Id;
  name?: string;
  subtitle?: string;
  sellPrice?: Figure;
  originPrice?: Figure;
  couponNum?: number;
}

export interface PackCoupon {
  faceValue?: string;
  threshold?: string;
  typeName?: string;
  terminalLimit?: string;
  validDate?: string;
  couponNum?: number;
  detail?: string;
}

export interface PackDetail {
  name?: string;
  limit?: string;
  activityTime?: string;
  list?: PackCoupon[];
}

/** A stage of what a merchant is rewarded for. Services tell in two fields how far he has come. */
export interface TaskStage {
  desc?: string;
  /** 1 while it runs. */
  status?: Id;
  statusDesc?: string;
  activityTime?: string;
  reward?: string;
  reward_info?: (CouponRecord & { date_tip?: { value?: string } })[];
  goods_desc?: string;
  progressDesc?: string;
  targetValue?: Figure;
  curValue?: Figure;
  value?: Id;
}

export interface MemberTask {
  stage_list?: TaskStage[];
}

export interface Venue {
  scene_lock_price?: Scene<VenueGoods>;
  scene_market_activity?: Scene<VenueGoods>;
  scene_coupon?: Scene<CouponRecord>;
  scene_vip?: Scene<MemberPack>;
  scene_vip_task?: Scene<MemberTask>;
  scene_brand_activity?: Scene;
}

/** How far a stage has come, in percent: 0 without a target. */
export function progressOf({ curValue, value, targetValue }: TaskStage) {
  const [reached, target] = [curValue ?? value, targetValue].map(amount =>
    Number.parseInt(String(amount), 10),
  );
  return target > 0 && reached > 0 ? Math.min((100 * reached) / target, 100) : 0;
}
