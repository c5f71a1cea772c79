import { operation } from '#/shell/sales/operation';
import type { IncomeInfo } from '../records';

/** What the user earns this month: with the `query_type` "abstract" only the sum. */
export const incomeInfoOperations = {
  getProfitIncomeInfo: operation<IncomeInfo, { query_type: 'abstract' | 'detail' }>(),
};
