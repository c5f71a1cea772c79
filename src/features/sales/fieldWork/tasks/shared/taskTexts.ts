import type { TaskCoupon, TaskNote, TaskRecord } from './records';

/** Types whose tasks have a name besides that of the type. */
const NAMED_TYPES = [1, 5, 6, 7, 8, 101];
const NOTED_TYPES = [6, 101, 102, 103, 104];
export const CALL_TYPE = 2;
const COUPON_TYPE = 7;

export const taskNote = ({ task_detail }: TaskRecord): TaskNote =>
  typeof task_detail === 'object' && !Array.isArray(task_detail) ? task_detail : {};

export function taskTitle(task: TaskRecord) {
  const type = Number(task.object_type);
  const parts = [
    task.object_type_name,
    type === CALL_TYPE && taskNote(task).target,
    NAMED_TYPES.includes(type) && task.task_name,
  ];
  return parts.filter(Boolean).join('-');
}

/** What is to be done, in a line; the empty text where the task has none. */
export function taskDetailText(task: TaskRecord) {
  const type = Number(task.object_type);
  const { op_name = '', remark = '', detail = '' } = taskNote(task);
  if (type === CALL_TYPE) return `电销${op_name}：${remark}`;
  if (NOTED_TYPES.includes(type)) return detail;
  return typeof task.task_detail === 'string' ? task.task_detail : '';
}

/** The coupons that the task is about. */
export const taskCoupons = ({ object_type, task_detail }: TaskRecord): TaskCoupon[] =>
  Number(object_type) === COUPON_TYPE && Array.isArray(task_detail) ? task_detail : [];
