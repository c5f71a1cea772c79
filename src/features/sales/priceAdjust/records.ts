type Id = number | string;

/** A salesperson asks for another price of goods for a merchant. The service has put all figures into words. */
export interface PriceRequest {
  id: Id;
  /** "0" waits for a manager. */
  adjust_status?: string;
  apply_time?: string;
  apply_name?: string;
  company_id?: Id;
  company_name?: string;
  company_class?: string;
  company_adjust_desc?: string;
  sku_img?: string;
  sku_name?: string;
  /** The prices asked for: of a unit, of a package. */
  apply_price_desc?: string;
  apply_total_price_desc?: string;
  apply_count_desc?: string;
  /** The same as they are now. */
  original_price_desc?: string;
  total_price_desc?: string;
  bonus?: string;
  reason?: string;
  /** What the goods cost elsewhere, with photos that prove it. */
  market_price?: string | number;
  img_urls?: string[];
  refuse_reason?: string;
  bd_today_adjust_desc?: string;
  funds_pool_desc?: string;
}

export const OPEN = '0';

const states: Record<string, { text: string; color: string }> = {
  [OPEN]: { text: '待审核', color: '#3072F6' },
  1: { text: '已通过', color: '#CCCCCC' },
  2: { text: '未通过', color: '#FD615B' },
  3: { text: '已失效', color: '#FD615B' },
};

/** How far a request has come. */
export const stateOf = ({ adjust_status = '' }: PriceRequest) =>
  states[adjust_status] ?? { text: states[2].text, color: '#999999' };

/** The goods with the prices asked for, as their card shows them. */
export const goodsOf = (request: PriceRequest) => ({
  image: request.sku_img,
  name: request.sku_name,
  packagePrice: request.apply_total_price_desc,
  unitPrice: request.apply_price_desc,
  count: request.apply_count_desc,
});

/** What is explained about a page, as the service stores it. */
export interface Rules {
  title?: string;
  descs?: string[];
}

export interface Organisation {
  id: Id;
  name?: string;
  /** 1: its members are salespeople, 0: further organisations. */
  is_leaf?: number;
}
