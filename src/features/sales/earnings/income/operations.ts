import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type { SalesFilterData } from '#/ui/sales/Filter';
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

export const incomeOperations = {
  /** The tabs of the income centre. */
  getProfitHomeTabConfig: operation<{ page?: string }[]>(),
  ...incomeInfoOperations,
  setProfitDocumentStatus: operation(),
  /** All notices, or the one with the `notice_id`. */
  getProfitNotice: operation<Notice | Notice[]>(),
  /** What lists can be narrowed down to: months or filter menus, by `query_type`. */
  getProfitEnum: operation<string[] | SalesFilterData>({ loading: false }),
  getProfitIncomeHistory: operation<{ total_income?: Figure; income_list?: IncomeRecord[] }>(),
  getProfitActivityDetail: operation<Bonus[]>(),
  getProfitPointHistory: operation<PointRecords>(),
  getScoreCompanyList: operation<PointMerchants>(),
  getProfitCompanyScoreDetail: operation<MerchantPoints>(),
  getCompanyAnalysisInfo: operation<{ companies?: AnalysedMerchant[] }>(),
  /** Row by row, beginning with the titles of the columns. */
  getProfitCompanyAnalysisDetail: operation<CategoryCell[][]>(),
};
