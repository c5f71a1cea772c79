/*
 * Answers requests about a salesperson's points: the totals of this month and the last, the rank
 * they lead to, and the rewards or penalties booked. Both totals come from monthOf, which adds a
 * base, sales points, worked days and bookings. The rank is taken from last month's total; this
 * month's total only decides how many points the next rank still needs. Nothing is stored between
 * requests, as the bookings are constants.
 */
import { pointsOperations } from '#/features/sales/earnings/points/operations';
import type { MonthPoints } from '#/features/sales/earnings/points/records';
import { reckonedMonth, sharePoints } from '#dev/samples/commission';
import type { SampleSalesperson } from '#dev/samples/salespeople';
import { type Handlers, type RequestBody, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';

export const sampleParams = { ViewScoreExplain: { selectedIndex: 1 } };

/** Of the last month; those of a month are given when it has ended. */
const rewards = [
  { score_details: '月度新开冠军', score_nums: 30, score_project_class: '业绩激励' },
  { score_details: '带教新员工', score_nums: 20, score_project_class: '团队贡献' },
  { score_details: '商品知识考试满分', score_nums: 10, score_project_class: '学习任务' },
];
const penalties = [
  { score_details: '拜访定位异常', score_nums: -10, score_project_class: '过程管理' },
  { score_details: '商户投诉', score_nums: -5, score_project_class: '投诉违规' },
];
const sumOf = (bookings: typeof rewards) => bookings.reduce((sum, { score_nums }) => sum + score_nums, 0);

const BASE = 100;
const ranks = ['青铜销售', '白银销售', '黄金销售', '铂金销售', '钻石销售'];
const progress = ranks.map((_, index) => ({ score: 100 * (index + 1), name: `P${index + 1}` }));

export default ({ companies }: SampleRun): Handlers => {
  function monthOf(back: number, body: RequestBody, person: SampleSalesperson) {
    const [from, to] = reckonedMonth(back);
    // The + 1 counts both ends: from the 1st to the 30th diff gives 29, so 30 days are listed. Day
    // 0 is Sunday, which does not count as worked.
    const days = Array.from({ length: to.diff(from, 'day') + 1 }, (_, index) => from.add(index, 'day'));
    const worked = days.filter(day => day.day() > 0).length;
    const parts = {
      score_base: BASE,
      salary_score: sharePoints(companies, sellersFor(body, person), back),
      absent_score: worked,
      reward_score: back ? sumOf(rewards) : 0,
      reduce_score: back ? sumOf(penalties) : 0,
    };
    // The days worked enter the sum once, as absent_score. absent_nums is added to the result only
    // afterwards, or they would count twice.
    const score_nums = Object.values(parts).reduce((sum, part) => sum + part);
    return { ...parts, absent_nums: worked, score_nums } satisfies MonthPoints;
  }

  return salesAnswersTo(pointsOperations, {
    getBdScoreV2(body, person) {
      const [now, last] = [0, 1].map(back => monthOf(back, body, person));
      // A total of 347 gives 3 - 1 = 2, so P3 with the range 300-399; 500 and more stay at the
      // last rank. The total must be at least 100, else place is -1 and the destructuring below
      // throws.
      const place = Math.min(Math.floor(last.score_nums / 100), ranks.length) - 1;
      const { score, name } = progress[place];
      // Undefined at the top rank, which leaves explain undefined as well.
      const next = progress[place + 1];
      return {
        last_month: { ...last, rank: name },
        this_month: now,
        other: {
          level: `${name}-1`,
          rank: ranks[place],
          range: `${score}-${score + 99}`,
          lastscore: last.score_nums,
          thisscore: now.score_nums,
          progress,
          is_regulars: '已转正',
          regulars_desc: '转正后按薪级发放底薪。',
          explain: next && {
            head: '本月再得',
            score: String(Math.max(0, next.score - now.score_nums)),
            middle: '积分，即可晋升为',
            rank: ranks[place + 1],
          },
        },
      };
    },
    getBdScore: (body, person) => ({ score: monthOf(0, body, person).score_nums }),
    getBdObtainScore({ score_type }) {
      const list = score_type === 1 ? rewards : penalties;
      return {
        countscore: sumOf(list),
        list: list.map(booking => ({
          ...booking,
          score_nums: booking.score_nums > 0 ? `+${booking.score_nums}` : booking.score_nums,
        })),
      };
    },
  });
};
