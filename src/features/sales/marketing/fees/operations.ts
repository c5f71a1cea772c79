import { operation } from '#/shell/sales/operation';
import type { CurrentFund, Expense, FeeKind, FundMonth, KindConfig } from './records';

interface OfKind {
  expenses_type: FeeKind;
}

interface ExpenseQuery extends OfKind {
  date_key: string;
  filter: string;
  money_order: 'asc' | 'desc';
  page_size: number;
  curr_page: number;
}

export const feeOperations = {
  getExpensesConfig: operation<KindConfig[], void>(),
  getCurrMoney: operation<CurrentFund, OfKind>(),
  getChartData: operation<{ data?: FundMonth[] }, OfKind>(),
  getExpensesList: operation<Expense[], ExpenseQuery>(),
};
