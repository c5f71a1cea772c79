import dayjs from 'dayjs';
import { personalPkOperations } from '#/features/sales/competitions/personalPk/operations';
import type { PkRecord } from '#/features/sales/competitions/personalPk/records';
import { salespeople } from '#dev/samples/salespeople';
import { type Handlers, salesAnswersTo } from '../../sample';

export const sampleParams = { ViewPkResult: { type: 1, id: 21, result: 2 } };

const rules = ['本周GMV之争', '新开商户大比拼', '蔬菜品类冲刺'];

/** Who asked, and who was asked. The first of the sample salespeople is one of them. */
const players = (id: number) =>
  id % 2 ? [salespeople[0], salespeople[1]] : [salespeople[1], salespeople[0]];

const battle = (id: number): PkRecord => {
  const [promoter, receiver] = players(id);
  return {
    id,
    rule_name: rules[id % rules.length],
    promoter_name: promoter.sales_name,
    promoter_org_path_name: promoter.positions[0].org_path_name,
    receiver_name: receiver.sales_name,
    receiver_org_path_name: receiver.positions[0].org_path_name,
  };
};

const WON = 1;
const LOST = 2;
const settled = [WON, LOST, WON, 3, WON].map((result, index) => ({ ...battle(20 + index), result }));

/** The same battle with the figures that decide it. */
const detail = (id: number) => {
  const result = settled.find(each => each.id === id)?.result ?? WON;
  const [promoter, receiver] = players(id).map(person => {
    const isAhead = person === salespeople[0] ? result === WON : result === LOST;
    return {
      name: person.sales_name,
      org_path_name: person.positions[0].org_path_name,
      role_name: person.positions[0].role_name,
      ...(isAhead ? { gmv: 8600, coefficient: 1.2 } : { gmv: 6400, coefficient: 0.9 }),
    };
  });
  return {
    pk_rule_name: battle(id).rule_name,
    settle_time: dayjs().add(30, 'hour').unix(),
    quota_description: { gmv: '当日GMV(元)', coefficient: '达成系数' },
    promoter,
    receiver,
  };
};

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
    getCurrentPkById: ({ id }) => detail(Number(id)),
    getClosePkById: ({ id }) => detail(Number(id)),
    getUserCurrentPkAmount: () => ({ user_exp: 128, current_pk_amount: 2 }),
    getUserExp: () => ({ user_exp: 128 }),
    getUserExpList: () => [
      { name: 'PK胜利', exp: 5, c_t: dayjs().subtract(1, 'day').format('YYYY-MM-DD HH:mm') },
      { name: 'PK失败', exp: -2, c_t: dayjs().subtract(4, 'day').format('YYYY-MM-DD HH:mm') },
    ],
  });
