import dayjs, { type ManipulateType } from 'dayjs';
import { orderAnalysisOperations } from '#/features/sales/merchants/merchantDetail/orderAnalysis/operations';
import { same } from '#/platform/functions';
import { type Handlers, type SampleRun, salesAnswersTo } from '#dev/gateway/sample';
import { goods } from '#dev/samples/goods';
import { newCategories } from './needs';
import { companyOf } from './shared';

const units: ManipulateType[] = ['day', 'week', 'month'];

/** How many goods he bought, bought for the first time, and didn't buy. */
const goodsCounts = [25, 4, 12];

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(orderAnalysisOperations, {
    getStoreTrending(body) {
      const { id } = companyOf(companies, body);
      const unit = Number(body.date_type) - 1;
      return Array.from({ length: 8 }, (_, index) => ({
        date_key: dayjs(String(body.date_key))
          .subtract(7 - index, units[unit] ?? 'day')
          .format('YYYYMMDD'),
        amount: (((id * (index + 3)) % 1700) * (1 + unit * 3) + 180).toLocaleString('en-US'),
        dis_class1_num: String(2 + ((id + index) % 5)),
        order_days: String(unit ? 1 + ((id + index) % 6) : index % 2),
      }));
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
