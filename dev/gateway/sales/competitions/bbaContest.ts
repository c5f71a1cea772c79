import dayjs from 'dayjs';
import { bbaContestOperations } from '#/features/sales/competitions/bbaContest/operations';
import type { BBARankEntry } from '#/features/sales/competitions/bbaContest/records';
import { salespeople } from '#dev/samples/salespeople';
import { type Handlers, salesAnswersTo } from '../../sample';

const monthsBack = (count: number) => dayjs().subtract(count, 'month');
const keyOf = (count: number) => Number(monthsBack(count).format('YYYYMM'));

export const sampleParams = { ViewMyBBA: { scene_id: keyOf(0) } };

const months = (type?: unknown) =>
  [2, 1, 0].map(count => ({
    key: keyOf(count),
    type: Number(type) || 1,
    name: monthsBack(count).format('M月'),
  }));

const titles = { rank_title: '排名', name_title: '销售姓名' };

function ranking(entries: BBARankEntry[], own: string) {
  const [first, second, third] = entries;
  return {
    top3: { first, second, third },
    table_info: entries,
    self_info: entries.find(({ name }) => name === own),
  };
}

const people = salespeople.map(({ sales_name: name, sales_id: uid }, index) => ({
  rank: index + 1,
  name,
  uid,
  org_info: '望京组',
}));

export default (): Handlers =>
  salesAnswersTo(bbaContestOperations, {
    getColumn: () => ['GMV增长', '日活增长', '勋章榜'].map((name, index) => ({ type: index + 1, name })),
    getBBASearchButton: ({ type }) => months(type),
    getBBAList: ({ key, type }, { sales_name }) => ({
      explain: `统计截至${dayjs().format('M月D日')}`,
      table_title: { ...titles, value_title: Number(type) === 2 ? '日活增长' : '增长绝对值' },
      ...ranking(
        people.map((person, index) => ({ ...person, value: (Number(key) % 100) * 100 - index * 40 })),
        sales_name,
      ),
    }),
    getBBARule: () => '每月按增长排名，当月前三名各得一枚勋章。',
    getMedalList: (_, { sales_name }) => ({
      table_title: { ...titles, car_title: 'CAR值', value_title: '勋章数' },
      ...ranking(
        people.map((person, index) => ({ ...person, car: 36 - index * 3, medal_nums: 9 - index })),
        sales_name,
      ),
    }),
    processQuotaIsShow: () => ({ process_quota_is_show: true }),
    getProcessQuotaInfo: ({ scene_id }) => ({
      explain: '每日更新，月底结算',
      car: { value: Number(scene_id) % 100, name: 'CAR总值', formula: 'CAR总值 = 新开 + 活跃 + 客单价' },
      table_info: [
        {
          name: '新开',
          value: 6,
          info: [
            { name: '新开商户', value: 3 },
            { name: '复活商户', value: 1 },
          ],
        },
        { name: '活跃', value: '', info: [{ name: '日活', value: 12 }] },
        {
          name: '客单价',
          value: 4,
          info: ['蔬菜', '肉禽', '米面', '调料'].map((name, index) => ({ name, value: 320 - index * 40 })),
        },
      ],
    }),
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
