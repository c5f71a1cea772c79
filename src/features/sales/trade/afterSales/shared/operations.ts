import type { Id } from '#/platform/navigation';
import type { Figure } from '#/platform/numbers';
import { operation } from '#/shell/sales/operation';
import type { AfterSaleListRow } from './historyRecords';
import type { AfterSaleTask, CaseMenu, CaseRow, ExchangeItem, TeamTasks } from './records';

/** Complaints among the tasks of all kinds. */
interface TaskQuery {
  task_type_name_en: string;
  limit: number;
  curr_page: number;
  page_size: number;
}

/** The rest names what a tab is narrowed down by, as its menu does. */
interface CaseQuery extends Record<string, unknown> {
  page: number;
  pageSize: number;
  businessType?: Id;
}

/** What can be asked and done about cases once they were applied for. */
export const caseOperations = {
  // Lists:
  saleManagerTaskList: operation<{ list?: AfterSaleTask[] }, TaskQuery>(),
  taskListForTeam: operation<{ list?: TeamTasks[] }, Pick<TaskQuery, 'task_type_name_en'>>(),
  /** The latest ones of a merchant. */
  getAfterList: operation<
    { rows?: AfterSaleListRow[] },
    { company_id: Id; page: number; per_page: number }
  >(),
  getAfsMenu: operation<CaseMenu[], void>(),
  getAfsList: operation<{ list?: CaseRow[]; tipsMsg?: string }, CaseQuery>(),
  getAfsByReturnIds: operation<CaseRow[], { returnIds: (Id | undefined)[]; businessType?: Id }>(),

  // What the buttons under a case do:
  getOiSaleInfo: operation<{ oiListDeail?: ExchangeItem[] }[], { return_ids: Id[]; company_id?: Id }>(),
  /** Gives the address where the merchant pays. */
  cashierScanForAfs: operation<
    { url?: string },
    { replenish_task_no?: string; amount: Figure; company_id?: Id }
  >(),
  cancelRo: operation<unknown, { replenish_task_no?: string }>({ once: ['replenish_task_no'] }),
};
