import type { GoodsCategory, GoodsSku, GoodsSsu } from '#/features/sales/blocks/goods/records';
import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { CategoryGoods, GoodsDetail, PurchasePoint, Recommendation } from './records';

/** The merchant for whom goods are looked at. */
interface ForMerchant {
  company_id: Id;
}

interface PageOf extends ForMerchant {
  limit: number;
  offset: number;
}

/** Goods can be looked at without a merchant. */
interface SkuOf extends Partial<ForMerchant> {
  sku_id?: Id;
}

interface Category extends ForMerchant {
  top_category_name_en?: string;
}

/** The page itself shows that it loads. */
const part = { loading: false };

export const goodsRecommendOperations = {
  getRecommondLv1Menu: operation<GoodsCategory[], Category>(part),
  getRecommondListByCategoryV2: operation<CategoryGoods, Category & { lv1_category_name_en?: string }>(part),
  /** The merchant's favourites, and how many there are. */
  getSkuRecommondList: operation<{ list?: GoodsSku[]; count?: number }, PageOf>(part),
  /** `source` tells where the goods were found. */
  addSkuRecommond: operation<unknown, ForMerchant & { sku_id?: Id; source: string }>(),
  removeSkuRecommond: operation<unknown, ForMerchant & { sku_ids: (Id | undefined)[] }>(),
  getRecommondHistory: operation<Recommendation[], PageOf>(part),
  /** Marks a single sale unit as a favourite of the merchant. */
  addSSURecommend: operation<unknown, ForMerchant & { ssu_id: Id; source: string }>(),
  removeSSURecommend: operation<unknown, ForMerchant & { ssu_ids: Id[] }>(),
  /** The best of a category, whatever they are recommended by. */
  getMergeRecommond: operation<
    GoodsSku[],
    ForMerchant & { category_group: Id; category_name_en: string; limit: number }
  >(part),
  searchRecommed: operation<GoodsSku[], PageOf & { keywords: string }>(part),
  getSkuDetail: operation<GoodsDetail, SkuOf>(part),
  getSkuStat: operation<PurchasePoint[], SkuOf>(part),
  /** Goods whose price can be guaranteed to a merchant. */
  searchLockPriceSku: operation<GoodsSku[], PageOf & { keywords: string }>(part),
  lockPriceReport: operation<unknown, ForMerchant & { data_list: GoodsSsu[] }>({
    once: ['company_id', 'ssu_id'],
  }),
};
