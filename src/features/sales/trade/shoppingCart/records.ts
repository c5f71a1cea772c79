/** A merchant with goods in his cart. */
export interface CartMerchant {
  company_id: number;
  company_name?: string;
  /** How many different goods they are. */
  cart_ssu_num?: number;
}

/** Goods that a merchant has put into his cart. */
export interface CartGoods {
  ssu_img?: string;
  ssu_name?: string;
  format?: string;
  price?: number;
  /** How many of them. */
  ssu_num?: number;
}

export interface Cart {
  ssu_info?: CartGoods[];
  company_phone?: string;
}
