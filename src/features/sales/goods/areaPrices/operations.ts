import { operation } from '#/shell/sales/operation';
import type { AreaGoods, AreaRequest, Entry, SaleArea } from './records';

export const areaPricesOperations = {
  getDistrictPirceAdjustAreas: operation<SaleArea[]>(),
  distGetAdjustList: operation<Entry<AreaRequest>[]>(),
  distGetAdjustDetail: operation<Entry<AreaRequest>[]>(),
  distGetSkuRecommend: operation<Entry<AreaGoods>[]>(),
  distSearchSku: operation<Entry<AreaGoods>[]>(),
  /** Answers a text for higher prices, which hold at once. */
  distAdjustPrice: operation<string>(),
  distGetTextConfig: operation<Record<string, string | undefined>>(),
  /** With `need_picture` 1 lower prices are only granted with photos. */
  distGetEditConfit: operation<{ need_picture?: number | string }>(),
};
