import dayjs from 'dayjs';
import { tradingTrendOperations } from '#/features/sales/merchants/tradingTrends/operations';
import { daysAgo } from '#dev/samples/dates';
import { classes, goods } from '#dev/samples/goods';
import { amountOf, ordersBetween } from '#dev/samples/orders';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { boughtGoods, categoryShares, periodsOf } from './merchantDetail/orders';
import { companyOf } from './merchantDetail/shared';

const groups = ['本月购买SKU', '本月新增SKU', '本月未购买SKU', '全部SKU'];
/** How many goods each group has. */
const sizes = [boughtGoods, 4, 0, 37];

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(tradingTrendOperations, {
    getOrderTrend(body) {
      const company = companyOf(companies, body);
      const type = Number(body.filter_type);
      return {
        list: periodsOf(company, { date_key: daysAgo(1), date_type: type }, 12)
          .reverse()
          .map(({ last, orders }) => {
            const lines = orders.flatMap(order => order.lines);
            return {
              display_date: last.format(type === 3 ? 'YYYY-MM' : 'MM-DD'),
              amount: amountOf(lines),
              sku_nums: new Set(lines.map(({ name }) => name)).size,
            };
          }),
      };
    },
    getClassPie(body) {
      const company = companyOf(companies, body);
      const days = Number(body.filter_type) === 1 ? 7 : 30;
      const ordered = (back: number) =>
        ordersBetween(company, dayjs().subtract(back + days, 'day'), dayjs().subtract(back + 1, 'day'));
      return {
        list: categoryShares(ordered(0), ordered(days)).map(({ name, amount, difference, percent }) => ({
          class1_id: classes.indexOf(name) + 1,
          class1_name: name,
          class_ratio: percent,
          current_amount: amount,
          range: difference && (difference > 0 ? 1 : 2),
        })),
      };
    },
    getSkuCount: () => ({
      curr_month_dis_sku_nums: sizes[0],
      curr_month_dis_non_sku_nums: sizes[2],
      curr_month_dis_new_sku_nums: sizes[1],
    }),
    getSKUFilterMenu: () => ({ calendar: groups.map((name, index) => ({ id: index + 1, name })) }),
    getSkuList: ({ filter_type, page, size }) => ({
      sku_list: Array.from({ length: sizes[filter_type - 1] }, (_, index) => ({
        sku_id: filter_type * 1000 + index,
        sku_days: 1 + (index % 6),
        ssu_list: [
          {
            ssu_name: `${goods[index % goods.length].name} ${index + 1}号`,
            curr_ssu_price: (12.5 + index).toFixed(2),
            range: index % 3,
          },
        ],
      })).slice((page - 1) * size, page * size),
    }),
  });

const merchant = { companyId: 800100 };
export const sampleParams = {
  ViewTradingTrend: merchant,
  ViewOrderTrender: { baseParams: '{"comp_id":800100}' },
  ViewSKUTrender: merchant,
};
