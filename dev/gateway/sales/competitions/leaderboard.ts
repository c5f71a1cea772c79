import dayjs from 'dayjs';
import { leaderboardOperations } from '#/features/sales/competitions/leaderboard/operations';
import type { RankEntry } from '#/features/sales/competitions/leaderboard/records';
import { type Handlers, salesAnswersTo } from '../../sample';

const names = ['孙立群', '周海燕', '马超', '何静', '罗志远', '高翔', '梁雪', '宋佳', '郑凯', '谢婷婷'];
const orgs = ['望京组', '中关村一部销售二组', '方庄组', '双井组'];

const periods = ['日榜', '周榜', '月榜'].map((name, index) => ({ id: index + 1, name }));
const rankings = [
  { id: 1, name_cn: '成交额榜', sku_tip_info: '成交额(元)', time_dim: periods },
  { id: 2, name_cn: '新开商户榜', sku_tip_info: '新开(家)', time_dim: [periods[2]], nav_bg_color: '#5B2A86' },
  { id: 3, name_cn: '拜访榜', sku_tip_info: '拜访(次)', time_dim: periods.slice(0, 2) },
  { id: 4, name_cn: '品类新开榜', sku_tip_info: '品类(个)', time_dim: periods },
];

/** From the eleventh on, surnames and names of the first ten in other pairs. */
const nameOf = (place: number) => {
  const [index, round] = [(place - 1) % names.length, Math.floor((place - 1) / names.length)];
  return names[index][0] + names[(index + round) % names.length].slice(1);
};

/** What the salesperson at a place has reached: never more than the one before him. */
const figure = (place: number, size: number) => size * (100 - place) - ((place * 37) % 90);

/** The salesperson at a place, from 1. */
function entry(place: number, name = nameOf(place), size = 100): RankEntry {
  return {
    rank_no: place,
    user_name: name,
    head_img: `icon/avatar_${place % 6}`,
    org_name: orgs[place % orgs.length],
    prev_rank_diff: place % 6 === 5 ? '新上榜' : ((place + 1) % 5) - 2,
    after_diff: figure(place, size) - figure(place + 1, size),
    before_diff: figure(place - 1, size) - figure(place, size),
    quota_values: figure(place, size),
  };
}

const OWN = 36;

export default (): Handlers =>
  salesAnswersTo(leaderboardOperations, {
    getRankingListButton: () => rankings,
    rankingList({ ranking_id, time_dim }, { sales_name }) {
      const size = 100 * (Number(time_dim) || 1) + Number(ranking_id);
      const places = (from: number, to: number) =>
        Array.from({ length: to - from + 1 }, (_, index) => entry(from + index, undefined, size));
      return {
        update_time: dayjs().format('YYYY-MM-DD 06:00'),
        top_3_list: places(1, 3),
        top_list: places(1, 10),
        before_after_list: [
          ...places(OWN - 5, OWN - 1),
          entry(OWN, sales_name, size),
          ...places(OWN + 1, OWN + 5),
        ],
        self: entry(OWN, sales_name, size),
      };
    },
  });
