import dayjs from 'dayjs';
import { assessmentOperations } from '#/features/sales/earnings/assessment/operations';
import type { TargetDetail, TargetFigure, TargetSlot } from '#/features/sales/earnings/assessment/records';
import { dayOfMonth, daysAgo } from '#dev/samples/dates';
import { type Handlers, Refusal, salesAnswersTo } from '../../sample';

export const sampleParams = {
  ViewManageWardenDetail: { action: 'valid_acc.days' },
  ViewCutPaymentDetail: { deduction_type: 1, quota_type: 'base', date: daysAgo(9) },
};

const weekdays = ['周一', '周二', '周三', '周四', '周五', '周六'];
const weeks = [1, 8, 15, 22].map(day => `${dayOfMonth(day, 'MM.DD')}-${dayOfMonth(day + 6, 'MM.DD')}`);
const teams = ['望京组', '国贸组', '双井组', '亚运村组', '中关村组', '五道口组'];
const people = ['赵敏', '吴倩', '郑伟', '欧阳明月清', '李强'];

const slots = (names: string[], values: number[]): TargetSlot[] =>
  names.map((desc, index) => ({ desc, real_value: values[index] ?? 0, is_show: index < values.length }));

const figure = (target_value: number, real_value: number, week_list?: TargetSlot[]): TargetFigure => ({
  target_value,
  real_value,
  week_list,
});

/** People or teams, of which the first ones are reached. */
const covered = (names: string[], count: number): TargetSlot[] =>
  names.map((desc, index) => ({ desc, is_show: index < count ? 1 : 0 }));

const results = [
  { reach_status: 2, reach_desc: '已达成' },
  { reach_status: 3, reach_desc: '未达成，扣款20元' },
  { reach_status: 2, reach_desc: '已达成' },
  { reach_status: 1, reach_desc: '进行中' },
].map((result, index) => ({ ...result, peroid_date: weeks[index] }));

/** What was reached in the days so far, and adds up to the figure. */
const perDay = (total: number, days: number) =>
  Array.from({ length: days }, (_, day) => {
    const until = (end: number) => Math.round((total * end) / days);
    return until(day + 1) - until(day);
  });

/** A target of each week. */
const weekly = (target: number, values: number[]): TargetDetail => ({
  outer_list: weeks.map((peroid_date, index) => ({
    peroid_date,
    target_value: target,
    real_value: values[index],
    inner_list: slots(weekdays, perDay(values[index], index < 3 ? 6 : 3)),
  })),
  record_list: results,
});

const peroid_date = dayOfMonth(1, 'YYYY年MM月');
const monthly = (month: object): TargetDetail => ({
  outer_list: [{ peroid_date, ...month }],
  record_list: [{ peroid_date, reach_status: 1, reach_desc: '进行中' }],
});

const deductions = [
  { tital: '基础拜访未达标', num: '20', deduction_type: 1, quota_type: 'base', action: 'visit' },
  { tital: '新开复活未达标', num: '30', deduction_type: 1, quota_type: 'new', action: 'reborn' },
  { tital: '日报未提交', num: '10', deduction_type: 0, quota_type: 'report', action: 'visit' },
];

