/*
 * Ranks the sellers by a chosen measure over a day, week or month and compares each place with the
 * span just before. Both rankings are computed from the run's performance on every request. The
 * ids in `rankings` and `spans` come back in the request and select the measure and the period.
 */
import dayjs from 'dayjs';
import { leaderboardOperations } from '#/features/sales/competitions/leaderboard/operations';
import type { RankEntry } from '#/features/sales/competitions/leaderboard/records';
import { periods } from '#dev/samples/dates';
import { performanceOf } from '#dev/samples/performance';
import { type Seller, sellers } from '#dev/samples/sellers';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';

/**
 * `period` is a function called per request, so the dates follow the clock.
 */
const spans = [
  { id: 1, name: '日榜', period: periods.today },
  { id: 2, name: '周榜', period: periods.week },
  { id: 3, name: '月榜', period: periods.month },
];

type Measure = (work: ReturnType<typeof performanceOf>) => number;
/**
 * Keyed by the ids in `rankings`; a new ranking needs an entry in both.
 */
const measures: Record<number, Measure> = {
  1: ({ amount }) => amount,
  2: ({ opened }) => opened.length,
  3: ({ onSite }) => onSite.length,
  4: ({ orders }) => orders.length,
};

const time_dim = spans.map(({ id, name }) => ({ id, name }));
/**
 * New merchants are ranked by month alone, visits by day and week.
 */
const rankings = [
  { id: 1, name_cn: '成交额榜', sku_tip_info: '成交额(元)', time_dim },
  {
    id: 2,
    name_cn: '新开商户榜',
    sku_tip_info: '新开(家)',
    time_dim: [time_dim[2]],
    nav_bg_color: '#5B2A86',
  },
  { id: 3, name_cn: '拜访榜', sku_tip_info: '拜访(次)', time_dim: time_dim.slice(0, 2) },
  { id: 4, name_cn: '订单榜', sku_tip_info: '订单(单)', time_dim },
];

const rivals = sellers.filter(({ business_type }) => business_type === 'b_crm');

export default (run: SampleRun): Handlers => {
  /** The best first. */
  function ranked(measure: Measure, from: dayjs.Dayjs, to: dayjs.Dayjs) {
    return rivals
      .map(seller => ({ seller, value: measure(performanceOf(run, [seller], from, to)) }))
      .sort((one, other) => other.value - one.value);
  }
  // Without a second value the difference is 0, which covers the last entry, who has nobody after
  // him.
  const difference = (one: number, other = one) => Number((one - other).toFixed(2));

  return salesAnswersTo(leaderboardOperations, {
    getRankingListButton: () => rankings,
    rankingList({ ranking_id, time_dim }, { sales_id }) {
      // An unknown ranking falls back to the first measure, and an unknown span to the day.
      const measure = measures[Number(ranking_id)] ?? measures[1];
      const [from, to] = (spans.find(({ id }) => id === Number(time_dim)) ?? spans[0]).period();
      const now = ranked(measure, from, to);
      // Both ends count: the 4th to the 6th is 2 + 1 = 3 days, so the span before is the 1st to
      // the 3rd.
      const length = to.diff(from, 'day') + 1;
      const before = ranked(measure, from.subtract(length, 'day'), from.subtract(1, 'day'));
      // Both rankings hold the same seller objects, so everybody is found. Moving from index 4 to
      // index 1 gives a `prev_rank_diff` of 3, a rise.
      const placeBefore = (seller: Seller) => before.findIndex(entry => entry.seller === seller);

      const entries = now.map(
        ({ seller, value }, place): RankEntry => ({
          rank_no: place + 1,
          user_name: seller.sales_name,
          head_img: `icon/avatar_${seller.sales_id % 6}`,
          org_name: seller.org_name,
          prev_rank_diff: placeBefore(seller) - place,
          after_diff: difference(value, now[place + 1]?.value),
          before_diff: difference(now[place - 1]?.value ?? value, value),
          quota_values: value,
        }),
      );
      // -1 when the user is not a rival; he then gets no neighbours and no `self`. At index 7 the
      // neighbours are indexes 2 to 12, five on either side.
      const own = now.findIndex(({ seller }) => seller.sales_id === sales_id);
      // In `self` the two gaps swap names, so there `after_diff` is the distance to the one ahead.
      const { after_diff, before_diff, ...self } = entries[own] ?? {};
      return {
        update_time: dayjs().format('YYYY-MM-DD HH:00'),
        top_3_list: entries.slice(0, 3),
        top_list: entries.slice(0, 10),
        before_after_list: own < 0 ? [] : entries.slice(Math.max(0, own - 5), own + 6),
        self: own < 0 ? undefined : { ...self, after_diff: before_diff, before_diff: after_diff },
      };
    },
  });
};
