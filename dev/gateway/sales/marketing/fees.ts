import dayjs from 'dayjs';
import { feeOperations } from '#/features/sales/marketing/fees/operations';
import type { KindConfig } from '#/features/sales/marketing/fees/records';
import { timesOf } from '#dev/samples/dates';
import { type Handlers, pageOf, type SampleRun, salesAnswersTo } from '../../sample';

/** The last eight months, the oldest first. */
const months = () =>
  Array.from({ length: 8 }, (_, place) => {
    const month = dayjs().subtract(7 - place, 'month');
    const seed = (month.month() * 7) % 5;
    return {
      time_key: month.format('YYYYMM'),
      adjust_money: 1200 + seed * 340,
      adjust_money_real: 980 + seed * 310,
      adjust_num: 14 + seed * 3,
      coupon_money: 2600 + seed * 420,
      coupon_money_real: 1900 + seed * 380,
      coupon_num: 60 + seed * 9,
    };
  });

const config: KindConfig[] = [
  {
    second_html: 'adjust',
    second_filter_itmes: [
      { key: 'pre', desc: '预占' },
      { key: 'real', desc: '实占' },
    ],
  },
  {
    second_html: 'coupon',
    second_filter_itmes: [
      { key: 'send', desc: '已发放' },
      { key: 'used', desc: '已使用' },
    ],
  },
];

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(feeOperations, {
    getExpensesConfig: () => config,
    getCurrMoney: ({ expenses_type }) =>
      expenses_type === 'adjust'
        ? { remaind_money: '1,860.50', total_money: '3,000', used_money: '1,139.50', count: 17 }
        : { remaind_money: '2,200', total_money: '5,000', used_money: '2,800', count: 72 },
    getChartData: () => ({ data: months() }),
    getExpensesList({ date_key, filter, money_order, page_size, curr_page }) {
      const found = companies
        .filter(({ id }) => (id + Number(date_key) + filter.length) % 3 === 0)
        .slice(0, 24);
      const times = timesOf(dayjs(String(date_key)), found.length);
      const rows = found.map(({ id, name }, index) => ({
        company_id: id,
        company_name: name,
        show_time: times[index],
        money: (12.5 * (24 - index)).toFixed(2),
      }));
      const sorted = money_order === 'asc' ? rows.reverse() : rows;
      return pageOf(sorted, { pageNum: curr_page, pageSize: page_size });
    },
  });
