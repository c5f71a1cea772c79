/*
 * Answers the order analysis requests of one merchant, with figures worked out from his sample
 * orders at the time of the request. Each method that needs the merchant gets him from companyOf,
 * which throws a Refusal when the id is unknown, and the helpers in ./orders then cut his orders
 * into periods. The goods list and the goods counts both come from goodsGroups, so they agree as
 * long as both requests name the same period. Nothing is stored here.
 */
import dayjs from 'dayjs';
import { orderAnalysisOperations } from '#/features/sales/merchants/merchantDetail/orderAnalysis/operations';
import { same } from '#/platform/functions';
import { type Handlers, pageOf, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { goods } from '#dev/samples/goods';
import { amountOf, ordersOf } from '#dev/samples/orders';
import { newCategoriesOf } from './needs';
import { goodsGroups, money, periodsOf } from './orders';
import { companyOf } from './shared';

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(orderAnalysisOperations, {
    getStoreTrending(body) {
      // periodsOf gives the latest period first, and the reversal puts the oldest first. With
      // date_type 3 and date_key 20240515 the last entry covers 1 to 15 May, and the one before it
      // ends on 20240430.
      return periodsOf(companyOf(companies, body), body, 8)
        .reverse()
        .map(({ last, orders }) => {
          const lines = orders.flatMap(order => order.lines);
          return {
            date_key: last.format('YYYYMMDD'),
            amount: money(amountOf(lines)),
            dis_class1_num: String(new Set(lines.map(({ category }) => category)).size),
            order_days: String(orders.length),
          };
        });
    },
    getSkuListNew({ filter_type, page, size, ...body }) {
      const { bought, added, missing } = goodsGroups(companyOf(companies, body), body);
      // filter_type counts from 1, so 2 picks index 1, the added goods.
      const found = [bought, added, missing][filter_type - 1];
      return {
        sku_list: pageOf(found, { pageNum: page, pageSize: size }).map(({ id, name, picture, days }) => ({
          sku_id: id,
          sku_name: name,
          sku_pic: picture,
          sku_days: days,
        })),
      };
    },
    getSkuCountNew(body) {
      const { bought, added, missing } = goodsGroups(companyOf(companies, body), body);
      return {
        ordered_sku_nums: bought.length,
        ordered_new_sku_nums: added.length,
        ordered_non_sku_nums: missing.length,
      };
    },
    getSkuCalendarList({ sku_ids: [id], ...body }) {
      // The ids are those that goodsGroups gives out, 1000 plus the index: 1003 is goods[3].
      const name = goods[Number(id) - 1000]?.name;
      // The reach of 62 covers two months of 31 days in a row, such as July and August, so last
      // month is complete even on the last day of this one.
      const orders = ordersOf(companyOf(companies, body), 62).filter(({ lines }) =>
        lines.some(line => line.name === name),
      );
      // One bit for a day.
      const daysOf = (month: dayjs.Dayjs) => ({
        calendar_value: orders
          .map(({ date }) => dayjs(date))
          .filter(day => day.isSame(month, 'month'))
          .reduce((bits, day) => bits + 2 ** (day.date() - 1), 0),
      });
      // Orders on the 1st and the 3rd give 1 + 4 = 5. Adding equals setting bits only while a day
      // has one order at most.
      const order_calendar = {
        current_month: daysOf(dayjs()),
        last_month: daysOf(dayjs().subtract(1, 'month')),
      };
      return { sku_list: [{ order_calendar }] };
    },
    getClaimOpTime: () => ({ op_time: dayjs().subtract(20, 'day').unix() }),
    getNewOpenDetail({ class_type, ...body }) {
      const categories = newCategoriesOf(companyOf(companies, body));
      return categories.find(category => same(category.class_type, class_type)) ?? categories[0];
    },
  });

export const sampleParams = { ViewOrderAnalysis: { companyId: 800100 } };
