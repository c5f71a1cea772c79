import type { GoodsCategory, GoodsSku, GoodsSsu } from '#/features/sales/blocks/goods/records';
import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { CategoryGoods, GoodsDetail, PurchasePoint } from './records';

/** The page itself shows that it loads. */
const part = { loading: false };

export const goodsRecommendOperations = {
  getRecommondLv1Menu: operation<GoodsCategory[]>(part),
  getRecommondListByCategoryV2: operation<CategoryGoods>(part),
  /** The merchant's favourites, and how many there are. */
  getSkuRecommondList: operation<{ list?: GoodsSku[]; count?: number }>(part),
  addSkuRecommond: operation(),
  removeSkuRecommond: operation(),
  searchRecommed: operation<GoodsSku[]>(part),
  getSkuDetail: operation<GoodsDetail>(part),
  getSkuStat: operation<PurchasePoint[]>(part),
  /** Goods whose price can be guaranteed to a merchant. */
  searchLockPriceSku: operation<GoodsSku[]>(part),
  lockPriceReport: operation<unknown, { company_id: Id; data_list: GoodsSsu[] }>({ once: true }),
};
