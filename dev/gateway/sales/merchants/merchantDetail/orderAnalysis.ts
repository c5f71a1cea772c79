import dayjs from 'dayjs';
import { orderAnalysisOperations } from '#/features/sales/merchants/merchantDetail/orderAnalysis/operations';
import { same } from '#/platform/functions';
import { type Handlers, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { goods } from '#dev/samples/goods';
import { amountOf } from '#dev/samples/orders';
import { newCategories } from './needs';
import { boughtGoods, money, periodsOf } from './orders';
import { companyOf } from './shared';

/** How many goods he bought, bought for the first time, and didn't buy. */
const goodsCounts = [boughtGoods, 4, 12];

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(orderAnalysisOperations, {
    getStoreTrending(body) {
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
    getSkuListNew: ({ filter_type, page, size }) => ({
      sku_list: Array.from({ length: goodsCounts[filter_type - 1] ?? 0 }, (_, index) => ({
        sku_id: filter_type * 1000 + index,
        sku_name: `${goods[index % goods.length].name} ${index + 1}号`,
        sku_pic: goods[index % goods.length].picture,
        sku_days: filter_type === 3 ? 0 : 1 + (index % 6),
      })).slice((page - 1) * size, page * size),
    }),
    getSkuCountNew: () => ({
      ordered_sku_nums: goodsCounts[0],
      ordered_new_sku_nums: goodsCounts[1],
      ordered_non_sku_nums: goodsCounts[2],
    }),
    getSkuCalendarList: ({ sku_ids }) => ({
      // Some days of each month: one bit for a day.
      sku_list: [
        {
          order_calendar: {
            current_month: { calendar_value: 0b1001_0001 + (Number(sku_ids[0]) % 8) },
            last_month: { calendar_value: 0b100_1000_0100_0010_0000_1001 },
          },
        },
      ],
    }),
    getClaimOpTime: () => ({ op_time: dayjs().subtract(20, 'day').unix() }),
    getNewOpenDetail: ({ class_type }) =>
      newCategories.find(category => same(category.class_type, class_type)) ?? newCategories[0],
  });

export const sampleParams = { ViewOrderAnalysis: { companyId: 800100 } };
