import type { SkuTaskGroup, TaskRecord } from './records';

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

export const isOpen = ({ status }: TaskRecord) => Number(status) === 0;
export const isReview = ({ object_type }: TaskRecord) =>
  REVIEWS.some(({ type }) => type === Number(object_type));

/** What stands for all SKU warnings of a merchant. */
export const isSkuGroup = ({ object_type }: TaskRecord) => Number(object_type) === 3;
/** Done on a page of its own. */
export const isCompetitorReport = ({ object_type }: TaskRecord) => Number(object_type) === 4;

/** The reviews that are still to be done, in words. */
export const openReviews = (tasks: readonly TaskRecord[]) =>
  REVIEWS.filter(({ type }) => tasks.some(task => isOpen(task) && Number(task.object_type) === type))
    .map(({ title }) => title)
    .join('、');

/** Whether nothing but reviews is left to do. */
export const areTasksDone = (tasks: readonly TaskRecord[]) =>
  !tasks.some(task => isOpen(task) && !isReview(task));

/** The tasks about single goods as one task; nothing when there are none. */
export function formatSkuTask({
  list = [],
  detail,
  type_name,
  ...counts
}: SkuTaskGroup = {}): TaskRecord | null {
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
