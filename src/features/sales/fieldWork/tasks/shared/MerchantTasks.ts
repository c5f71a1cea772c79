import { makeAutoObservable } from 'mobx';
import { keyedStores } from '#/features/sales/blocks/keyedStores';
import { toggled } from '#/platform/choice';
import { Answer } from '#/shell/common/Answer';
import { loading } from '#/shell/common/loading';
import { callsOf } from '#/shell/sales/feature';
import { sessionInfo } from '#/shell/sales/session';
import { taskOperations } from '../operations';
import type { CentreTask } from '../records';
import { loadMerchantTasks, loadSkuWarnings } from './loadTasks';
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
  readonly tasks = new Answer(() => loadMerchantTasks(this.companyId));
  private readonly count = new Answer(async () => {
    const { task_count = 0 } = await calls.getTaskCount({ company_id: this.companyId, step: 1 });
    return task_count;
  });
  private readonly warnings = new Answer(() => loadSkuWarnings(this.companyId, '2'));
  /** The ids of the tasks that the visit has done. They outlive a reload. */
  private ticked: readonly string[] = [];

  constructor(readonly companyId: string) {
    makeAutoObservable<this, 'count' | 'warnings'>(
      this,
      { tasks: false, count: false, warnings: false, answers: false },
      { autoBind: true, deep: false },
    );
  }

  /** For a page that shows them, to keep fresh: tasks are done on others. */
  get answers() {
    return [this.tasks, this.count, this.warnings];
  }
  get taskList(): TaskRecord[] {
    return this.tasks.value ?? [];
  }
  /** How many tasks there are in "今日任务". */
  get allTaskCount() {
    return this.count.value;
  }
  /** The open SKU warnings of the task centre. */
  get skuTaskList(): CentreTask[] | undefined {
    return this.warnings.value;
  }
  /** The tasks of a visit: a merchant is reviewed elsewhere. */
  get visibleTaskList(): TaskRecord[] {
    return this.taskList
      .filter(task => !isReview(task))
      .map(task => ({ ...task, checked: isOpen(task) && this.ticked.includes(String(task.id)) }));
  }
  /** What a visit must still do. A manager does none of the tasks, which are his salespeople's. */
  get tasksToDo() {
    return sessionInfo.app.isManager ? [] : this.visibleTaskList.filter(isOpen);
  }
  /** He can't be visited before these have been done; nothing when there are none. */
  get reviewTitle() {
    return openReviews(this.taskList);
  }
  /** Says so to the salesperson. */
  get reviewWarning() {
    const { reviewTitle } = this;
    return reviewTitle && `此商户存在${reviewTitle}未完成，未完成会导致您无法填写此商户拜访记录，请尽快完成`;
  }
  get taskComplete() {
    return areTasksDone(this.taskList);
  }

  /** Ticks a task, or takes the tick back. What stands for all SKU warnings is done on a page of its own. */
  pressItem({ id }: TaskRecord) {
    if (id !== undefined) this.ticked = toggled(this.ticked, String(id));
  }

  /** The visit is over, or was given up. */
  untick() {
    this.ticked = [];
  }

  /** Like all loads here it never rejects: after a refusal, which the salesperson has seen, all stays as it was. */
  fetchTaskList() {
    return this.tasks.reload();
  }

  /** For whoever must know them before he goes on. */
  async fetchTaskListOnce() {
    if (!this.tasks.isKnown) await loading.during(this.tasks.refresh());
  }

  /** Loads the tasks and their numbers anew. */
  async reGetTask() {
    await Promise.all(this.answers.map(answer => answer.reload()));
  }

  /** Closes tasks, given by their ids with a text about each. Rejects when the service refuses. */
  async completeTasks(infos: Record<string, string>, visit: Visit = {}) {
    await calls.completeTasks({ infos, company_id: this.companyId, status: 1, ...visit });
    // Nobody waits for what is left to do.
    this.reGetTask();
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
