import dayjs from 'dayjs';
import { salesFiguresOperations } from '#/features/sales/teams/salesFigures/operations';
import { goods } from '#dev/samples/goods';
import { type Handlers, type RequestBody, salesAnswersTo } from '../../sample';

const baseParams = JSON.stringify({ mock_position_id: 7101, org_id: '', is_org: 0 });
const reminders = [
  { tips: '商户流失', reason: '私海有效商户数昨日环比下降3%，7日前环比下降8%' },
  { tips: '竞品威胁', reason: '客单价昨日环比下降2%，7日前环比下降5%' },
];

export const sampleParams = {
  ViewCompass: { mock_position_id: 7101, is_org: 0, org_id: '', name: '赵敏' },
  ViewExcReminder: { tipList: reminders },
  ViewSaleTrender: { baseParams },
  ViewCustomerTrend: { baseParams, isVip: 'all' },
  ViewTopSku: { baseParams, date: '20261201' },
};

const categories = ['蔬菜', '肉类', '粮油', '调味品', '冻品', '水产'];

/** A number by which a day differs from the one before, also on the first of a month. */
const seedOf = ({ startDate }: RequestBody) => Math.floor(dayjs(String(startDate)).unix() / 86_400) % 30 || 1;

/** Parts of 100 that differ from day to day. */
function shares(count: number, seed: number) {
  const weights = Array.from({ length: count }, (_, index) => 2 + ((index * 5 + seed * 3) % 9));
  const sum = weights.reduce((total, weight) => total + weight, 0);
  return weights.map(weight => Math.round((weight / sum) * 1000) / 10);
}

/** The last fifteen days, or as many weeks. */
function points({ is_week }: RequestBody) {
  return Array.from({ length: 15 }, (_, index) => {
    const time = new Date();
    time.setDate(time.getDate() - (14 - index) * (is_week ? 7 : 1));
    return {
      display_date: `${time.getMonth() + 1}/${time.getDate()}`,
      height: 1 + ((index * 7) % 5) / 10 + index / 20,
      days: is_week ? 7 : 1,
    };
  });
}

export default (): Handlers =>
  salesAnswersTo(salesFiguresOperations, {
    getCallTips: () => ({ list: { list: reminders } }),
    getAmountTrend: body => ({
      list: points(body).map(({ display_date, height, days }) => ({
        display_date,
        amount: (height * 8200 * days).toFixed(2),
      })),
    }),
    getCompanyTrend: body => ({
      list: points(body).map(({ display_date, height }) => {
        const [normal_amount, vip_amount] = [Math.round(90 * height), Math.round(30 * height)];
        return { display_date, amount: normal_amount + vip_amount, normal_amount, vip_amount };
      }),
    }),
    getCategoryDistribution(body) {
      const rows = shares(categories.length, seedOf(body)).map((proportion, index) => ({
        class_name: categories[index],
        amount: proportion * 412.5,
        proportion,
        range: index % 3,
      }));
      return { list: { top: rows.slice(0, 4), other: rows.slice(4) } };
    },
    getTopSku: body => ({
      list: goods
        .slice(0, 12)
        .map(({ name }, index) => ({ name, amount: (12 - index) * 310 + seedOf(body) })),
    }),
    getCompanyType: body => ({
      list: shares(3, seedOf(body)).map((proportion, index) => ({
        typename: ['活跃', '沉睡', '新开'][index],
        nums: Math.round(proportion * 1.4),
        proportion,
        is_fall: index,
        field_toast: index === 1 ? '30天内未下单的商户' : '',
      })),
    }),
  });
