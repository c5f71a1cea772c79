import type { Id } from '#/platform/navigation';
import type { Flag } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type { AreaGoods, AreaRequest, Entry, SaleArea } from './records';

/** What is asked for a sale unit. */
interface SkuPrice {
  sku_id?: Id;
  ssu_id?: Id;
  apply_price: string;
  apply_count?: number;
  img_urls?: string[];
}

export const areaPricesOperations = {
  getDistrictPirceAdjustAreas: operation<SaleArea[]>(),
  distGetAdjustList: operation<Entry<AreaRequest>[]>(),
  distGetAdjustDetail: operation<Entry<AreaRequest>[]>(),
  distGetSkuRecommend: operation<Entry<AreaGoods>[]>(),
  distSearchSku: operation<Entry<AreaGoods>[]>(),
  /** Answers a text for higher prices, which hold at once. */
  distAdjustPrice: operation<string, SaleArea & { adjust_type: number; sku_list: Record<string, SkuPrice> }>({
    once: true,
  }),
  distGetTextConfig: operation<Record<string, string | undefined>>(),
  /** With `need_picture` 1 lower prices are only granted with photos. */
  distGetEditConfit: operation<{ need_picture?: Flag }>(),
};
