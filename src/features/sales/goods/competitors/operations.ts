import { operation } from '#/shell/sales/operation';
import type {
  CompeteHistoryRecord,
  ReportedGoodsGroup,
  ReportedGoodsRecord,
  ReportReasonRecord,
} from './records';

export const competitorOperations = {
  getSkuReasons: operation<ReportReasonRecord[]>(),
  getSkuHistory: operation<CompeteHistoryRecord[]>(),
  /** Takes a mark back. */
  markCompanyCompete: operation(),
  getSkuIdByKeyWord: operation<ReportedGoodsRecord[]>(),
  /** Reports goods, which marks the merchant. */
  commitSku: operation(),
  getSkuInfoByCompanyId: operation<ReportedGoodsGroup[]>(),
};