export default (): Handlers => {
  const exchanged: { desc: string; date: string; num: number }[] = [
    { desc: '兑换有效拜访', date: daysAgo(16), num: 1 },
    { desc: '兑换有效拜访', date: daysAgo(9), num: 2 },
  ];
  const GAINED = 9;
  const used = () => exchanged.reduce((sum, { num }) => sum + num, 0);
  const surplus = () => GAINED - used();
  const usedOn = (day: string) =>
    exchanged.filter(({ date }) => date === day).reduce((sum, { num }) => sum + num, 0);

  return salesAnswersTo(assessmentOperations, {
    getDeduction({ action }, { positions }) {
      const isSalesperson = positions[0].role_name === '销售';
      const deduction_money = isSalesperson ? '60.00' : '120.00';
      if (action === 'entrance') return { deduction_desc: `预计扣款¥${deduction_money}` };
      const document_url = '/gateway/sales-h5/knowledges/assessment';
      if (!isSalesperson)
        return {
          document_url,
          is_protect: 0,
          deduction_money,
          valid_acc: {
            days: figure(3, 2, slots(weekdays, [1, 0, 1])),
            nums: figure(10, 12, slots(weekdays, [4, 0, 8])),
          },
          value_acc: figure(2, 1, slots(weeks, [2, 1, 0])),
          acc_cover: { ...figure(6, 4), acc_type: 2, acc_list: covered(teams, 4) },
        };
      return {
        document_url,
        is_protect: 1,
        deduction_money,
        base_visit: {
          valid_visit: figure(8, 6, slots(weekdays, [8, 3, 10])),
          value_visit: figure(3, 3, slots(weekdays, [3, 0, 5])),
        },
        new_reborn_visit: {
          new_reborn: figure(4, 1, slots(weeks, [4, 2, 1])),
          new_reborn_remain: figure(2, 0, slots(weeks, [0, 0])),
        },
        pool_visit: figure(120, 86),
        driver_visit: {
          days_visit: figure(5, 3, slots(weekdays, [1, 1, 1])),
          client_visit: figure(30, 21),
          cover_visit: figure(20, 20),
        },
      };
    },
    getBaseVisitDetail: ({ action }) => ({
      ...(action === 'base.valid' ? weekly(8, [8, 5, 9, 6]) : weekly(3, [4, 1, 3, 3])),
      surplus_num: surplus(),
    }),
    getNewRebornDetail: ({ action }) =>
      action === 'new_reborn.default' ? weekly(4, [4, 2, 5, 1]) : weekly(2, [2, 0, 2, 0]),
    getPoolVisitDetail: () => monthly({ target_value: 120, real_value: 86 }),
    getDriverVisitDetail: ({ action }) =>
      action === 'visit.days' ? weekly(5, [5, 4, 5, 3]) : weekly(30, [31, 22, 30, 21]),
    getAccDetail({ action }) {
      if (action === 'acc_cover.salemanager')
        return monthly({ ...figure(6, 4), acc_type: 2, inner_list: covered(teams, 4) });
      if (action === 'acc_cover.manager')
        return monthly({ ...figure(5, 2), acc_type: 1, inner_list: covered(people, 2) });
      return { ...weekly(3, [3, 2, 4, 2]), surplus_num: surplus() };
    },
    getExchangeCalender() {
      const sunday = dayjs().startOf('week');
      const days = Array.from({ length: 7 }, (_, index) => sunday.add(index, 'day'));
      return {
        peroid_date: `${days[0].format('MM.DD')}-${days[6].format('MM.DD')}`,
        surplus_num: surplus(),
        calender_list: days.map(day => {
          const date = day.format('YYYY-MM-DD');
          const isOpen = !day.isAfter(dayjs(), 'day');
          return {
            date,
            is_show: isOpen ? 1 : 0,
            allow_change: isOpen ? Math.min(3, surplus()) : 0,
            changed_num: usedOn(date),
          };
        }),
      };
    },
    getExchangeRecord: () => ({
      surplus_num: surplus(),
      value_visit_num: GAINED,
      change_num: used(),
      record_list: exchanged,
    }),
    setExchangeVisit({ exchange_date, exchange_num }) {
      if (exchange_num > surplus()) throw new Refusal('可兑换的次数不足');
      exchanged.unshift({ desc: '兑换有效拜访', date: exchange_date, num: exchange_num });
      return {};
    },
    getDeductionTab: () => [
      { label: '全部', action: 'all' },
      { label: '拜访', action: 'visit' },
      { label: '新开复活', action: 'reborn' },
    ],
    getCalender: () => [2, 1, 0].map(back => dayjs().subtract(back, 'month').format('YYYY-MM')),
    getDeductionDetail({ date, action }) {
      const list = deductions
        .filter(deduction => action === 'all' || deduction.action === action)
        .map((deduction, index) => ({ ...deduction, date: `${date}-${12 + index}` }));
      const deduction_num = list.reduce((sum, { num }) => sum + Number(num), 0);
      return { total: list.length, deduction_num, list };
    },
    getQuotaDeductionDetail: ({ date }) => [
      { desc: '有效拜访', date, num: '20', target_value: 8, real_value: 5 },
      { desc: '迟交说明', date, num: '0' },
    ],
  });
};
