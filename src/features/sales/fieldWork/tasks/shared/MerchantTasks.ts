import { makeAutoObservable, runInAction } from 'mobx';
import { keyedStores } from '#/features/sales/blocks/keyedStores';
import { reportFault } from '#/shell/common/reportFault';
import { callsOf } from '#/shell/sales/feature';
import { taskOperations } from '../operations';
import type { CentreTask } from '../records';
import { loadMerchantTasks } from './loadTasks';
import type { TaskRecord } from './records';
import { areTasksDone, isOpen, isReview, openReviews } from './taskTypes';

const calls = callsOf(taskOperations);

/** The visit in which tasks were done. */
interface Visit {
  visit_id?: number | string;
  visit_type?: number;
}

/** What is to be done with one merchant, and what of it the salesperson has ticked during a visit. */
export class MerchantTasks {
  taskList: TaskRecord[] = [];
  /** How many tasks there are in "今日任务". */
  allTaskCount = 0;
  /** The open SKU warnings of the task centre. */
  skuTaskList: CentreTask[] = [];
  /** The ids of the tasks that the visit has done. They outlive a reload. */
  private ticked: readonly string[] = [];
  private newest: unknown;
  private isLoaded = false;

  constructor(readonly companyId: string) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  /** The tasks of a visit: a merchant is reviewed elsewhere. */
  get visibleTaskList(): TaskRecord[] {
    return this.taskList
      .filter(task => !isReview(task))
      .map(task => ({ ...task, checked: isOpen(task) && this.ticked.includes(String(task.id)) }));
  }
  /** He can't be visited before these have been done; nothing when there are none. */
  get reviewTitle() {
    return openReviews(this.taskList);
  }
  get taskComplete() {
    return areTasksDone(this.taskList);
  }

  /** Ticks a task, or takes the tick back. What stands for all SKU warnings is done on a page of its own. */
  pressItem({ id }: TaskRecord) {
    if (id === undefined) return;
    const key = String(id);
    this.ticked = this.ticked.includes(key)
      ? this.ticked.filter(known => known !== key)
      : [...this.ticked, key];
  }

  /** Like all loads here it never rejects: after a refusal, which the salesperson has seen, all stays as it was. */
  async fetchTaskList() {
    const answer = loadMerchantTasks(this.companyId);
    this.newest = answer;
    try {
      const tasks = await answer;
      // What an older question answers is out of date.
      if (this.newest === answer) runInAction(() => Object.assign(this, { taskList: tasks, isLoaded: true }));
    } catch (failure) {
      reportFault(failure);
    }
  }

  /** For whoever must know them before he goes on. */
  async fetchTaskListOnce() {
    if (!this.isLoaded) await this.fetchTaskList();
  }

  private async fetchCounts() {
    const company_id = this.companyId;
    const warnings = { company_id, task_status: '2', task_type_name_en: 'sku_down_warning' };
    const [count, list] = await Promise.allSettled([
      calls.getTaskCount({ company_id, step: 1 }),
      calls.getTaskList(warnings),
    ]);
    runInAction(() => {
      if (count.status === 'fulfilled') this.allTaskCount = count.value.task_count ?? 0;
      if (list.status === 'fulfilled') this.skuTaskList = list.value;
    });
  }

  /** Loads the tasks and their numbers anew. */
  async reGetTask() {
    await Promise.all([this.fetchTaskList(), this.fetchCounts()]);
  }

  /** Closes tasks, given by their ids with a text about each. Rejects when the service refuses. */
  async completeTasks(infos: Record<string, string>, visit: Visit = {}) {
    await calls.completeTasks({ infos, company_id: this.companyId, status: 1, ...visit });
    await this.reGetTask();
  }

  /** Closes what was ticked during a visit; says whether there was something. */
  async completeTicked(visit: Visit) {
    const done = this.visibleTaskList.filter(({ checked }) => checked);
    if (done.length === 0) return false;
    const nameOf = ({ task_name, object_type_name }: TaskRecord) =>
      task_name || object_type_name || 'task-name';
    await this.completeTasks(Object.fromEntries(done.map(task => [task.id, nameOf(task)])), visit);
    return true;
  }
}

/** Pages take the tasks of the merchant that they are about, so that none ever shows or closes another's. */
export const merchantTasks = keyedStores(companyId => new MerchantTasks(companyId));
