import dayjs, { type ManipulateType } from 'dayjs';
import { tradingTrendOperations } from '#/features/sales/merchants/tradingTrends/operations';
import { goods } from '#dev/samples/goods';
import { type Handlers, type SampleRun, salesAnswersTo } from '../../sample';
import { companyOf } from './merchantDetail/shared';

const units: ManipulateType[] = ['day', 'week', 'month'];
const groups = ['本月购买SKU', '本月新增SKU', '本月未购买SKU', '全部SKU'];
/** How many goods each group has. */
const sizes = [25, 4, 0, 37];
const categories = ['蔬菜', '冻品', '米面粮油', '鲜肉'];

export default ({ companies }: SampleRun): Handlers =>
  salesAnswersTo(tradingTrendOperations, {
    getOrderTrend(body) {
      const { id } = companyOf(companies, body);
      const unit = Number(body.filter_type) - 1;
      return {
        list: Array.from({ length: 12 }, (_, index) => ({
          display_date: dayjs()
            .subtract(12 - index, units[unit])
            .format(unit === 2 ? 'YYYY-MM' : 'MM-DD'),
          amount: (((id * (index + 3)) % 1700) + 180.5) * (1 + unit * 5),
          sku_nums: (2 + ((id + index) % 9)) * (1 + unit),
        })),
      };
    },
    getClassPie: ({ filter_type }) => ({
      list: categories.map((class1_name, index) => ({
        class1_id: index + 1,
        class1_name,
        class_ratio: [46.2, 28.5, 15.3, 10][index],
        current_amount: 4620.5 / (index + 1) + Number(filter_type) * 1000,
        range: index % 3,
      })),
    }),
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
