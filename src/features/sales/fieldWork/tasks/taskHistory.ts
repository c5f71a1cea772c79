import type { Id } from '#/platform/navigation';
import { PagedList } from '#/shell/common/PagedList';
import { callsOf } from '#/shell/sales/feature';
import type { ChosenOptions, OptionGroup } from '#/ui/sales/filterPanel/types';
import { getFilterParams } from '../../blocks/merchantFilter/menus';
import { taskOperations } from './operations';
import type { TaskRecord } from './shared/records';
import { ALL_TASK_TYPES } from './shared/taskTypes';

const { allTaskList } = callsOf(taskOperations);

/** Stands for tasks that are done and for those that aren't. */
const ANY = -1;

const option = (filter_name: string, ...value: number[]) => ({ filter_name, value });

/** What single tasks of a merchant can be narrowed down by; the first option of a group stands alone. */
export const taskFilters: OptionGroup[] = [
  {
    filter_name: '任务是否完成',
    key: 'status',
    menu: [option('不限', ANY), option('已完成', 1), option('未完成', 0)],
  },
  {
    filter_name: '任务类型',
    key: 'object_type',
    menu: [
      option('不限', ...ALL_TASK_TYPES),
      option('满赠', 1),
      option('SKU预警', 3),
      option('竞对提报', 4),
      option('竞对满赠', 5),
      option('定制任务', 101),
      option('优惠券竞对', 7),
      option('新开审核', 13),
      option('信息变更审核', 14),
    ],
  },
];
export const allTasks: ChosenOptions = { status: [0], object_type: [0] };

interface TaskChoice {
  status?: Id;
  object_type: number[];
}

/** What the history is asked for with these options. */
export function choiceOf(chosen: ChosenOptions): TaskChoice {
  const { status, object_type } = getFilterParams(taskFilters, chosen) as Record<string, number[]>;
  const isAny = status.length > 1 || status[0] === ANY;
  return { status: isAny ? undefined : status[0], object_type };
}

/** The single tasks that a merchant has had, those of all days (2) or today's (1). */
export const taskHistory = (company_id: Id, list_type: 1 | 2 = 2) =>
  new PagedList<TaskRecord, TaskChoice>({
    choice: choiceOf(allTasks),
    load: async ({ offset, pageSize: limit }, choice) =>
      (await allTaskList({ company_id, list_type, limit, offset, ...choice })).row,
  });
