/*
 * Makes up the tasks that salespeople have with their merchants, in three separate sets: visit
 * tasks by merchant, tasks of the task centre by merchant, and VIP tasks by seller. Constants and
 * small builders give the parts, from which `tasksOf` and `centreTasks` compose a merchant's list
 * by spreading. `sampleTasks` holds the state of a run: it creates the first two sets on demand
 * and keeps them, and the VIP tasks at once. Callers get the kept objects themselves, so a change
 * to one is seen by whoever asks next.
 */
import dayjs from 'dayjs';
import type { TaskInfo, VipTask } from '#/features/sales/fieldWork/tasks/records';
import type { SkuTask, TaskRecord } from '#/features/sales/fieldWork/tasks/shared/records';
import { daysAgo } from '#dev/samples/dates';
import type { SampleCompany } from './companies';
import { goods } from './goods';
import { type Seller, sellers } from './sellers';

/** Something to be done with a merchant; `sku` names the goods of a SKU warning. */
export interface SampleTask extends TaskRecord {
  /**
   * The merchant's id times 100 plus the place in his list, so a list must stay below 100 entries.
   * Merchant 24 gets 13 tasks, 2400 to 2412.
   */
  id: number;
  object_type: number;
  status: '0' | '1';
  /** Set on that day, counted back from today. */
  daysAgo: number;
  /**
   * Set by `skuWarning` only; other kinds of task go without it.
   */
  sku?: Pick<SkuTask, 'sku_name' | 'sku_format' | 'pics'>;
  feedback?: { desc?: string; images?: string[] };
}

/** A task of the task centre. */
export interface SampleCentreTask extends TaskInfo {
  /**
   * The merchant's id times 10 plus the place, which leaves room for ten tasks each: merchant 24
   * has 240 and 241.
   */
  task_id: number;
  company_id: number;
  /** The kind by which lists ask for it. */
  type: string;
  /** Of the salesperson whom a manager gave it to; all others are for who looks after the merchant. */
  positionId?: number;
}

/**
 * `as const` keeps the status a literal, as the type asks for '0' or '1' and not for any string.
 * Where a task spreads this and states `daysAgo` itself, its own value has to come later to win.
 */
const open = { status: '0', daysAgo: 0 } as const;
const done = { status: '1', daysAgo: 0 } as const;

/**
 * The index must exist in `goods`, otherwise reading the name throws. The warnings here use 0, 2
 * and 5.
 */
export const skuOf = (index: number) => ({
  sku_name: goods[index].name,
  sku_format: goods[index].spec,
  pics: goods[index].picture,
});

const skuWarning = (index: number) => ({
  ...open,
  object_type: 3,
  object_type_name: 'SKU预警',
  sku: skuOf(index),
});

/**
 * The order of the spreads counts: `done` replaces the open status from `skuWarning`, and the 3
 * then replaces the 0 days of both.
 */
const answeredWarning = {
  ...skuWarning(5),
  ...done,
  daysAgo: 3,
  pro_sku_selected: '价格过高',
  feedback: { desc: '老板说市场上便宜两毛钱，想等下次活动再买' },
};

const gift = { object_type: 1, object_type_name: '满赠', task_name: '周年庆满500元赠食用油' };
/**
 * The dates are worked out once, when the module loads, and not for each run. Spreading copies
 * only the top level, so the tasks of all merchants share this one `task_detail`; changing it in
 * place would change it for everybody.
 */
const coupons = {
  object_type: 7,
  object_type_name: '优惠券',
  task_name: '冻品专享券',
  task_detail: [
    {
      name: '冻品专享券',
      sub_value: 20,
      full_value: 300,
      end_date_day: daysAgo(-38),
      begin_date: daysAgo(0),
      end_date: daysAgo(-38),
      desc: '购买冷冻肉禽、水产时可用',
    },
    { name: '全品类通用券', sub_value: 5, full_value: 100, end_date_day: daysAgo(-22) },
  ],
};
/**
 * Gives neither status nor day, so each use has to add `open` or `done`.
 */
const custom = (task_name: string, detail: string) => ({
  object_type: 101,
  object_type_name: '定制任务',
  task_name,
  task_detail: { detail },
});
const call = {
  object_type: 2,
  object_type_name: '电销任务',
  task_detail: { target: '促活', op_name: '冯晓雪', remark: '老板说下周恢复营业，请上门确认' },
};

/** What every merchant has; some can't be visited before they were reviewed, others have stopped buying something. */
const tasksOf = (company: number): Omit<SampleTask, 'id'>[] => [
  ...(company % 10 === 4
    ? [
        { ...open, object_type: 13, object_type_name: '新注册门店审核', task_detail: '请核实门店的营业状态' },
        { ...open, object_type: 14, object_type_name: '信息变更审核', task_detail: '商户修改了收货地址' },
      ]
    : []),
  ...(company % 4 === 0 && company % 5 !== 0 ? [0, 2, 5].map(skuWarning) : []),
  { ...open, ...gift, task_detail: '活动期间每日限领一次，赠品随单配送' },
  { ...open, ...coupons },
  { ...open, ...custom('更新菜单', '拍下最新的菜单并上传') },
  { ...open, ...custom('张贴海报', '在收银台旁张贴本月的活动海报') },
  { ...done, ...call },
  { ...open, ...gift, daysAgo: 1, task_detail: '昨日活动' },
  { ...done, ...custom('回访', '询问上次配送是否准时'), daysAgo: 1 },
  { ...done, ...coupons, daysAgo: 3, pro_sku_selected: '大概率参加' },
  ...(company % 20 === 6 ? [answeredWarning] : []),
];

