/*
 * Answers the pages on how a merchant's purchases develop: amounts over time, shares by goods
 * class, and lists of goods bought or not bought this month. Each request first finds its company
 * from the body, then works on that company's orders or on the three lists from goodsOfMonth. The
 * menu ids and the list that getSkuList picks depend on the same order.
 */
import dayjs from 'dayjs';
import { tradingTrendOperations } from '#/features/sales/merchants/tradingTrends/operations';
import { daysAgo } from '#dev/samples/dates';
import { classes } from '#dev/samples/goods';
import { amountOf, ordersBetween } from '#dev/samples/orders';
import { type Handlers, pageOf, type SampleRun, salesAnswersTo } from '../../sample';
import { categoryShares, goodsOfMonth, periodsOf } from './merchantDetail/orders';
import { companyOf } from './merchantDetail/shared';

const groups = ['本月购买SKU', '本月新增SKU', '本月未购买SKU', '全部SKU'];

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(tradingTrendOperations, {
    getOrderTrend(body) {
      const company = companyOf(companies, body);
      const type = Number(body.filter_type);
      return {
        list: periodsOf(company, { date_key: daysAgo(1), date_type: type }, 12)
          .reverse()
          .map(({ last, orders }) => {
            // Lines of all orders in the period are pooled first, so that goods ordered twice
            // count once in sku_nums, by name.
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
      // Two windows of equal length that share no day: with 7 days, back 0 runs from 7 days ago to
      // yesterday, and back 7 from 14 to 8 days ago. Today is in neither.
      const ordered = (back: number) =>
        ordersBetween(company, dayjs().subtract(back + days, 'day'), dayjs().subtract(back + 1, 'day'));
      // A rise gives range 1, a fall 2, and no difference stays 0. Ids are places in classes
      // counted from 1.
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
    getSkuCount(body) {
      const { bought, added, missing } = goodsOfMonth(companyOf(companies, body));
      return {
        curr_month_dis_sku_nums: bought.length,
        curr_month_dis_non_sku_nums: missing.length,
        curr_month_dis_new_sku_nums: added.length,
      };
    },
    getSKUFilterMenu: () => ({ calendar: groups.map((name, index) => ({ id: index + 1, name })) }),
    getSkuList({ filter_type, page, size, ...body }) {
      const { bought, added, missing } = goodsOfMonth(companyOf(companies, body));
      // The order must follow groups, whose ids start at 1: filter_type 2 takes index 1, the added
      // goods. The fourth joins bought and missing.
      const found = [bought, added, missing, [...bought, ...missing]][filter_type - 1];
      return {
        sku_list: pageOf(found, { pageNum: page, pageSize: size }).map(({ id, name, price, days }) => ({
          sku_id: id,
          sku_days: days,
          ssu_list: [{ ssu_name: name, curr_ssu_price: price.toFixed(2), range: id % 3 }],
        })),
      };
    },
  });

const merchant = { companyId: 800100 };
export const sampleParams = {
  ViewTradingTrend: merchant,
  ViewOrderTrender: { baseParams: '{"comp_id":800100}' },
  ViewSKUTrender: merchant,
};
