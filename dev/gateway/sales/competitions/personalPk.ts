import dayjs from 'dayjs';
import { personalPkOperations } from '#/features/sales/competitions/personalPk/operations';
import type { PkRecord } from '#/features/sales/competitions/personalPk/records';
import { salespeople } from '#dev/samples/salespeople';
import { type Handlers, salesAnswersTo } from '../../sample';

export const sampleParams = { ViewPkResult: { type: 1, id: 21, result: 2 } };

const rules = ['本周GMV之争', '新开商户大比拼', '蔬菜品类冲刺'];

const battle = (id: number): PkRecord => {
  const [promoter, receiver] = [salespeople[id % 2 ? 0 : 1], salespeople[id % 2 ? 1 : 0]];
  return {
    id,
    rule_name: rules[id % rules.length],
    promoter_name: promoter.sales_name,
    promoter_org_path_name: promoter.positions[0].org_path_name,
    receiver_name: receiver.sales_name,
    receiver_org_path_name: receiver.positions[0].org_path_name,
  };
};

/** The same battle with the figures that decide it. */
const detail = (id: number) => {
  const { rule_name, promoter_name, promoter_org_path_name, receiver_name, receiver_org_path_name } =
    battle(id);
  return {
    pk_rule_name: rule_name,
    settle_time: dayjs().add(30, 'hour').unix(),
    quota_description: { gmv: '当日GMV(元)', coefficient: '达成系数' },
    promoter: {
      name: promoter_name,
      org_path_name: promoter_org_path_name,
      role_name: '销售',
      gmv: 8600,
      coefficient: 1.2,
    },
    receiver: {
      name: receiver_name,
      org_path_name: receiver_org_path_name,
      role_name: '销售主管',
      gmv: 6400,
      coefficient: 0.9,
    },
  };
};

const settled = [1, 2, 1, 3, 1].map((result, index) => ({ ...battle(20 + index), result }));
const isThisMonth = (month: string) => month === dayjs().format('YYYY-M');

export default (): Handlers =>
  salesAnswersTo(personalPkOperations, {
    getUserCurrentPkList: () =>
      [1, 2].map(id => ({
        ...battle(id),
        settle_time: dayjs()
          .add(id * 30, 'hour')
          .unix(),
      })),
    getUserClosePkList: ({ month, status }) =>
      isThisMonth(month) ? settled.filter(({ result }) => !status || result === status) : [],
    getUserClosePkAmount: ({ month }) =>
      isThisMonth(month) ? { total: 5, win: 3, lose: 1, draw: 1 } : { total: 0, win: 0, lose: 0, draw: 0 },
    getCurrentPkById: ({ id }) => detail(id),
    getClosePkById: ({ id }) => detail(id),
    getUserCurrentPkAmount: () => ({ user_exp: 128, current_pk_amount: 2 }),
    getUserExpList: () => [
      { name: 'PK胜利', exp: 5, c_t: dayjs().subtract(1, 'day').format('YYYY-MM-DD HH:mm') },
      { name: 'PK失败', exp: -2, c_t: dayjs().subtract(4, 'day').format('YYYY-MM-DD HH:mm') },
    ],
    getMatchList: () => ({
      participate_league_list: [
        {
          event_name_en: 'spring_league',
          event_name_cn: '春季联赛',
          event_img: 'icon/spring_league',
          status_desc: '进行中',
          is_click: true,
        },
      ],
      no_participate_league_list: [
        {
          event_name_en: 'star_league',
          event_name_cn: '夏季争霸赛',
          event_img: 'icon/summer_league',
          status_desc: '未参加',
          is_click: false,
          tips: '您所在的团队未参加该赛事',
        },
      ],
    }),
  });
