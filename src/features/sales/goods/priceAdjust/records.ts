import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import { colors } from '#/ui/common/theme/colors';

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
  market_price?: Figure;
  img_urls?: string[];
  refuse_reason?: string;
  bd_today_adjust_desc?: string;
  funds_pool_desc?: string;
}

/** A sale unit, with what the merchant pays for it. */
export interface MerchantUnit {
  ssu_id?: Id;
  sku_id?: Id;
  ssu_name?: string;
  sku_img?: string;
  /** What its price is for, such as a pound, and how many of them it holds. */
  ssu_unit_name?: string;
  ssu_fp?: number;
  original_price?: Figure;
  /** What salespeople may raise the price to. */
  price_upper_limit?: Figure;
  original_price_desc?: string;
  total_price_desc?: string;
  /** A word about its sales. */
  order_buy?: string;
}

export interface MerchantGoods {
  sku_id?: Id;
  sku_name?: string;
  sku_img?: string;
  /** Of all its units, in words. */
  price_range?: string;
  ssu_list?: MerchantUnit[];
  /** What the merchant needs them for. */
  crm_need_info?: { need_name: string }[];
}

/** A request of a merchant's history, from which the same can be asked for again. */
export interface PastRequest extends PriceRequest, Omit<MerchantUnit, keyof PriceRequest> {
  /** 1 higher, 2 lower. */
  adjust_type?: Id;
  apply_price?: Figure;
}

/** What salespeople can still spend on lower prices for a merchant. */
export interface FundPool {
  idle_funds?: Figure;
  total_funds?: Figure;
  company_today_adjust_times?: Figure;
  company_month_adjust_times?: Figure;
  company_name?: string;
  company_class?: string;
}

export const OPEN = '0';

const states: Record<string, { text: string; color: string }> = {
  [OPEN]: { text: '待审核', color: colors.blue },
  1: { text: '已通过', color: colors.darkGrey },
  2: { text: '未通过', color: colors.red },
  3: { text: '已失效', color: colors.red },
};

/** How far a request has come. */
export const stateOf = ({ adjust_status = '' }: PriceRequest) =>
  states[adjust_status] ?? { text: states[2].text, color: colors.grey };

/** The goods with the prices asked for, as their card shows them. */
export const goodsOf = (request: PriceRequest) => ({
  image: request.sku_img,
  name: request.sku_name,
  packagePrice: request.apply_total_price_desc,
  unitPrice: request.apply_price_desc,
  count: request.apply_count_desc,
});

export interface Organisation {
  id: Id;
  name?: string;
  /** 1: its members are salespeople, 0: further organisations. */
  is_leaf?: number;
}
