import dayjs from 'dayjs';
import type { Id } from '#/platform/navigation';
import { checkAppVersion } from '#/shell/sales/appVersion';
import { callsOf } from '#/shell/sales/feature';
import { taskOperations } from '../operations';
import { ALL_TASK_TYPES, formatSkuTask, isReview } from './taskTypes';

const calls = callsOf(taskOperations);

/** What is to be done with a merchant now, the SKU warnings first as one task. */
export async function loadMerchantTasks(company_id: Id) {
  const query = { company_id, list_type: 1, object_type: ALL_TASK_TYPES } as const;
  const { row = [], sku_task } = await calls.allTaskList(query);
  const skuTask = row.length > 0 && checkAppVersion('2.9.9') ? formatSkuTask(sku_task) : null;
  return skuTask ? [skuTask, ...row] : row;
}

/** The same by kind: the groups that "今日任务" lists. */
export async function loadTodayTaskGroups(company_id: Id) {
  const { taskgroup = [] } = await calls.getTaskListByGroup({ company_id, list_type: 1 });
  return taskgroup[0]?.tasks ?? [];
}

/** The merchant's SKU warnings in the task centre, open (2) or done (3), in the service's order or the named one. */
export const loadSkuWarnings = (company_id: Id, task_status: Id, sort?: string) =>
  calls.getTaskList({ company_id, task_status, sort, task_type_name_en: 'sku_down_warning' });

/** How the service wants to be asked for the tasks of the day of a visit on site, and of a call. */
const dayQueries = { visit: { list_type: 2 }, call: { list_type: 1, index: 0 } };

/** The merchant's tasks of the day on which he was visited or called, today without one. Reviews are none of them. */
export async function loadTasksOfDay(kind: keyof typeof dayQueries, company_id: Id, day?: string) {
  const period = { startTime: dayjs(day).startOf('day').unix(), endTime: dayjs(day).endOf('day').unix() };
  const query = { ...dayQueries[kind], company_id, object_type: ALL_TASK_TYPES };
  const { row = [] } = await calls.allTaskList({ ...query, ...period });
  return row.filter(task => !isReview(task));
}
