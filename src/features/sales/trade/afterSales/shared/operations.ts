import { operation } from '#/shell/sales/operation';
import type { AfterSaleListRow } from './historyRecords';
import type { AfterSaleTask, CaseMenu, CaseRow, ExchangeItem, TeamTasks } from './records';

/** What can be asked and done about cases once they were applied for. */
export const caseOperations = {
  // Lists:
  saleManagerTaskList: operation<{ list?: AfterSaleTask[] }>(),
  taskListForTeam: operation<{ list?: TeamTasks[] }>(),
  /** The latest ones of a merchant. */
  getAfterList: operation<{ rows?: AfterSaleListRow[] }>(),
  getAfsMenu: operation<CaseMenu[]>(),
  getAfsList: operation<{ list?: CaseRow[]; tipsMsg?: string }>(),
  getAfsByReturnIds: operation<CaseRow[]>(),

  // What the buttons under a case do:
  getOiSaleInfo: operation<{ oiListDeail?: ExchangeItem[] }[]>(),
  /** Gives the address where the merchant pays. */
  cashierScanForAfs: operation<{ url?: string }>(),
  cancelRo: operation<unknown, { replenish_task_no?: string }>({ once: true }),
};
