import type { CouponRecord } from '#/features/sales/blocks/coupons/records';
import type { GoodsSku, GoodsSsu } from '#/features/sales/blocks/goods/records';
import type { Id } from '#/platform/navigation';

/** The goods of a category, in the categories below it. */
export interface CategoryGoods {
  recommond_list?: GoodsSection[];
  /** A picture above them, and the web page that it leads to. */
  title_image_url?: string;
  category_image_url?: string;
}

export interface GoodsSection {
  category_name_zn?: string;
  sku_list?: GoodsSku[];
}

/** What a sale unit is offered with. */
export interface UnitOffers {
  promotePrice?: string | number;
  /** A word about the unit. */
  label?: string;
  /** A price that the merchant is sure of: if it falls, he gets so many percent of the difference. */
  baojiagou?: { price?: string | number; breachRate?: string | number };
  /** Only the first one counts. */
  secKillInfo?: FlashSale[];
  coupons?: { patters?: string[] }[];
  couponsFormat?: CouponRecord[];
  activityList?: Activity[];
}

export interface FlashSale {
  /** In words. */
  saleBeginTime?: string;
  secondsKillStartTime?: string | number;
  /** How many a merchant may buy. */
  canBuyNum?: number;
}

export interface Activity {
  tag?: string;
  description?: string;
  promoteType?: Id;
}

export interface DetailUnit extends GoodsSsu {
  /** Such as "20L/桶". */
  ssu_format?: string;
  original_price?: string | number;
  /** 2: sold out. */
  stock_flag?: Id;
}

export interface GoodsDetail extends GoodsSku {
  ssu_list?: DetailUnit[];
  /** 1: it can be sent as a card of the shop's mini-program, as a poster. */
  share_card_switch?: Id;
  share_poster_switch?: Id;
  /** 1 shows the button. */
  button_config?: { is_favorite?: Id; goods_feedback?: Id; is_show_adjust?: Id };
  /** By the ids of the sale units. */
  marketingInfo?: Record<string, UnitOffers | undefined>;
  detail?: {
    /** Names of pictures, with "|" between them. */
    loop_pics?: string;
    detail_pics?: string;
    /** How long the goods keep. */
    expire_days?: string | number;
    all_attrs?: { type_name?: string; attr_name?: string }[];
  };
  coreAttrList?: { attrType?: string; attrValue?: string }[];
}

/** What a merchant bought of the goods on one day. */
export interface PurchasePoint {
  date_key?: string | number;
  sku_nums?: string | number;
  sku_amount?: string | number;
}
