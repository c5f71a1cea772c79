import { operation } from '#/shell/sales/operation';
import type { Organisation, PriceRequest } from './records';

export const priceAdjustOperations = {
  getAdjustListV2: operation<PriceRequest[]>(),
  getAdjustDetail: operation<PriceRequest>(),
  adjustPriceReview: operation(),
  /** Texts by the keys that were asked for. */
  getTextConfig: operation<Record<string, string | undefined>>(),
  getOrgInfoByParentId: operation<Organisation[]>(),
  /** The salespeople of an organisation. */
  getSaleInfos: operation<{ position_id: number | string; user_name?: string }[]>(),
};
