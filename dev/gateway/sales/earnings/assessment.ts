import dayjs, { type Dayjs } from 'dayjs';
import { assessmentOperations } from '#/features/sales/earnings/assessment/operations';
import type { TargetDetail, TargetFigure } from '#/features/sales/earnings/assessment/records';
import { daysAgo, monday, periods } from '#dev/samples/dates';
import { organisationsBelow } from '#dev/samples/organisations';
import { performanceOf } from '#dev/samples/performance';
import { SALES, type SampleSalesperson } from '#dev/samples/salespeople';
import { sellersIn } from '#dev/samples/sellers';
import type { SampleVisit } from '#dev/samples/visits';
import { type Handlers, Refusal, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';

const lastSunday = monday().subtract(1, 'day').format('YYYY-MM-DD');
export const sampleParams = {
  ViewManageWardenDetail: { action: 'valid_acc.days' },
  ViewCutPaymentDetail: { deduction_type: 1, quota_type: 'base.valid', date: lastSunday },
};

const weekdays = ['周一', '周二', '周三', '周四', '周五', '周六', '周日'];

/** What somebody has done in a week, and to which visits he came along. */
type Week = ReturnType<typeof performanceOf> & { from: Dayjs; to: Dayjs; accompanied: SampleVisit[] };

interface Target {
  name: string;
  goal: number;
  /** The day of each thing that counts. */
  count: (week: Week) => string[];
  /** The goal is for an average day. */
  isDaily?: boolean;
  /** Who misses it pays; it is listed under this name. */
  fined?: 'visit' | 'reborn';
}

const days = (visits: SampleVisit[]) => visits.map(({ begin }) => begin.format('YYYY-MM-DD'));
const merchantsOf = (visits: SampleVisit[]) => [
  ...new Map(visits.map(visit => [visit.company, visit])).values(),
];
/** The first or the second order of who was new or came back. */
const won = ({ opened, back, orders }: Week, place: 1 | 2) =>
  [...opened, ...back].flatMap(
    company =>
      orders
        .filter(order => order.company === company)
        .at(-place)
        ?.date.slice(0, 10) ?? [],
  );

const targets: Record<string, Target> = {
  'base.valid': {
    name: '有效拜访',
    goal: 5,
    isDaily: true,
    fined: 'visit',
    count: ({ valid }) => days(valid),
  },
  'base.value': {
    name: '价值拜访',
    goal: 3,
    isDaily: true,
    fined: 'visit',
    count: ({ valid, active }) => days(valid.filter(({ company }) => active.includes(company))),
  },
  'new_reborn.default': { name: '新开复活', goal: 3, fined: 'reborn', count: week => won(week, 1) },
  'new_reborn.remain': { name: '新开复活留存', goal: 1, count: week => won(week, 2) },
  'visit.days': { name: '拜访天数', goal: 5, count: ({ onSite }) => [...new Set(days(onSite))] },
  'visit.client': { name: '拜访客户', goal: 25, count: ({ onSite }) => days(onSite) },
  'visit.cover': { name: '拜访覆盖', goal: 20, count: ({ onSite }) => days(merchantsOf(onSite)) },
  'valid_acc.days': {
    name: '陪访天数',
    goal: 3,
    fined: 'visit',
    count: ({ accompanied }) => [...new Set(days(accompanied))],
  },
  'valid_acc.nums': { name: '陪访次数', goal: 5, count: ({ accompanied }) => days(accompanied) },
  'value_acc.default': {
    name: '价值陪访',
    goal: 2,
    fined: 'visit',
    count: ({ accompanied }) => days(accompanied.filter(({ accompany }) => accompany)),
  },
};

const FINE = 20;
/** What has already been gained by value visits. */
const GAINED = 9;

function figureOf({ goal, isDaily, count }: Target, week: Week) {
  const done = count(week);
  const passed = week.to.diff(week.from, 'day') + 1;
  return {
    target_value: goal,
    real_value: isDaily ? Math.round(done.length / Math.min(passed, 6)) : done.length,
    week_list: weekdays.slice(0, passed).map((desc, index) => {
      const day = week.from.add(index, 'day').format('YYYY-MM-DD');
      return { desc, is_show: true, real_value: done.filter(date => date === day).length };
    }),
  };
}

const isMissed = (target: Target, week: Week) => figureOf(target, week).real_value < target.goal;

function resultOf(target: Target, week: Week) {
  if (!isMissed(target, week)) return { reach_status: 2, reach_desc: '已达成' };
  if (!week.from.isBefore(monday())) return { reach_status: 1, reach_desc: '进行中' };
  return { reach_status: 3, reach_desc: target.fined ? `未达成，扣款${FINE}元` : '未达成' };
}

function monthly(figure: TargetFigure): TargetDetail {
  const peroid_date = dayjs().format('YYYY年MM月');
  const isReached = Number(figure.real_value) >= Number(figure.target_value);
  const [reach_status, reach_desc] = isReached ? [2, '已达成'] : [1, '进行中'];
  return {
    outer_list: [{ peroid_date, ...figure }],
    record_list: [{ peroid_date, reach_status, reach_desc }],
  };
}

const isSalesperson = ({ roleCode }: RequestBody) => Number(roleCode) === SALES;

export default (run: SampleRun): Handlers => {
  const exchanged = [16, 9].map((days, index) => ({
    desc: '兑换有效拜访',
    date: daysAgo(days),
    num: index + 1,
  }));
  const used = () => exchanged.reduce((sum, { num }) => sum + num, 0);
  const surplus = () => GAINED - used();
  const usedOn = (day: string) =>
    exchanged.filter(({ date }) => date === day).reduce((sum, { num }) => sum + num, 0);

  const accompaniedBy = ({ sales_name }: SampleSalesperson, from: Dayjs, to: Dayjs) =>
    run.visits.list(
      ({ manager, begin }) =>
        manager === sales_name && !begin.isBefore(from, 'day') && !begin.isAfter(to, 'day'),
    );
  function weekOf(from: Dayjs, body: RequestBody, person: SampleSalesperson): Week {
    const sunday = from.add(6, 'day');
    const to = sunday.isAfter(dayjs()) ? dayjs() : sunday;
    const work = performanceOf(run, sellersFor(body, person), from, to);
    return { ...work, from, to, accompanied: accompaniedBy(person, from, to) };
  }

  /** The last weeks. Pages that can exchange visits open on the end of their list, the others on its beginning. */
  function detailOf(body: RequestBody, person: SampleSalesperson): TargetDetail {
    const target = targets[body.action];
    const newest = [0, 1, 2, 3].map(back => weekOf(monday().subtract(back, 'week'), body, person));
    const weeks = /^(base|valid_acc)/.test(body.action) ? newest.reverse() : newest;
    const nameOf = ({ from }: Week) => `${from.format('MM.DD')}-${from.add(6, 'day').format('MM.DD')}`;
    return {
      outer_list: weeks.map(week => {
        const { week_list: inner_list, ...figure } = figureOf(target, week);
        return { ...figure, inner_list, peroid_date: nameOf(week) };
      }),
      record_list: weeks.map(week => ({ ...resultOf(target, week), peroid_date: nameOf(week) })),
      surplus_num: surplus(),
    };
  }

  /** How many of his merchants somebody has visited this month. */
  function poolOf(body: RequestBody, person: SampleSalesperson) {
    const { companies, onSite } = performanceOf(run, sellersFor(body, person), ...periods.month());
    return { target_value: companies.length, real_value: merchantsOf(onSite).length };
  }

  /** The people or the teams of a manager, and with which of them he was this month. */
  function coverageOf(isTeams: boolean, body: RequestBody, person: SampleSalesperson) {
    const visits = accompaniedBy(person, ...periods.month());
    const position = person.positions.find(({ position_id }) => position_id === Number(body.positionId));
    const groups = isTeams
      ? organisationsBelow(Number(position?.org_id)).map(({ org_name, org_id }) => ({
          desc: org_name,
          sellers: sellersIn(org_id),
        }))
      : sellersFor(body, person).map(seller => ({ desc: seller.sales_name, sellers: [seller] }));
    const acc_list = groups.map(({ desc, sellers }) => {
      const isCovered = visits.some(({ salesId }) => sellers.some(({ sales_id }) => sales_id === salesId));
      return { desc, is_show: isCovered ? 1 : 0 };
    });
    return {
      target_value: acc_list.length,
      real_value: acc_list.filter(({ is_show }) => is_show).length,
      acc_type: isTeams ? 2 : 1,
      acc_list,
    };
  }

  /** What the weeks that ended in a month have cost. */
  function deductionsIn(month: string, body: RequestBody, person: SampleSalesperson) {
    const own = isSalesperson(body) ? /^(base|new)/ : /acc/;
    const first = monday(dayjs(`${month}-01`));
    return [0, 1, 2, 3, 4]
      .map(index => first.add(index, 'week'))
      .filter(from => from.isBefore(monday()) && from.add(6, 'day').format('YYYY-MM') === month)
      .flatMap(from => {
        const week = weekOf(from, body, person);
        return Object.entries(targets)
          .filter(([action, target]) => target.fined && own.test(action) && isMissed(target, week))
          .map(([quota_type, { name, fined }]) => ({
            tital: `${name}未达标`,
            num: String(FINE),
            deduction_type: 1,
            quota_type,
            date: week.to.format('YYYY-MM-DD'),
            action: fined,
          }));
      });
  }

  return salesAnswersTo(assessmentOperations, {
    getDeduction(body, person) {
      const missed = deductionsIn(dayjs().format('YYYY-MM'), body, person);
      const deduction_money = (FINE * missed.length).toFixed(2);
      if (body.action === 'entrance') return { deduction_desc: `预计扣款¥${deduction_money}` };
      const summary = { document_url: '/gateway/sales-h5/knowledges/assessment', deduction_money };
      const week = weekOf(monday(), body, person);
      const figure = (action: string) => figureOf(targets[action], week);
      if (!isSalesperson(body))
        return {
          ...summary,
          is_protect: 0,
          valid_acc: { days: figure('valid_acc.days'), nums: figure('valid_acc.nums') },
          value_acc: figure('value_acc.default'),
          acc_cover: coverageOf(true, body, person),
        };
      return {
        ...summary,
        is_protect: 0,
        base_visit: { valid_visit: figure('base.valid'), value_visit: figure('base.value') },
        new_reborn_visit: {
          new_reborn: figure('new_reborn.default'),
          new_reborn_remain: figure('new_reborn.remain'),
        },
        pool_visit: poolOf(body, person),
        driver_visit: {
          days_visit: figure('visit.days'),
          client_visit: figure('visit.client'),
          cover_visit: figure('visit.cover'),
        },
      };
    },
    getBaseVisitDetail: detailOf,
    getNewRebornDetail: detailOf,
    getPoolVisitDetail: (body, person) => monthly(poolOf(body, person)),
    getDriverVisitDetail: detailOf,
    getAccDetail(body, person) {
      if (!String(body.action).startsWith('acc_cover')) return detailOf(body, person);
      const { acc_list: inner_list, ...figure } = coverageOf(
        body.action === 'acc_cover.salemanager',
        body,
        person,
      );
      return monthly({ ...figure, inner_list } as TargetFigure);
    },
    getExchangeCalender() {
      const sunday = dayjs().startOf('week');
      const week = Array.from({ length: 7 }, (_, index) => sunday.add(index, 'day'));
      return {
        peroid_date: `${week[0].format('MM.DD')}-${week[6].format('MM.DD')}`,
        surplus_num: surplus(),
        calender_list: week.map(day => {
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
    getDeductionDetail(body, person) {
      const list = deductionsIn(String(body.date), body, person).filter(
        ({ action }) => body.action === 'all' || body.action === action,
      );
      return { total: list.length, deduction_num: FINE * list.length, list };
    },
    getQuotaDeductionDetail(body, person) {
      const target = targets[String(body.quota_type)];
      const { week_list: _, ...figure } = figureOf(target, weekOf(monday(dayjs(body.date)), body, person));
      return [{ desc: target.name, date: body.date, num: String(FINE), ...figure }];
    },
  });
};
