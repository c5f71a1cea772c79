import type { Id } from '#/platform/navigation';
import { operation } from '#/shell/sales/operation';
import type { CentreTask, Reasons, SkuFeedback, TaskInfo, TaskMerchant, TaskType, VipTask } from './records';
import type { MerchantTaskAnswer, TaskDay } from './shared/records';

/** For lists and figures, which show by themselves that they load. */
const quiet = { loading: false };

interface OfMerchant {
  company_id: Id;
}

/** `list_type` 1 are today's tasks, 2 those of all days. A status left out stands for both. */
interface GroupQuery extends OfMerchant {
  list_type: Id;
  object_type?: Id[];
  status?: Id;
}

interface TaskQuery extends GroupQuery {
  single?: 1;
  index?: number;
  /** In seconds. */
  startTime?: number;
  endTime?: number;
  limit?: number;
  offset?: number;
}

/** What salespeople have to do with merchants. */
export const taskOperations = {
  allTaskList: operation<MerchantTaskAnswer, TaskQuery>({ ...quiet, asSalesperson: true }),
  getTaskListByGroup: operation<{ taskgroup?: TaskDay[] }, GroupQuery>({ ...quiet, asSalesperson: true }),
  getTaskCount: operation<{ task_count?: number }, OfMerchant & { step: 1 }>({
    ...quiet,
    asSalesperson: true,
  }),
  /** Closes tasks that a visit has done. */
  completeTasks: operation<
    unknown,
    { company_id: string; status: 1; infos: Record<string, string>; visit_id?: Id; visit_type?: number }
  >({ once: ['company_id', 'infos'] }),

  /** What can be said about SKU warnings and about marketing tasks. */
  getPromUserIntent: operation<{ sku_reason?: Reasons; user_intent?: Reasons }, { intent_type: string }>(
    quiet,
  ),
  updatePromTaskStatus: operation<
    unknown,
    { company_id: Id; task_ids: readonly (Id | undefined)[]; user_intent?: Id; submit_reason?: Id }
  >({ once: ['company_id', 'task_ids'] }),
  getSkuSubmitDetail: operation<{ submitReason?: Reasons; submitDetail?: SkuFeedback }, { id?: Id }>(quiet),
  doSubmitSkuReason: operation<unknown, SkuFeedback & { company_id: Id; id?: Id; op_id?: Id }>({
    once: ['company_id', 'id'],
  }),

  // The task centre
  taskTypeList: operation<TaskType[], void>(quiet),
  taskCenter: operation<
    { unfinished?: number; finished?: number; list?: TaskMerchant[] },
    { task_type_name_en: string; importance_level: Id; sort: string; lat?: Id; lon?: Id }
  >(quiet),
  getTaskList: operation<
    CentreTask[],
    OfMerchant & { task_status: Id; task_type_name_en?: string; sort?: string }
  >({ ...quiet, asSalesperson: true }),
  getTaskInfo: operation<TaskInfo, OfMerchant & { task_id: Id }>(quiet),
  completeTask: operation<unknown, { task_id: Id; company_id?: Id; task_content: Record<string, string> }>({
    once: ['task_id', 'company_id'],
  }),

  // Tasks with VIP merchants
  taskFetch: operation<{ row?: VipTask[] }, { object_type: Id; status: number; mock_bd_id?: Id }>(quiet),
  taskUpdate: operation<unknown, { id: Id; status: 1; feed_back: string }>({ once: ['id'] }),
};
