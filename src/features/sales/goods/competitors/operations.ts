import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type {
  CompeteHistoryRecord,
  ReportedGoodsGroup,
  ReportedGoodsRecord,
  ReportReasonRecord,
} from './records';

export const competitorOperations = {
  getSkuReasons: operation<ReportReasonRecord[], void>(),
  getSkuHistory: operation<CompeteHistoryRecord[], { company_id: Id }>(),
  /** Takes a mark back. */
  markCompanyCompete: operation<
    unknown,
    {
      company_id: Id;
      compete_type: 1;
      mark_flag: 0;
      mark_type: 1;
      system_key: 'CRM';
      op_id?: Id;
      op_name?: string;
    }
  >({ once: ['company_id'] }),
  getSkuIdByKeyWord: operation<ReportedGoodsRecord[], { keyword: string; company_id: Id }>(),
  /** Reports goods, which marks the merchant. */
  commitSku: operation<
    unknown,
    {
      company_id: Id;
      mark_flag: 1;
      submit_reason: string;
      submit_desc: string;
      sku_ids: string;
    }
  >({ once: ['company_id', 'sku_ids'] }),
  getSkuInfoByCompanyId: operation<ReportedGoodsGroup[], { company_id?: Id; compete_company_type?: Id }>(),
};
