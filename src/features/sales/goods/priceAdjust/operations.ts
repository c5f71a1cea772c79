import type { Id } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type {
  FundPool,
  MerchantGoods,
  MerchantUnit,
  Organisation,
  PastRequest,
  PriceRequest,
} from './records';

/** Asks for a lower price, and says why. */
interface PriceApplication {
  company_id?: Id;
  sku_id?: Id;
  ssu_id?: Id;
  apply_price: string;
  original_price: number;
  apply_count: string;
  /** What the goods cost elsewhere, and where. */
  market_price: string;
  channel: number;
  other_channel?: string;
  reason: string;
  img_urls: string[];
}

interface RaisedPrice {
  sku_id?: Id;
  ssu_id?: Id;
  original_price: number;
  apply_price: string;
}

export const priceAdjustOperations = {
  getAdjustListV2: operation<PriceRequest[]>(),
  getAdjustDetail: operation<PriceRequest>(),
  adjustPriceReview: operation<unknown, { id: Id; status: number }>({ once: true }),
  /** Texts by the keys that were asked for. */
  getTextConfig: operation<Record<string, string | undefined>>(),
  getOrgInfoByParentId: operation<Organisation[]>(),
  /** The salespeople of an organisation. */
  getSaleInfos: operation<{ position_id: Id; user_name?: string }[]>(),

  adjustPriceHome: operation<FundPool>(),
  getAdjustList: operation<PastRequest[]>(),
  /** Goods whose price may be raised. With `is_show` 1 they are offered to salespeople. */
  getSkuRecommend: operation<{ is_show?: Flag; sku_list?: MerchantGoods[] }>(),
  searchSku: operation<{ sku_list?: MerchantGoods[] }>(),
  batchSsu: operation<MerchantUnit[]>(),
  /** Raises prices at once, and answers how that went. */
  batchAdjust: operation<string, { company_id: Id; s_id: RaisedPrice[] }>({ once: true }),
  /** Asks a manager for a lower price. */
  adjustPrice: operation<unknown, PriceApplication>({ once: true }),
};
