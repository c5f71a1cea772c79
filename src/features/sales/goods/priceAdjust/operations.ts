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

/** What narrows the requests down stays away otherwise. */
interface RequestFilter {
  company_id?: Id;
  status?: number;
  org_id?: Id;
  position_id?: Id;
  /** Days as "YYYYMMDD". */
  start_date?: string;
  end_date?: string;
}

interface PageOf {
  limit: number;
  offset: number;
}

interface OfMerchant {
  company_id: Id;
}

interface RaisedPrice {
  sku_id?: Id;
  ssu_id?: Id;
  original_price: number;
  apply_price: string;
}

export const priceAdjustOperations = {
  getAdjustListV2: operation<PriceRequest[], RequestFilter & PageOf>(),
  getAdjustDetail: operation<PriceRequest, { id: Id }>(),
  adjustPriceReview: operation<unknown, { id: Id; status: number }>({ once: ['id'] }),
  /** Texts by the keys that were asked for. */
  getTextConfig: operation<Record<string, string | undefined>, { tool_item_key: string[] }>(),
  getOrgInfoByParentId: operation<Organisation[], { parent_id: Id }>(),
  /** The salespeople of an organisation. */
  getSaleInfos: operation<{ position_id: Id; user_name?: string }[], { org_id: Id }>(),

  adjustPriceHome: operation<FundPool, OfMerchant>(),
  /** With `filter` 1 only those for higher prices, with 2 those for lower ones. */
  getAdjustList: operation<PastRequest[], OfMerchant & PageOf & { filter?: number }>(),
  /** Whether another price was ever asked for. */
  hasAdjustHistory: operation<boolean, OfMerchant>(),
  /** Goods whose price may be raised. With `is_show` 1 they are offered to salespeople. */
  getSkuRecommend: operation<{ is_show?: Flag; sku_list?: MerchantGoods[] }, OfMerchant>(),
  searchSku: operation<{ sku_list?: MerchantGoods[] }, OfMerchant & PageOf & { keywords: string }>(),
  batchSsu: operation<MerchantUnit[], OfMerchant>(),
  /** Raises prices at once, and answers how that went. */
  batchAdjust: operation<string, OfMerchant & { s_id: RaisedPrice[] }>({ once: ['company_id', 'ssu_id'] }),
  /** Asks a manager for a lower price. */
  adjustPrice: operation<unknown, PriceApplication>({ once: ['company_id', 'ssu_id'] }),
};
