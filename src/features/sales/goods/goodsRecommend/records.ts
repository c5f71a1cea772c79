import type { GoodsSku, GoodsSsu, OfferedGoods } from '#/features/sales/blocks/goods/records';
import type { Id } from '#/platform/navigation';
import type { Figure, Flag } from '#/platform/numbers';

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

export interface DetailUnit extends GoodsSsu {
  /** 2: sold out. */
  stock_flag?: Id;
}

export interface GoodsDetail extends OfferedGoods {
  ssu_list?: DetailUnit[];
  /** 1: it can be sent as a card of the shop's mini-program, as a poster. */
  share_card_switch?: Id;
  share_poster_switch?: Id;
  /** 1 shows the button. */
  button_config?: { is_favorite?: Flag; goods_feedback?: Flag; is_show_adjust?: Flag };
  detail?: {
    /** Names of pictures, with "|" between them. */
    loop_pics?: string;
    detail_pics?: string;
    /** How long the goods keep. */
    expire_days?: Figure;
    all_attrs?: { type_name?: string; attr_name?: string }[];
  };
  coreAttrList?: { attrType?: string; attrValue?: string }[];
}

/** Goods that were recommended to a merchant together. Times are in seconds. */
export interface Recommendation {
  id?: Id;
  recommond_time?: number;
  /** When the merchant has looked at them. */
  look_time?: number;
  sku_list?: GoodsSku[];
}

/** What a merchant bought of the goods on one day. */
export interface PurchasePoint {
  date_key?: string | number;
  sku_nums?: Figure;
  sku_amount?: Figure;
}
