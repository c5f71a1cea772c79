import type { Id } from '#/platform/navigation';
/** One of the units that goods are sold in. */
export interface SaleUnit {
  ssu_id?: Id;
  original_price?: string | number;
  /** Such as "500g". */
  ssu_format?: string;
}

/** What the poster needs of a goods item. */
export interface PosterGoods {
  sku_name?: string;
  sku_img?: string;
  ssu_list?: SaleUnit[];
  /** Offers by the id of their sale unit. */
  marketingInfo?: Record<string, { promotePrice?: string | number } | undefined>;
}

export interface GoodsShare {
  /** Texts to send along with the poster. */
  poster_share_copywriting_templates?: string[];
  /** Two lines. */
  poster_marketing_slogan?: string[];
  distributor_name?: string;
  distributor_phone?: string;
  /** The address of the mini-program's code. */
  qr_code_url?: string;
}