/**
 * The choices of an item come as JSON text in the first task and as an array in the second, so
 * whoever reads them must cope with both. The merchant's id goes only into the links' parameters
 * here; `centreOf` adds it to the task itself. Deadlines are in Unix seconds and are worked out
 * when the list is made.
 */
const centreTasks = (company: number): Omit<SampleCentreTask, 'task_id' | 'company_id'>[] => [
  {
    type: 'sku_down_warning',
    task_base_info: {
      curr_status: 2,
      emergency_level: 3,
      importance_level: 3,
      task_type_name_cn: 'SKU下滑预警',
      task_type_desc: '一级大豆油近30天采购量下降60%，请了解原因并挽回',
      valid_end_at: dayjs().add(1, 'day').endOf('day').unix(),
    },
    task_item_and_action: [
      {
        id: 11,
        item_name_en: 'reason',
        item_name_cn: '下滑原因',
        item_input_type: 'radio',
        item_value_set: JSON.stringify([
          { name: '价格过高', value: 'price' },
          { name: '质量问题', value: 'quality' },
          { name: '暂时停业', value: 'closed' },
        ]),
        is_item_value_required: 1,
      },
      {
        id: 12,
        item_name_en: 'remark',
        item_name_cn: '备注',
        item_input_type: 'text',
        is_item_value_required: 0,
      },
    ],
    task_type_action_tools: [
      {
        tool_name_cn: '调价',
        click_url: 'v-ire/ViewPriceSearchList',
        click_params: { company_id: company },
      },
      {
        tool_name_cn: '发优惠券',
        tool_value: '未发放',
        click_url: 'v-ire/ViewCouponSend',
        click_params: { company_id: company },
      },
    ],
  },
  {
    type: 'store_info_lack',
    task_base_info: {
      curr_status: 2,
      emergency_level: 1,
      importance_level: 2,
      task_type_name_cn: '门店信息补全',
      task_type_desc: '请补全门店的营业时间和面积',
      valid_end_at: dayjs().add(5, 'day').endOf('day').unix(),
    },
    task_item_and_action: [
      {
        id: 21,
        item_name_en: 'done',
        item_name_cn: '完成情况',
        item_input_type: 'checkbox',
        item_value_set: [
          { name: '已补营业时间', value: 'time' },
          { name: '已补面积', value: 'area' },
        ],
        is_item_value_required: 1,
      },
    ],
    task_type_action_tools: [
      {
        tool_name_cn: '编辑门店信息',
        click_url: 'V-IRE/ViewEditStoreInfo',
        click_params: { company_id: company, has_order: 1 },
      },
    ],
  },
];

/**
 * Handed out by place, the first task to a seller's first merchant and so on. Whoever has just two
 * merchants gets the first two, both open, since it is `feed_back` that marks a task as done.
 */
const vipTasks = [
  { target: '增加冻品下单', remark: '想了解冻品的价格' },
  { target: '恢复下单频次', remark: '最近每周少订一次' },
  { target: '回访满意度', remark: '投诉过一次缺货', feed_back: '老板表示满意' },
];

/** The tasks of one run. A merchant gets his when somebody first asks for them; what closes one, all services see. */
export function sampleTasks(companies: readonly SampleCompany[]) {
  // Keeps what was created, for a second call to `tasksOf` would bring back tasks as they were
  // before anybody worked on them.
  const known = new Map<number, SampleTask[]>();
  const centre = new Map<number, SampleCentreTask[]>();
  /** Every salesperson has some, the last of which is done. */
  const vip: VipTask[] = sellers
    .flatMap(({ position_id }) =>
      vipTasks.map((task, index) => ({
        task,
        company: companies.filter(({ positionId }) => positionId === position_id)[index],
      })),
    )
    .filter(({ company }) => company)
    .map(({ task, company }, index) => ({
      id: 900 + index,
      status: task.feed_back ? 1 : 0,
      company_id: company.id,
      extend: {
        ...task,
        op_name: '冯晓雪',
        create_time: daysAgo(2, 'YYYY-MM-DD 09:30'),
        finish_time: daysAgo(task.feed_back ? 1 : -3, 'YYYY-MM-DD 18:00'),
      },
    }));
  // Call `centreFor` on this object and don't take it out of it, as it reaches `centreOf` through
  // `this`.
  return {
    vip,
    /** What these salespeople have to do, or have done. */
    centreFor(sellers: readonly Seller[]) {
      // A task without a `positionId` of its own falls back on that of the merchant. One given to
      // another seller therefore appears in that seller's list, and no longer in that of the
      // merchant's own. The parameter hides the imported `sellers`, so an empty array yields no
      // tasks.
      return companies
        .filter(({ isClue }) => !isClue)
        .flatMap(company =>
          this.centreOf(company.id).filter(({ positionId = company.positionId }) =>
            sellers.some(({ position_id }) => position_id === positionId),
          ),
        );
    },
    // Doesn't look the merchant up: any number gets a list made by the rules of `tasksOf`, and the
    // same list on each later call.
    of(company: number) {
      const tasks =
        known.get(company) ?? tasksOf(company).map((task, index) => ({ ...task, id: company * 100 + index }));
      known.set(company, tasks);
      return tasks;
    },
    centreOf(company: number) {
      // Each task is copied before it gets its ids, and `centreTasks` builds new objects per call,
      // so merchants share nothing here.
      const tasks =
        centre.get(company) ??
        centreTasks(company).map((task, index) => ({
          ...task,
          company_id: company,
          task_id: company * 10 + index,
        }));
      centre.set(company, tasks);
      return tasks;
    },
  };
}
