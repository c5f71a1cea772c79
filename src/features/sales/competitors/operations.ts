import { operation } from '#/shell/sales/operation';
import type { CompetitorHistory, ReportedGoods, ReportedGoodsGroup, ReportReason } from './records';

export const competitorOperations = {
  getSkuReasons: operation<ReportReason[]>(),
  getSkuHistory: operation<CompetitorHistory[]>(),
  /** Takes a mark back. */
  markCompanyCompete: operation(),
  getSkuIdByKeyWord: operation<ReportedGoods[]>(),
  /** Reports goods, which marks the merchant. */
  commitSku: operation(),
  getSkuInfoByCompanyId: operation<ReportedGoodsGroup[]>(),
};
