import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { CentreTask, Reasons, SkuFeedback, TaskInfo, TaskMerchant, TaskType, VipTask } from './records';
import type { MerchantTaskAnswer, TaskDay } from './shared/records';

/** For lists and figures, which show by themselves that they load. */
const quiet = { loading: false };

/** What salespeople have to do with merchants. */
export const taskOperations = {
  allTaskList: operation<MerchantTaskAnswer>({ ...quiet, asSalesperson: true }),
  getTaskListByGroup: operation<{ taskgroup?: TaskDay[] }>({ ...quiet, asSalesperson: true }),
  getTaskCount: operation<{ task_count?: number }>({ ...quiet, asSalesperson: true }),
  /** Closes tasks that a visit has done. */
  completeTasks: operation<
    unknown,
    { company_id: string; status: 1; infos: Record<string, string>; visit_id?: Id; visit_type?: number }
  >({ once: true }),

  /** What can be said about SKU warnings and about marketing tasks. */
  getPromUserIntent: operation<{ sku_reason?: Reasons; user_intent?: Reasons }>(quiet),
  updatePromTaskStatus: operation<
    unknown,
    { company_id: Id; task_ids: readonly (Id | undefined)[]; user_intent?: Id; submit_reason?: Id }
  >({ once: true }),
  getSkuSubmitDetail: operation<{ submitReason?: Reasons; submitDetail?: SkuFeedback }>(quiet),
  doSubmitSkuReason: operation<unknown, SkuFeedback & { company_id: Id; id?: Id; op_id?: Id }>({
    once: true,
  }),

  // The task centre
  taskTypeList: operation<TaskType[]>(quiet),
  taskCenter: operation<{ unfinished?: number; finished?: number; list?: TaskMerchant[] }>(quiet),
  getTaskList: operation<CentreTask[]>({ ...quiet, asSalesperson: true }),
  getTaskInfo: operation<TaskInfo>(quiet),
  completeTask: operation<unknown, { task_id: Id; company_id?: Id; task_content: Record<string, string> }>({
    once: true,
  }),

  // Tasks with VIP merchants
  taskFetch: operation<{ row?: VipTask[] }>(quiet),
  taskUpdate: operation<unknown, { id: Id; status: 1; feed_back: string }>({ once: true }),
};
