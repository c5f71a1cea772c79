/*
 * Answers the pages on which salespeople and managers follow their visit targets, the deductions
 * for missed ones and the exchange of value visits. Work is gathered for a week or a month and
 * measured against the shared targets, which are looked up by the action in the request. Exchanges
 * are the only state kept here: setExchangeVisit adds to them, and the calendar, the records and
 * the remaining surplus are worked out from them each time. The role in the request decides which
 * targets apply.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { assessmentOperations } from '#/features/sales/earnings/assessment/operations';
import type { TargetDetail, TargetFigure } from '#/features/sales/earnings/assessment/records';
import { reckonedMonth } from '#dev/samples/commission';
import { monday, periods } from '#dev/samples/dates';
import { organisationsBelow } from '#dev/samples/organisations';
import { performanceOf } from '#dev/samples/performance';
import { SALES, type SampleSalesperson } from '#dev/samples/salespeople';
import { sellersIn } from '#dev/samples/sellers';
import { type Handlers, Refusal, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';
import { FINE, figureOf, isMissed, merchantsOf, resultOf, targets, type Week } from './assessment/targets';

/**
 * The end of the latest finished week, which is also the newest one that deductionsIn can charge
 * for.
 */
const lastSunday = monday().subtract(1, 'day').format('YYYY-MM-DD');
export const sampleParams = {
  ViewManageWardenDetail: { action: 'valid_acc.days' },
  ViewCutPaymentDetail: { deduction_type: 1, quota_type: 'base.valid', date: lastSunday },
};

function monthly(figure: TargetFigure): TargetDetail {
  const peroid_date = dayjs().format('YYYY年MM月');
  // Both values may be text, so they are converted to avoid comparing them letter by letter, where
  // "9" would be above "10". Meeting the target exactly counts as reached.
  const isReached = Number(figure.real_value) >= Number(figure.target_value);
  const [reach_status, reach_desc] = isReached ? [2, '已达成'] : [1, '进行中'];
  return {
    outer_list: [{ peroid_date, ...figure }],
    record_list: [{ peroid_date, reach_status, reach_desc }],
  };
}

/** So many value visits can be exchanged for one day. */
const MOST_A_DAY = 3;

/**
 * The role comes from the request, not from the person who is signed in.
 */
const isSalesperson = ({ roleCode }: RequestBody) => Number(roleCode) === SALES;

