import { makeAutoObservable, runInAction } from 'mobx';
import { fromJson, isEmpty } from '#/platform/functions';
import type { Id } from '#/platform/navigation';
import { isYes } from '#/platform/numbers';
import { callsOf } from '#/shell/sales/feature';
import { nativeBridge } from '#/shell/sales/nativeBridge';
import { taskOperations } from '../operations';
import type { TaskInfo, TaskItem } from '../records';
import { rememberSentCoupons, wereCouponsSent } from './sentCoupons';

const calls = callsOf(taskOperations);

/** By the items' names: a text, or the places of the chosen options. */
export type Answers = Record<string, string | number[] | undefined>;

export const optionsOf = ({ item_value_set }: TaskItem) => fromJson(item_value_set) ?? [];

const isText = ({ item_input_type }: TaskItem) => item_input_type === 'text';
export const isRequired = ({ is_item_value_required }: TaskItem) => isYes(is_item_value_required);

/** The places of the chosen options. */
export function chosenPlaces({ item_name_en = '' }: TaskItem, answers: Answers) {
  const answer = answers[item_name_en];
  return Array.isArray(answer) ? answer : [];
}

/** What was answered when the task was done. */
function storedAnswer(item: TaskItem) {
  const stored = item.action?.task_type_action_item_value;
  if (isText(item) || !stored) return stored;
  const options = optionsOf(item);
  const places = String(stored)
    .split(',')
    .map(part => options.findIndex(({ value }) => String(value) === part));
  return places.filter(place => place >= 0);
}

/** A task of the task centre, and the answers that it is being done with. */
export class TaskForm {
  taskData: TaskInfo = {};
  taskForm: Answers = {};
  /** Coupons have been sent from this task's page. */
  wereCouponsSent = false;

  constructor(
    private readonly companyId: Id,
    private readonly taskId: Id,
  ) {
    makeAutoObservable(this, {}, { autoBind: true, deep: false });
  }

  get isInProgress() {
    return Number(this.taskData.task_base_info?.curr_status) === 2;
  }
  get isDone() {
    return Number(this.taskData.task_base_info?.curr_status) === 3;
  }
  private get items() {
    return this.taskData.task_item_and_action ?? [];
  }
  get textinputOptions() {
    return this.items.filter(isText);
  }
  get selectOptions() {
    return this.items.filter(item => ['radio', 'checkbox'].includes(item.item_input_type ?? ''));
  }

  get hasQuestions() {
    return this.selectOptions.length + this.textinputOptions.length > 0;
  }

  /** Whether something has been answered that isn't stored yet. */
  get hasInput() {
    return this.isInProgress && Object.values(this.taskForm).some(answer => !isEmpty(answer));
  }

  /** What was chosen, in words, for each choice that has an answer. */
  get chosenNames() {
    const names = this.selectOptions.map(item => {
      const options = optionsOf(item);
      return chosenPlaces(item, this.taskForm)
        .map(place => options[place]?.name)
        .join('/');
    });
    return names.filter(Boolean);
  }

  /** Loads the task; answers that are being given outlive it. Rejects when refused, and all stays as it was. */
  async fetchInfo() {
    const taskData = await calls.getTaskInfo({ task_id: this.taskId, company_id: this.companyId });
    runInAction(() => {
      this.taskData = taskData;
      if (!this.isDone) return;
      const answers = this.items.map(item => [item.item_name_en, storedAnswer(item)]);
      this.taskForm = Object.fromEntries(answers);
    });
    return taskData;
  }

  async recallCoupons() {
    const isKnown = await wereCouponsSent(this.companyId, this.taskId);
    runInAction(() => {
      this.wereCouponsSent ||= isKnown;
    });
  }

  couponsSent() {
    this.wereCouponsSent = true;
    rememberSentCoupons(this.companyId, this.taskId);
  }

  updateForm(answers: Answers) {
    this.taskForm = { ...this.taskForm, ...answers };
  }

  private answerTo({ item_name_en = '' }: TaskItem) {
    return this.taskForm[item_name_en];
  }

  /** What has to be said before the task is done; nothing when all is there. */
  private get missing() {
    const isMissing = (item: TaskItem) => isRequired(item) && isEmpty(this.answerTo(item));
    if (this.selectOptions.some(isMissing)) return '请完成任务反馈';
    const text = this.textinputOptions.find(isMissing);
    return text && `请填写${text.item_name_cn ?? ''}`;
  }

  /** As the service keeps it: the values of chosen options with "," between them. */
  private contentOf(item: TaskItem) {
    const answer = this.answerTo(item) ?? [];
    if (isText(item) || typeof answer === 'string') return this.answerTo(item);
    const options = optionsOf(item);
    return answer.map(place => options[place]?.value).join(',');
  }

  /** Closes the task. False when an answer is missing, which the salesperson has been told; rejects when refused. */
  async completeTask() {
    if (this.missing) {
      nativeBridge.showToast(this.missing);
      return false;
    }
    const items = [...this.selectOptions, ...this.textinputOptions];
    const task_content = Object.fromEntries(items.map(item => [item.id, this.contentOf(item)]));
    await calls.completeTask({ task_id: this.taskId, company_id: this.companyId, task_content });
    return true;
  }
}
