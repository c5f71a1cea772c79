/** Goods that were reported for a merchant. */
export interface LockPriceRecord {
  ssu_name?: string;
  sku_img?: string;
  total_price_desc?: string;
  original_price_desc?: string;
  coupons?: { patters?: string[] }[];
  tags?: string[];
}

export interface LockPriceStoreEntry {
  company_id?: number | string;
  company_name?: string;
  /** Of his latest report. */
  report_time?: string;
}
