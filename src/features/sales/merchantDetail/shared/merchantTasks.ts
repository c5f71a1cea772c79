import { checkAppVersion } from '#/shell/sales/appVersion';
import type { MerchantTask, SkuTaskGroup } from './records';

/** Every kind of task that salespeople have with merchants. */
export const ALL_TASK_TYPES = [
  ...Array.from({ length: 14 }, (_, index) => index + 1),
  101,
  102,
  103,
  104,
  105,
];

/** A merchant has to be reviewed before he can be visited. */
const REVIEWS = [
  { type: 13, title: '【新注册审核】' },
  { type: 14, title: '【信息变更审核】' },
];

const isOpen = ({ status }: MerchantTask) => Number(status) === 0;
const isReview = ({ object_type }: MerchantTask) => REVIEWS.some(({ type }) => type === Number(object_type));

/** The reviews that are still to be done, in words. */
export const openReviews = (tasks: readonly MerchantTask[]) =>
  REVIEWS.filter(({ type }) => tasks.some(task => isOpen(task) && Number(task.object_type) === type))
    .map(({ title }) => title)
    .join('、');

/** Whether nothing but reviews is left to do. */
export const areTasksDone = (tasks: readonly MerchantTask[]) =>
  !tasks.some(task => isOpen(task) && !isReview(task));

/** The tasks about single goods as one task; nothing when there are none. */
export function formatSkuTask({
  list = [],
  detail,
  type_name,
  ...counts
}: SkuTaskGroup = {}): MerchantTask | null {
  if (list.length === 0) return null;
  const { complete_num = 0, total_num = 0 } = counts;
  const isDone = complete_num >= total_num;
  return {
    object_type: 3,
    task_detail: detail,
    object_type_name: type_name,
    complete_num,
    total_num,
    status: isDone ? 1 : 0,
    count: isDone
      ? `已完成（${complete_num}/${total_num}）`
      : `未完成（${total_num - complete_num}/${total_num}）`,
  };
}

/** A merchant's tasks, those about single goods first. */
export function merchantTasks({ row = [], sku_task }: { row?: MerchantTask[]; sku_task?: SkuTaskGroup }) {
  const goodsTask = row.length > 0 && checkAppVersion('2.9.9') ? formatSkuTask(sku_task) : null;
  return goodsTask ? [goodsTask, ...row] : row;
}
