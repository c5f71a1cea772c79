/*
 * Answers requests about the tasks of merchants, in three families: daily tasks of a merchant,
 * task centre tasks with items to fill in, and VIP tasks. Reads pass through filters such as
 * wanted, then are shaped into groups or merchant rows. Handlers that complete a task write to the
 * objects found in the run's tasks, and later reads filter on the status written there. An id that
 * leads to no task is answered with a Refusal where a single task is needed.
 */
import dayjs from 'dayjs';
import { taskOperations } from '#/features/sales/fieldWork/tasks/operations';
import type { Reasons, TaskMerchant } from '#/features/sales/fieldWork/tasks/records';
import type { SkuTaskGroup, TaskGroupRecord } from '#/features/sales/fieldWork/tasks/shared/records';
import { priceAdjustOperations } from '#/features/sales/goods/priceAdjust/operations';
import { distanceTo, type SampleCompany } from '#dev/samples/companies';
import { isOwn } from '#dev/samples/performance';
import { type SampleCentreTask, type SampleTask, skuOf } from '#dev/samples/tasks';
import { type Handlers, Refusal, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { companyOf } from '../merchants/merchantDetail/shared';
import { sellersFor } from '../whose';

const skuReasons: Reasons = {
  201: '质量问题',
  202: '时常晚点',
  203: '价格过高',
  204: '购买不到',
  205: '送货缺货',
  206: '购买正常',
  207: '其他',
};
const intents: Reasons = { 30: '大概率参加', 31: '可能参加', 32: '不确定参加', 33: '不感兴趣' };

const SKU = 3;
const PRICE_TOOL = 'v-ire/ViewPriceSearchList';
/**
 * groupsOf keeps this order in its answer, and a task whose object_type is in none of these groups
 * does not appear there.
 */
const groups = [
  { task_group_type: 'shop_new_verify', task_type_name: '新注册门店审核', object_type: [13] },
  { task_group_type: 'shop_info_change', task_type_name: '信息变更审核', object_type: [14] },
  { task_group_type: 'sku_alert', task_type_name: 'SKU预警', object_type: [SKU] },
  { task_group_type: 'pro_act_task', task_type_name: '营销活动推送', object_type: [1, 5, 7, 8] },
  { task_group_type: 'custom_task', task_type_name: '定制任务', object_type: [101, 102, 103, 104] },
  { task_group_type: 'tel_task', task_type_name: '电销任务', object_type: [2] },
];

/** The tasks that a request is about: those of its period, else `list_type` 1 are today's, 2 those of all days. */
const wanted = (tasks: SampleTask[], { list_type, object_type, status, startTime, endTime }: RequestBody) =>
  tasks.filter(task => {
    // Midnight of the task's day in Unix seconds, so startTime and endTime must be in seconds too.
    // A period starting at today's midnight includes today's tasks but not yesterday's.
    const setAt = dayjs().startOf('day').subtract(task.daysAgo, 'day').unix();
    // A startTime lifts the limit to today, and the last condition then applies the period with
    // both ends included; it needs endTime as well, since a comparison with undefined is false.
    // Status is tested against undefined because 0, the status of undone tasks, is a real filter
    // value.
    return (
      (Number(list_type) === 2 || startTime || task.daysAgo === 0) &&
      (!object_type?.length || object_type.map(Number).includes(task.object_type)) &&
      (status === undefined || task.status === String(status)) &&
      (!startTime || (setAt >= startTime && setAt <= endTime))
    );
  });

/**
 * Puts the warnings of one merchant into a single group with its progress. The sku fields are
 * spread last, so they win over fields of the same name set before them.
 */
const skuGroup = (company_id: number, tasks: SampleTask[]): SkuTaskGroup => {
  const isDone = ({ status }: SampleTask) => status === '1';
  return {
    type_name: 'SKU预警',
    detail: `${tasks.length}个商品采购量下降，请反馈原因`,
    complete_num: tasks.filter(isDone).length,
    total_num: tasks.length,
    list: tasks.map(({ id, status, pro_sku_selected, sku }) => ({
      id,
      company_id,
      status,
      pro_sku_selected,
      ...sku,
    })),
  };
};

/**
 * Makes the groups of one day. With three tasks from yesterday, one of them undone, a group reads
 * 共3项，1项未完成 and has overtime 1; the same group today has overtime 0, as only earlier days can be
 * overdue.
 */
const groupsOf = (tasks: SampleTask[], daysAgo: number): TaskGroupRecord[] =>
  groups.flatMap(group => {
    const own = tasks.filter(
      task => task.daysAgo === daysAgo && group.object_type.includes(task.object_type),
    );
    const task_undone = own.filter(({ status }) => status === '0').length;
    // The empty array makes flatMap drop a group that has no task on that day.
    if (own.length === 0) return [];
    const task_info = `共${own.length}项，${task_undone}项未完成`;
    return [{ ...group, task_info, task_undone, overtime: daysAgo > 0 && task_undone > 0 ? 1 : 0 }];
  });

/**
 * Needs at least one task, because the levels and the deadline of the merchant are those of the
 * first. taskCenter ensures this by passing only merchants that have an open task.
 */
const merchantOfTasks = ({ id, name }: SampleCompany, tasks: SampleCentreTask[]): TaskMerchant => ({
  service_object_id: id,
  service_object_name: name,
  emergency_level: tasks[0].task_base_info?.emergency_level,
  importance_level: tasks[0].task_base_info?.importance_level,
  valid_end_at: tasks[0].task_base_info?.valid_end_at,
  task_type: tasks.map(({ task_base_info }) => ({ task_type_name_cn: task_base_info?.task_type_name_cn })),
});

export default ({ companies, tasks, ask }: SampleRun): Handlers => {
  const ofMerchant = (body: RequestBody) => tasks.of(companyOf(companies, body).id);
  const isInProgress = ({ task_base_info }: SampleCentreTask) => Number(task_base_info?.curr_status) === 2;

  /** The id of a task begins with its merchant's. */
  function skuTask({ id }: RequestBody) {
    // Two digits follow the merchant's id: 80010402 / 100 rounds down to 800104, whose tasks are
    // then searched for the full id.
    const task = tasks.of(Math.floor(Number(id) / 100)).find(known => known.id === Number(id));
    if (!task) throw new Refusal('任务不存在');
    return task;
  }
  // Looks up by merchant and task id together, both turned into numbers, so ids sent as strings
  // are found too.
  function centreTask({ company_id, task_id }: RequestBody) {
    const task = tasks.centreOf(Number(company_id)).find(known => known.task_id === Number(task_id));
    if (!task) throw new Refusal('任务不存在');
    return task;
  }

  return salesAnswersTo(taskOperations, {
    allTaskList(body) {
      const found = wanted(ofMerchant(body), body);
      // The default limit counts the SKU warnings too, so it is large enough to cut nothing off.
      // Warnings are answered apart from the rows and are taken out before the slice, so offset
      // and limit count only the other tasks.
      const { limit = found.length, offset = 0 } = body;
      const warnings = found.filter(({ object_type }) => object_type === SKU);
      return {
        row: found.filter(({ object_type }) => object_type !== SKU).slice(offset, offset + limit),
        sku_task: warnings.length ? skuGroup(Number(body.company_id), warnings) : undefined,
      };
    },
    getTaskListByGroup(body) {
      const found = wanted(ofMerchant(body), body);
      // The Set leaves one entry per day, and the ascending sort puts the most recent day first.
      // The compare function matters: the default sort would place 10 before 2.
      const days = [...new Set(found.map(({ daysAgo }) => daysAgo))].sort((one, other) => one - other);
      return {
        taskgroup: days.map(daysAgo => ({
          date_key: dayjs().subtract(daysAgo, 'day').format('YYYY-MM-DD'),
          tasks: groupsOf(found, daysAgo),
        })),
      };
    },
    getTaskCount: body => ({ task_count: wanted(ofMerchant(body), { list_type: 1, status: 0 }).length }),
    completeTasks(body) {
      // The keys of infos are the task ids, so in tests whether a task was handed in, whatever its
      // value is.
      for (const task of ofMerchant(body)) if (task.id in body.infos) task.status = '1';
    },

    getPromUserIntent: ({ intent_type }) =>
      intent_type === 'sku' ? { sku_reason: skuReasons } : { user_intent: intents },
    updatePromTaskStatus(body) {
      const chosen = body.task_ids.map(Number);
      for (const task of ofMerchant(body)) {
        if (!chosen.includes(task.id)) continue;
        task.status = '1';
        // A known submit_reason wins over user_intent: 203 gives 价格过高 even if an intent was sent.
        // The empty key stands in for a missing value and is in neither table, so with no match
        // the choice becomes undefined.
        task.pro_sku_selected = skuReasons[body.submit_reason ?? ''] ?? intents[body.user_intent ?? ''];
      }
    },
    getSkuSubmitDetail(body) {
      const { pro_sku_selected, feedback } = skuTask(body);
      return {
        submitReason: skuReasons,
        submitDetail: { submit_reason_name: pro_sku_selected, ...feedback },
      };
    },
    doSubmitSkuReason(body) {
      const { desc, images } = body;
      const pro_sku_selected = skuReasons[body.submit_reason];
      // Writes the answer onto the task itself, where getSkuSubmitDetail reads it back: the reason
      // as its text, desc and images under feedback.
      Object.assign(skuTask(body), { status: '1', pro_sku_selected, feedback: { desc, images } });
    },

    taskTypeList: () => [
      { task_type_id: 1, task_type_name_cn: 'SKU下滑预警', task_type_name_en: 'sku_down_warning' },
      { task_type_id: 2, task_type_name_cn: '门店信息补全', task_type_name_en: 'store_info_lack' },
    ],
    taskCenter(body, person) {
      const all = tasks.centreFor(sellersFor(body, person));
      // An empty or missing filter lets any task pass. The same test is used for open and finished
      // tasks, so both counts follow the chosen filters.
      const fits = ({ type, task_base_info }: SampleCentreTask) =>
        (!body.task_type_name_en || type === body.task_type_name_en) &&
        (!body.importance_level || task_base_info?.importance_level === Number(body.importance_level));
      const open = all.filter(task => isInProgress(task) && fits(task));
      // Only merchants with an open task that fits are listed. filter also makes a new array, so
      // the sort below leaves the order of companies untouched.
      const merchants = companies.filter(({ id }) => open.some(({ company_id }) => company_id === id));
      if (body.sort === 'distance')
        merchants.sort((a, b) => distanceTo(a, body as never) - distanceTo(b, body as never));
      return {
        unfinished: open.length,
        finished: all.filter(task => !isInProgress(task) && fits(task)).length,
        list: merchants.map(merchant =>
          merchantOfTasks(
            merchant,
            open.filter(({ company_id }) => company_id === merchant.id),
          ),
        ),
      };
    },
    // Unlike taskCenter, this lists the tasks of one merchant in any status; a task_status of 0 or
    // empty means no filter.
    getTaskList: ({ company_id, task_status, task_type_name_en }) =>
      tasks
        .centreOf(Number(company_id))
        .filter(({ type }) => !task_type_name_en || type === task_type_name_en)
        .filter(task => !task_status || Number(task.task_base_info?.curr_status) === Number(task_status))
        .map(({ task_id, task_base_info }) => ({ task_id, ...task_base_info })),
    async getTaskInfo(body, person) {
      const task = centreTask(body);
      // Asks the price adjustment handlers instead of keeping a state here, so the tool's value
      // follows the number of adjustments they report for today.
      const { company_today_adjust_times } = await ask(
        priceAdjustOperations,
        'adjustPriceHome',
        { company_id: task.company_id },
        person,
      );
      const priceState = company_today_adjust_times ? '已申请调价' : '未调价';
      // Task and tool are copied, so the price state shows in this answer only and is not stored
      // with the task.
      return {
        ...task,
        task_type_action_tools: task.task_type_action_tools?.map(tool =>
          tool.click_url === PRICE_TOOL ? { ...tool, tool_value: priceState } : tool,
        ),
      };
    },
    completeTask(body) {
      const task = centreTask(body);
      // Status 3 is no longer in progress, so the next taskCenter call counts this task as
      // finished instead of open. The other base fields are kept by the spread.
      task.task_base_info = { ...task.task_base_info, curr_status: 3 };
      // Answers arrive keyed by item id as a string. An item without one gets an undefined value,
      // and any action it had before is replaced.
      task.task_item_and_action = task.task_item_and_action?.map(item => ({
        ...item,
        action: { task_type_action_item_value: body.task_content?.[String(item.id)] },
      }));
    },

    // Starts from the merchants of the sellers meant, so rows follow the order of companies and
    // each task gets its merchant's name. Status is compared as a number on both sides.
    taskFetch: (body, person) => ({
      row: companies
        .filter(isOwn(sellersFor(body, person)))
        .flatMap(({ id, name }) =>
          tasks.vip
            .filter(task => task.company_id === id && Number(task.status) === Number(body.status))
            .map(task => ({ ...task, company_name: name })),
        ),
    }),
    taskUpdate({ id, status, feed_back }) {
      const task = tasks.vip.find(known => known.id === Number(id));
      if (!task) throw new Refusal('任务不存在');
      const finish_time = dayjs().format('YYYY-MM-DD HH:mm');
      // Spreading the old extend first keeps its other fields while feedback and finish time are
      // set anew.
      Object.assign(task, { status, extend: { ...task.extend, feed_back, finish_time } });
    },
  });
};

/** A merchant with tasks of every kind. */
const companyId = 800104;
/**
 * 800104 * 100 + 2 is 80010402, the form of id that skuTask takes apart.
 */
const itemDetail = { id: companyId * 100 + 2, company_id: companyId, ...skuOf(0) };
export const sampleParams = {
  ViewTaskToday: { companyId },
  ViewTaskHistory: { companyId },
  ViewSkuList: { companyId, objectType: [SKU], list_type: 1 },
  ViewSkuFeedback: { itemDetail },
  ViewSkuFeedbackDetail: { itemDetail: { id: 80010608, company_id: 800106, ...skuOf(5) } },
  ViewMarketList: { companyId, objectType: [1, 5, 7, 8], list_type: 1 },
  ViewCustomList: { companyId, objectType: [101, 102, 103, 104], list_type: 1 },
  ViewTaskCenter: { companyId, companyName: '老张川菜馆' },
  ViewTaskComplete: { companyId, taskId: companyId * 10 },
  CompleteTasksPage: { companyId },
  VipHandle: { taskId: 900 },
  ViewStoreConfirmGoods: {
    title: '商户不认可品类',
    list: [
      { label: '蔬菜', value: '1' },
      { label: '冻品', value: '2' },
      { label: '暂无商品', value: '-1', radio: true },
    ],
  },
};
