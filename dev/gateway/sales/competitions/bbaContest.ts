/*
 * Answers the contest operations with rankings worked out from the run's performance on each
 * request, so nothing is stored here. A month key such as 202403 is turned into days by `daysOf`,
 * `performanceOf` gives the work done in them, and `ranking` orders the rivals by whatever measure
 * it is handed. Growth compares a month with the one before it; the medal list builds on the
 * growth rankings of finished months.
 */
import dayjs from 'dayjs';
import { bbaContestOperations } from '#/features/sales/competitions/bbaContest/operations';
import type { BBARankEntry } from '#/features/sales/competitions/bbaContest/records';
import { performanceOf } from '#dev/samples/performance';
import { type Seller, sellers } from '#dev/samples/sellers';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { sellersFor } from '../whose';

/**
 * Day.js falls back to the last day of a shorter month, so one month before 31 March is still in
 * February and no month is skipped.
 */
const monthsBack = (count: number) => dayjs().subtract(count, 'month');
const keyOf = (count: number) => Number(monthsBack(count).format('YYYYMM'));

export const sampleParams = { ViewMyBBA: { scene_id: keyOf(0) } };

/**
 * Oldest first, with the running month last. A missing type counts as 1.
 */
const months = (type?: unknown) =>
  [2, 1, 0].map(count => ({
    key: keyOf(count),
    type: Number(type) || 1,
    name: monthsBack(count).format('M月'),
  }));

const titles = { rank_title: '排名', name_title: '销售姓名' };

type Work = ReturnType<typeof performanceOf>;

/**
 * Only sellers of this business type compete; others who ask get the list without a `self_info`.
 */
const rivals = sellers.filter(({ business_type }) => business_type === 'b_crm');

/** The days of a month so far, or of the one before it up to the same day. */
function daysOf(key: unknown, before = 0) {
  // The key lacks a day, so '01' is added: 202403 with `before` 1 gives 1 February 2024.
  const month = dayjs(`${key}01`).subtract(before, 'month');
  const isRunning = Number(key) === keyOf(0);
  // The key decides whether days are cut off, not the month that results, so a running month is
  // compared with equally many days. On 10 March both spans have ten days; on 31 March the earlier
  // one stops at the end of February, since `daysInMonth` is smaller. Finished months count in
  // full.
  const last = isRunning ? Math.min(dayjs().date(), month.daysInMonth()) : month.daysInMonth();
  return [month, month.date(last)] as const;
}

const carOf = ({ opened, back, active }: Work) => opened.length + back.length + active.length;

export default (run: SampleRun): Handlers => {
  /** Everybody with his figures, the best first, and the user among them. */
  function ranking(measure: (seller: Seller) => Partial<BBARankEntry> & { sum: number }, own: string) {
    // `map` makes a new array before `sort` changes it, so the shared `rivals` keep their order.
    // Equal sums stay in that order and still get different ranks. `sum` serves the sorting and is
    // taken out of the answer.
    const entries = rivals
      .map(seller => ({ seller, ...measure(seller) }))
      .sort((one, other) => other.sum - one.sum)
      .map(
        ({ seller, sum: _, ...figures }, index): BBARankEntry => ({
          ...figures,
          rank: index + 1,
          name: seller.sales_name,
          uid: seller.sales_id,
          org_info: seller.org_name,
        }),
      );
    const [first, second, third] = entries;
    return {
      top3: { first, second, third },
      table_info: entries,
      self_info: entries.find(({ name }) => name === own),
    };
  }
  // Type 2 counts active customers; any other type compares amounts, rounded to whole numbers. The
  // result is negative when the month falls behind.
  function growthOf(seller: Seller, key: unknown, type: unknown) {
    const [now, before] = [0, 1].map(back => performanceOf(run, [seller], ...daysOf(key, back)));
    return Number(type) === 2
      ? now.active.length - before.active.length
      : Math.round(now.amount - before.amount);
  }
  const growthRanking = (key: unknown, type: unknown, own: string) =>
    ranking(seller => {
      // The figure shown is also the one sorted by.
      const value = growthOf(seller, key, type);
      return { value, sum: value };
    }, own);

  return salesAnswersTo(bbaContestOperations, {
    getColumn: () => ['GMV增长', '日活增长', '勋章榜'].map((name, index) => ({ type: index + 1, name })),
    getBBASearchButton: ({ type }) => months(type),
    getBBAList: ({ key, type }, { sales_name }) => ({
      explain: `统计截至${dayjs().format('M月D日')}`,
      table_title: { ...titles, value_title: Number(type) === 2 ? '日活增长' : '增长绝对值' },
      ...growthRanking(key, type, sales_name),
    }),
    getBBARule: () => '每月按增长排名，当月前三名各得一枚勋章。',
    // The top three by amount growth in each of the last two months win a medal, so a seller can
    // have at most two. Taking their `uid` needs at least three rivals.
    getMedalList(_, { sales_name }) {
      // The running month has no winners yet.
      const winners = [1, 2].flatMap(back =>
        Object.values(growthRanking(keyOf(back), 1, sales_name).top3).map(({ uid }) => uid),
      );
      return {
        table_title: { ...titles, car_title: 'CAR值', value_title: '勋章数' },
        ...ranking(seller => {
          const medal_nums = winners.filter(uid => uid === seller.sales_id).length;
          const car = carOf(performanceOf(run, [seller], ...daysOf(keyOf(0))));
          // Medals outweigh CAR as long as CAR stays under 1000: one medal with 12 makes 1012 and
          // beats no medal with 40. CAR then decides between equal medals.
          return { car, medal_nums, sum: medal_nums * 1000 + car };
        }, sales_name),
      };
    },
    processQuotaIsShow: () => ({ process_quota_is_show: true }),
    // `scene_id` is a month key here, and the rest of the body tells `sellersFor` whose work to
    // add up.
    getProcessQuotaInfo({ scene_id, ...body }, person) {
      const work = performanceOf(run, sellersFor(body, person), ...daysOf(scene_id));
      const { opened, back, active } = work;
      return {
        explain: '每日更新，月底结算',
        car: { value: carOf(work), name: 'CAR总值', formula: 'CAR总值 = 新开 + 复活 + 活跃' },
        table_info: [
          {
            name: '新开',
            value: opened.length + back.length,
            info: [
              { name: '新开商户', value: opened.length },
              { name: '复活商户', value: back.length },
            ],
          },
          { name: '活跃', value: active.length, info: [{ name: '下单商户', value: active.length }] },
        ],
      };
    },
    // The thresholds rise by ten: 10, 20, 30 and 40.
    getMedalSill: () => ({
      medal_sill: ['铜牌', '银牌', '金牌', '钻石'].map((name, index) => ({ name, value: 10 * (index + 1) })),
    }),
    getPollenScene: () => ['第一期', '第二期'].map((name, index) => ({ id: index + 1, name })),
    getPollenInfo: ({ scene_id }) => [
      {
        name: '销售花粉',
        value: '',
        info: [
          {
            name: '新开',
            value: 110 * Number(scene_id),
            window: {
              title: '新开花粉',
              desc: '每新开一家商户',
              table_title: ['当月新开', '花粉'],
              table_info: [
                ['1-3家', '110'],
                ['4家以上', '220'],
              ],
            },
          },
          { name: '复活', value: 55 },
        ],
      },
    ],
  });
};
