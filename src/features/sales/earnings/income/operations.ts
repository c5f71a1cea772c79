import type { Id, PageParams } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type { Point } from '#/shell/sales/position';
import type { SalesFilterData, SalesFilterResult } from '#/ui/sales/Filter';
import type {
  AnalysedMerchant,
  Bonus,
  CategoryCell,
  IncomeRecord,
  MerchantPoints,
  Notice,
  PointMerchants,
  PointRecords,
} from './records';
import { incomeInfoOperations } from './shared/operations';

interface Page {
  page_num: number;
  page_size: number;
}

type Filter = SalesFilterResult['handledSelect'];

/** What narrows down the merchants with their figures. */
export interface AnalysisQuery {
  filter?: Filter;
  company_id?: Id;
  company_name?: string;
}

export const incomeOperations = {
  /** The tabs of the income centre. */
  getProfitHomeTabConfig: operation<{ page?: string }[], void>(),
  ...incomeInfoOperations,
  setProfitDocumentStatus: operation<unknown, { status: number }>(),
  /** All notices, or the one with the `notice_id`. */
  getProfitNotice: operation<Notice | Notice[], { notice_id?: Id }>(),
  /** What lists can be narrowed down to: months or filter menus, by `query_type`. */
  getProfitEnum: operation<string[] | SalesFilterData, { query_type: string }>({ loading: false }),
  getProfitIncomeHistory: operation<
    { total_income?: Figure; income_list?: IncomeRecord[] },
    { income_date?: string }
  >(),
  /** Takes back what the link that leads here says. */
  getProfitActivityDetail: operation<Bonus[], PageParams & Page>(),
  getProfitPointHistory: operation<PointRecords, Page & { mon?: string; company_id?: Id }>(),
  getScoreCompanyList: operation<PointMerchants, Page & { filter: Filter }>(),
  getProfitCompanyScoreDetail: operation<MerchantPoints, { company_id?: Id }>(),
  getCompanyAnalysisInfo: operation<
    { companies?: AnalysedMerchant[] },
    AnalysisQuery & Page & { point: Point }
  >(),
  /** Row by row, beginning with the titles of the columns. */
  getProfitCompanyAnalysisDetail: operation<CategoryCell[][], { company_id?: Id }>(),
};
