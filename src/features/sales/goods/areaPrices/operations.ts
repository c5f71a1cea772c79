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

/** A request for goods in an area takes all that the service tells of it. */
interface AreaSearch extends SaleArea {
  keywords: string;
  limit: number;
  offset: number;
}

export const areaPricesOperations = {
  getDistrictPirceAdjustAreas: operation<SaleArea[], void>(),
  /** The first `page` is 0, the next one 2. With `adjust_type` 0 all kinds count. */
  distGetAdjustList: operation<
    Entry<AreaRequest>[],
    Pick<SaleArea, 'area_id' | 'city_id'> & { adjust_type: number; page: number; pagesize: number }
  >(),
  distGetAdjustDetail: operation<Entry<AreaRequest>[], { id?: Id }>(),
  distGetSkuRecommend: operation<Entry<AreaGoods>[], SaleArea>(),
  distSearchSku: operation<Entry<AreaGoods>[], AreaSearch>(),
  /** Answers a text for higher prices, which hold at once. */
  distAdjustPrice: operation<string, SaleArea & { adjust_type: number; sku_list: Record<string, SkuPrice> }>({
    once: ['area_id', 'sku_id', 'ssu_id'],
  }),
  distGetTextConfig: operation<Record<string, string | undefined>, { tool_item_key: string[] }>(),
  /** With `need_picture` 1 lower prices are only granted with photos. */
  distGetEditConfit: operation<{ need_picture?: Flag }, void>(),
};
