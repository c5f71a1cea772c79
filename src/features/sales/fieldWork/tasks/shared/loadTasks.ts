import dayjs from 'dayjs';
import type { Id } from '#/platform/navigation';
import { checkAppVersion } from '#/shell/sales/appVersion';
import { callsOf } from '#/shell/sales/feature';
import { taskOperations } from '../operations';
import { ALL_TASK_TYPES, formatSkuTask, isReview } from './taskTypes';

const calls = callsOf(taskOperations);

/** What is to be done with a merchant now, the SKU warnings first as one task. */
export async function loadMerchantTasks(company_id: Id) {
  const query = { company_id, list_type: 1, object_type: ALL_TASK_TYPES };
  const { row = [], sku_task } = await calls.allTaskList(query);
  const skuTask = row.length > 0 && checkAppVersion('2.9.9') ? formatSkuTask(sku_task) : null;
  return skuTask ? [skuTask, ...row] : row;
}

/** The same by kind: the groups that "今日任务" lists. */
export async function loadTodayTaskGroups(company_id: Id) {
  const { taskgroup = [] } = await calls.getTaskListByGroup({ company_id, list_type: 1 });
  return taskgroup[0]?.tasks ?? [];
}

/** The merchant's tasks of the day of a visit, today without one. Reviews are none of a visit's tasks. */
export async function loadTasksOfDay(company_id: Id, day?: string) {
  const period = { startTime: dayjs(day).startOf('day').unix(), endTime: dayjs(day).endOf('day').unix() };
  const query = { index: 0, company_id, list_type: 1, object_type: ALL_TASK_TYPES };
  const { row = [] } = await calls.allTaskList({ ...query, ...period });
  return row.filter(task => !isReview(task));
}