export default (run: SampleRun): Handlers => {
  // Shared by all people of this run, so readers must filter by salesId. It lasts as long as these
  // handlers do.
  const exchanged: { salesId: number; desc: string; date: string; num: number }[] = [];

  // Visits name the manager they were made with, so they are matched by name and not by id. Both
  // the first and the last day count.
  const accompaniedBy = ({ sales_name }: SampleSalesperson, from: Dayjs, to: Dayjs) =>
    run.visits.list(
      ({ manager, begin }) =>
        manager === sales_name && !begin.isBefore(from, 'day') && !begin.isAfter(to, 'day'),
    );
  function workIn(from: Dayjs, to: Dayjs, body: RequestBody, person: SampleSalesperson): Week {
    const work = performanceOf(run, sellersFor(body, person), from, to);
    return { ...work, from, to, accompanied: accompaniedBy(person, from, to) };
  }
  function weekOf(from: Dayjs, body: RequestBody, person: SampleSalesperson) {
    const sunday = from.add(6, 'day');
    // The running week ends today, so on a Wednesday it covers three days. A finished week ends on
    // its Sunday, which deductionsIn uses as the date of the deduction.
    return workIn(from, sunday.isAfter(dayjs()) ? dayjs() : sunday, body, person);
  }

  /** The value visits of the month until yesterday, and what has become of them. */
  function exchangesOf(body: RequestBody, person: SampleSalesperson) {
    // Salespeople exchange their own value visits, managers those they accompanied.
    const { count } = targets[isSalesperson(body) ? 'base.value' : 'value_acc.default'];
    const value_visit_num = count(workIn(...reckonedMonth(), body, person)).length;
    const record_list = exchanged.filter(({ salesId }) => salesId === person.sales_id);
    const change_num = record_list.reduce((sum, { num }) => sum + num, 0);
    // Nothing is marked on the visits themselves. With 8 value visits and 3 exchanged, the surplus
    // of 5 is simply the difference.
    return { value_visit_num, change_num, surplus_num: value_visit_num - change_num, record_list };
  }

  /** How many were exchanged for a day, and how many more can be. */
  function exchangedOn(date: string, { surplus_num, record_list }: ReturnType<typeof exchangesOf>) {
    const changed_num = record_list
      .filter(record => record.date === date)
      .reduce((sum, { num }) => sum + num, 0);
    // The smaller of the day's room and the surplus counts. After 1 exchange on a day 2 more fit,
    // but a surplus of 1 allows only 1, and the result doesn't fall below 0.
    return { changed_num, allow_change: Math.max(0, Math.min(MOST_A_DAY - changed_num, surplus_num)) };
  }

  /** The last weeks. Pages that can exchange visits open on the end of their list, the others on its beginning. */
  function detailOf(body: RequestBody, person: SampleSalesperson): TargetDetail {
    const target = targets[body.action];
    // Begins with the running week and goes back three more.
    const newest = [0, 1, 2, 3].map(back => weekOf(monday().subtract(back, 'week'), body, person));
    // Actions such as base.valid put the oldest week first, so the running one stands at the end.
    // For visit.days it stays at the beginning.
    const weeks = /^(base|valid_acc)/.test(body.action) ? newest.reverse() : newest;
    // The name shows the whole week up to Sunday, even while week.to is still today.
    const nameOf = ({ from }: Week) => `${from.format('MM.DD')}-${from.add(6, 'day').format('MM.DD')}`;
    return {
      outer_list: weeks.map(week => {
        const { week_list: inner_list, ...figure } = figureOf(target, week);
        return { ...figure, inner_list, peroid_date: nameOf(week) };
      }),
      record_list: weeks.map(week => ({ ...resultOf(target, week), peroid_date: nameOf(week) })),
      surplus_num: exchangesOf(body, person).surplus_num,
    };
  }

  /** How many of his merchants somebody has visited this month. */
  function poolOf(body: RequestBody, person: SampleSalesperson) {
    // The target is a number of merchants, so the visits are turned into merchants before they are
    // counted.
    const { companies, onSite } = performanceOf(run, sellersFor(body, person), ...periods.month());
    return { target_value: companies.length, real_value: merchantsOf(onSite).length };
  }

  /** The people or the teams of a manager, and with which of them he was this month. */
  function coverageOf(isTeams: boolean, body: RequestBody, person: SampleSalesperson) {
    const visits = accompaniedBy(person, ...periods.month());
    const position = person.positions.find(({ position_id }) => position_id === Number(body.positionId));
    // Teams and single people are brought into the same shape, a name with its sellers, so that
    // one test serves both. A person is a group of one.
    const groups = isTeams
      ? organisationsBelow(Number(position?.org_id)).map(({ org_name, org_id }) => ({
          desc: org_name,
          sellers: sellersIn(org_id),
        }))
      : sellersFor(body, person).map(seller => ({ desc: seller.sales_name, sellers: [seller] }));
    const acc_list = groups.map(({ desc, sellers }) => {
      // One accompanied visit with any seller of a group covers it. If two people of the same team
      // were accompanied and none of two other teams, 1 of 3 is reached.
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
    // Picks the targets by the start of their action for salespeople and by acc anywhere in it for
    // managers. An action such as visit.days matches neither and is never charged.
    const own = isSalesperson(body) ? /^(base|new)/ : /acc/;
    // The week that holds the 1st may begin in the month before. It still belongs here, because a
    // week counts for the month of its Sunday.
    const first = monday(dayjs(`${month}-01`));
    // Five weeks are enough, as no month has more Sundays. If the 1st is a Sunday, they end on the
    // 1st, 8th, 15th, 22nd and 29th. The filter drops a fifth week that ends in the next month,
    // and also the running week, whose targets can still be met.
    return [0, 1, 2, 3, 4]
      .map(index => first.add(index, 'week'))
      .filter(from => from.isBefore(monday()) && from.add(6, 'day').format('YYYY-MM') === month)
      .flatMap(from => {
        const week = weekOf(from, body, person);
        // The fined field does two things: it marks a target as one that costs money, and it
        // becomes the action by which getDeductionDetail sorts the deductions into tabs.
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
      // The entrance shows one line only, so it is answered before the figures of the week are
      // worked out.
      if (body.action === 'entrance') return { deduction_desc: `预计扣款¥${deduction_money}` };
      const summary = { document_url: '/gateway/sales-h5/knowledges/assessment', deduction_money };
      // The figures are of the running week, while the deductions above come from weeks that are
      // over.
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
      // Coverage is measured over the month and has no weekly list, so it is split off here. The
      // other actions go the way of the weekly targets.
      if (!String(body.action).startsWith('acc_cover')) return detailOf(body, person);
      // This one action asks about teams, and any other that begins with acc_cover about people.
      const { acc_list: inner_list, ...figure } = coverageOf(
        body.action === 'acc_cover.salemanager',
        body,
        person,
      );
      return monthly({ ...figure, inner_list } as TargetFigure);
    },
    getExchangeCalender(body, person) {
      // Worked out once for all seven days, so each day is offered the same surplus. What may be
      // exchanged on one day is therefore not yet taken off the others.
      const exchanges = exchangesOf(body, person);
      // Where startOf begins the week depends on the locale of dayjs, whereas the targets count
      // their weeks from monday.
      const sunday = dayjs().startOf('week');
      const week = Array.from({ length: 7 }, (_, index) => sunday.add(index, 'day'));
      return {
        peroid_date: `${week[0].format('MM.DD')}-${week[6].format('MM.DD')}`,
        surplus_num: exchanges.surplus_num,
        calender_list: week.map(day => {
          const date = day.format('YYYY-MM-DD');
          // Today and earlier days are open. Later ones are still listed, but with nothing to
          // exchange.
          const isOpen = !day.isAfter(dayjs(), 'day');
          const { changed_num, allow_change } = exchangedOn(date, exchanges);
          return { date, is_show: isOpen ? 1 : 0, allow_change: isOpen ? allow_change : 0, changed_num };
        }),
      };
    },
    getExchangeRecord: exchangesOf,
    setExchangeVisit({ exchange_date: date, exchange_num: num, ...body }, person) {
      // The limit is worked out again from the stored exchanges before anything is added, so a
      // refusal changes nothing. With 2 already exchanged on the day, asking for 2 more is refused
      // because 1 is left at most.
      if (num > exchangedOn(date, exchangesOf(body, person)).allow_change)
        throw new Refusal('可兑换的次数不足');
      // Added at the front, so the records come newest first.
      exchanged.unshift({ salesId: person.sales_id, desc: '兑换有效拜访', date, num });
      return {};
    },
    getDeductionTab: () => [
      { label: '全部', action: 'all' },
      { label: '拜访', action: 'visit' },
      { label: '新开复活', action: 'reborn' },
    ],
    // The oldest month comes first and the present one last.
    getCalender: () => [2, 1, 0].map(back => dayjs().subtract(back, 'month').format('YYYY-MM')),
    getDeductionDetail(body, person) {
      const list = deductionsIn(String(body.date), body, person).filter(
        ({ action }) => body.action === 'all' || body.action === action,
      );
      // Both sums are taken after the filter and so belong to the chosen tab, not to the whole
      // month.
      return { total: list.length, deduction_num: FINE * list.length, list };
    },
    getQuotaDeductionDetail(body, person) {
      const target = targets[String(body.quota_type)];
      // Any day of a week leads to the same Monday, so the Sunday stored with a deduction finds
      // its own week again. The weekly list is taken out, as the answer carries the figures alone.
      const { week_list: _, ...figure } = figureOf(target, weekOf(monday(dayjs(body.date)), body, person));
      return [{ desc: target.name, date: body.date, num: String(FINE), ...figure }];
    },
  });
};
