/*
 * Measures a week of sales visits and orders against fixed goals. Each target's count turns the
 * week into a list of dates; figureOf makes the week's figure and the weekday breakdown from that
 * one list, so the two agree. isMissed compares the figure with the goal, and resultOf turns the
 * outcome into a status, adding the fine where there is one.
 */
import type { Dayjs } from 'dayjs';
import { monday } from '#dev/samples/dates';
import type { performanceOf } from '#dev/samples/performance';
import type { SampleVisit } from '#dev/samples/visits';

const weekdays = ['周一', '周二', '周三', '周四', '周五', '周六', '周日'];

/** What somebody has done in a week, and to which visits he came along. */
export type Week = ReturnType<typeof performanceOf> & { from: Dayjs; to: Dayjs; accompanied: SampleVisit[] };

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
/**
 * Keeps one visit per company. A later visit replaces an earlier one but keeps its place: A on
 * Monday, B on Tuesday, A on Wednesday gives A's Wednesday visit, then B's.
 */
export const merchantsOf = (visits: SampleVisit[]) => [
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

/**
 * For the new_reborn targets, won takes orders from the end of the list, so orders must run latest
 * first. A company with a single order has nothing at place 2 and drops out.
 */
export const targets: Record<string, Target> = {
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
    // The set makes two accompanied visits on one day count as one day.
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

export const FINE = 20;
/**
 * Both ends count, so Monday to Wednesday is 3 days. A daily goal divides by at most 6: 28 visits
 * in a full week give 28 / 6, rounded to 5.
 */
export function figureOf({ goal, isDaily, count }: Target, week: Week) {
  const done = count(week);
  const passed = week.to.diff(week.from, 'day') + 1;
  return {
    target_value: goal,
    real_value: isDaily ? Math.round(done.length / Math.min(passed, 6)) : done.length,
    week_list: weekdays.slice(0, passed).map((desc, index) => {
      // Must use the same format as days(), as the dates are compared as text. The labels fit only
      // if the week starts on a Monday.
      const day = week.from.add(index, 'day').format('YYYY-MM-DD');
      return { desc, is_show: true, real_value: done.filter(date => date === day).length };
    }),
  };
}

export const isMissed = (target: Target, week: Week) => figureOf(target, week).real_value < target.goal;

/**
 * The order matters: a goal already reached shows as such even in a running week, and a miss is
 * final only for a week that began before monday().
 */
export function resultOf(target: Target, week: Week) {
  if (!isMissed(target, week)) return { reach_status: 2, reach_desc: '已达成' };
  if (!week.from.isBefore(monday())) return { reach_status: 1, reach_desc: '进行中' };
  return { reach_status: 3, reach_desc: target.fined ? `未达成，扣款${FINE}元` : '未达成' };
}
