import type { Id } from '#/platform/navigation';
import type { Figure, Flag } from '#/platform/numbers';
import type { CouponRecord } from '../coupons/records';

/** One of the units that goods are sold in, such as a box of ten. */
export interface GoodsSsu {
  ssu_id?: Id;
  ssu_name?: string;
  /** How much is in it. */
  ssu_fp?: number;
  ssu_unit_name?: string;
  /** The same in words, such as "20L/桶". */
  ssu_format?: string;
  price?: Figure;
  /** Without offers. */
  original_price?: Figure;
  total_price_desc?: string;
  original_price_desc?: string;
  /** Whether the salesperson has chosen it for a report. */
  select?: boolean;
}

/** A goods item of a list. A reported one has the name and the prices of its sale unit itself. */
export interface GoodsSku extends Pick<GoodsSsu, 'ssu_name' | 'total_price_desc' | 'original_price_desc'> {
  sku_id?: Id;
  sku_name?: string;
  sku_img?: string;
  ssu_list?: GoodsSsu[];
  coupons?: { patters?: string[] }[];
  tags?: string[];
  /** 1 when it is among the merchant's favourites. */
  is_sale_recommond?: Flag;
  /** Where it was made one. */
  recommond_source?: string;
}

export interface GoodsCategory {
  category_name_zn?: string;
  /** Its key. */
  category_name_en?: string;
}

/** What a sale unit is offered with. */
export interface UnitOffers {
  promotePrice?: Figure;
  /** A word about the unit. */
  label?: string;
  /** A price that the merchant is sure of: if it falls, he gets so many percent of the difference. */
  baojiagou?: { price?: Figure; breachRate?: Figure };
  /** Only the first one counts. */
  secKillInfo?: FlashSale[];
  coupons?: { patters?: string[] }[];
  couponsFormat?: CouponRecord[];
  activityList?: Activity[];
}

export interface FlashSale {
  /** In words. */
  saleBeginTime?: string;
  secondsKillStartTime?: Figure;
  /** How many a merchant may buy. */
  canBuyNum?: number;
}

export interface Activity {
  tag?: string;
  description?: string;
  promoteType?: Id;
}

/** Goods with what each of their sale units is offered with, by its id. */
export interface OfferedGoods extends GoodsSku {
  marketingInfo?: Record<string, UnitOffers | undefined>;
}
